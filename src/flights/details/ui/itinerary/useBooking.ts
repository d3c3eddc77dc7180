/*
 * Runs one booking attempt at a time and reports whether it is in progress. A tap on book replaces
 * the AbortController and calls start, which requests either a partner page for the browser or a
 * session for the booking flow. The controller's signal goes into the request and also tells a
 * finished attempt whether it may still touch the state. A ref remembers which half was booked, so
 * that the next attempt knows whether a reminder is due.
 */
import { useEffect, useRef, useState } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Config } from '@/core/config/Config';
import { searchRequestOf } from '@/core/searches/FlightSearch';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LiveParam } from '@/navigation/LiveParam';
import { useAppNavigation, useIsOnShow } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { requestBookingSession, requestPartnerPage } from '../../data/booking';
import { bookParamsOf, getBookTrips, type SectionFlightDetailsType } from '../../model/booking';
import type { FlightDetailsProps } from '../../routes';

/**
 * The half to be reminded of after booking the key's half.
 */
const otherHalf = { TRIP_TO: 'returning', TRIP_BACK: 'departing' } as const;

/**
 * Starts the booking of an itinerary or one half of it. Another tap cancels and starts again, and
 * leaving the screen cancels.
 */
export function useBooking({ trip, search }: FlightDetailsProps) {
	const navigation = useAppNavigation();
	const showOutcome = useShowOutcome();
	const [isBooking, setBooking] = useState(false);
	const request = useRef<AbortController>(undefined);
	/** Set while only one half is booked. */
	const bookedHalf = useRef<SectionFlightDetailsType>(undefined);
	const isOnShow = useIsOnShow();
	// On tablets the traveller may be changing the search meanwhile, and must not be interrupted.
	useEffect(() => {
		if (!isOnShow) return;
		return () => {
			// The cleanup runs when the screen goes off show or unmounts. It has to reset
			// isBooking itself, because an aborted attempt leaves that state alone.
			request.current?.abort();
			setBooking(false);
		};
	}, [isOnShow]);

	const start = async (section: SectionFlightDetailsType | undefined, signal: AbortSignal) => {
		const { bookTrip, bookTripReturn } = getBookTrips(trip, section);
		const { passengers, fareClass } = search;
		const searchRequest = searchRequestOf(search);
		const bookParams = bookParamsOf(bookTrip, bookTripReturn, passengers, fareClass);
		AnalyticsHelper.addFlightSelectItemEvent(bookTripReturn ?? bookTrip, searchRequest, fareClass);
		if (!Config.getBooleanValue('isBwtEnabled')) {
			InAppBrowser.openTarvolinRedirect(await requestPartnerPage(bookParams, signal));
			return;
		}
		const session = await requestBookingSession(bookParams, signal);
		// After TRIP_TO was booked, booking TRIP_BACK makes this true: no reminder is shown, and
		// its completion clears the ref. Booking TRIP_TO again leaves it false, so the reminder
		// for the returning flight stays.
		const isOtherBooked = bookedHalf.current !== undefined && bookedHalf.current !== section;
		navigation.navigate('FlightsBookFlow', {
			screen: 'FlightsBookPartnerLinks',
			params: {
				...session,
				searchRequest,
				bookParams,
				srcCode: bookTrip.getSrcAirport(),
				dstCode: bookTrip.getDstAirport(),
				trip: bookTrip,
				tripReturn: bookTripReturn,
				...(section && {
					showBookOtherFlightReminder: isOtherBooked ? undefined : otherHalf[section],
					onHalfBooked: new LiveParam(() => {
						bookedHalf.current = isOtherBooked ? undefined : section;
					}),
				}),
			},
		});
	};

	const book = (section?: SectionFlightDetailsType) => {
		request.current?.abort();
		request.current = new AbortController();
		// Each attempt keeps its own signal, since request.current may belong to a later one by
		// the time it settles.
		const { signal } = request.current;
		setBooking(true);
		start(section, signal)
			.catch((error) => {
				// A cancelled attempt fails silently, without a report or an alert.
				if (signal.aborted) return;
				AnalyticsHelper.handleError('RequestType.FLIGHT_BOOK', error);
				const { alerts, errors } = LocalizedStrings;
				showOutcome(() => AlertHelper.showInfo(alerts.error, errors.somethingWentWrong));
			})
			// After a new tap the next attempt is still running.
			.finally(() => signal.aborted || setBooking(false));
	};
	return { book, isBooking };
}
