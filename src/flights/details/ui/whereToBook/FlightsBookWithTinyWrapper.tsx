/*
 * Turns the code from a booking link into a checkout: it requests the session's details, converts
 * them to trips, shows hidden-city notes where needed and then replaces itself with the checkout
 * screen. A loading page is shown all the while. An effect starts this chain for a code and aborts
 * it when the screen goes away. Other failures are recorded and explained in an alert that is
 * given the function for closing the screen.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { BackendRefusal } from '@/core/backend/ApiResponse';
import { printableErrorMessage } from '@/core/backend/backendErrors';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation, useCloseScreen } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { requestBookDetails } from '../../data/booking';
import { convertFlightResponseToTrips } from '../../model/booking';
import { placesOnTicket } from '../../model/hiddenCity';
import type { FlightDetailsRoutes } from '../../routes';
import { useHiddenCityNotes } from '../hiddenCity/useHiddenCityNotes';
import { FlightsBookLoadingScreen } from '../loading/FlightsBookLoadingScreen';

interface Props {
	route: RouteProp<FlightDetailsRoutes, 'FlightsBookWithTinyWrapper'>;
}

/**
 * Loads the booking session from a link, and is replaced by its checkout. Hidden-city warnings have
 * to be accepted first.
 */
export function FlightsBookWithTinyWrapper({ route }: Props) {
	const { tiny } = route.params;
	const navigation = useAppNavigation();
	const close = useCloseScreen();
	const showOutcome = useShowOutcome();
	const showHiddenCityNotes = useHiddenCityNotes('FlightsBook');

	// As an effect event it sees the latest callbacks without being a dependency of the effect, so
	// a re-render does not start the request again. The code and the signal are arguments because
	// they belong to the run that started it.
	const open = useEffectEvent(async (tiny: string, signal: AbortSignal) => {
		const details = await requestBookDetails(tiny, signal, { mustConfirm: true });
		const trips = convertFlightResponseToTrips(details.response);
		// Details that yield no trips count as a failure. The error has no text of its own; the
		// handler below supplies the generic message.
		if (!trips) throw new Error();
		// The response's flag decides whether notes are shown, and the trips decide for which
		// places: the return trip's if it is marked as hidden-city itself, otherwise the outbound
		// trip's.
		if (details.misc.isHiddenCity) {
			const { trip, tripReturn } = trips;
			await showHiddenCityNotes(placesOnTicket(tripReturn?.isHiddenCity() ? tripReturn : trip));
			// The notes can stay open for a while, and the screen may be gone by the time they are
			// accepted. Without this check a checkout could still open after the user has left.
			if (signal.aborted) return;
		}
		// A missing search request gives empty codes instead of an exception. Replacing this
		// screen, rather than pushing onto it, keeps the way back from leading to the loading
		// page.
		const { src = '', dst = '' } = details.misc.searchRequest ?? {};
		navigation.replace('FlightsBook', { ...trips, tiny, details, srcCode: src, dstCode: dst });
	});
	const explain = useEffectEvent((error: Error) => {
		AnalyticsHelper.handleError('RequestType.FLIGHT_BOOK_WITH_TARVOLIN_DETAILS', error);
		const { alerts, flights } = LocalizedStrings;
		const { genericError } = flights.booking;
		// A refusal's own message goes on a second line below the generic text; if it is empty,
		// trim removes the line break that is left over.
		const text =
			error instanceof BackendRefusal
				? `${genericError}\n${error.message}`.trim()
				: printableErrorMessage(error, genericError);
		showOutcome(() => AlertHelper.showInfo(alerts.error, text, close));
	});

	useEffect(() => {
		// Every run has its own controller. If the code changes or the screen is left, the cleanup
		// aborts the run, and a rejection that arrives afterwards is dropped instead of raising an
		// alert.
		const closing = new AbortController();
		open(tiny, closing.signal).catch((error) => closing.signal.aborted || explain(error));
		return () => closing.abort();
	}, [tiny]);

	return <FlightsBookLoadingScreen style={styles.loading} subtitle=" " />;
}

const styles = StyleSheet.create({ loading: { paddingTop: 20 } });
