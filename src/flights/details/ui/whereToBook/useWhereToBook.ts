/*
 * Asks the backend who sells the trip while any hidden-city warnings are still open, and acts on
 * the answer once they are accepted. `findWayOut` either returns a function that leaves the screen
 * or stores a result to draw and returns nothing; `start` calls that function last. If a request
 * fails, the web site is asked instead. One abort signal, fired on unmounting, is handed to the
 * requests and checked before the screen is left.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import type { FlightBookDetails } from '@/flights/checkout/model/FlightBookDetails';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation, useCloseScreen } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { afterPopup } from '@/ui/popups/afterPopup';
import {
	reportBeginCheckout,
	requestBookDetails,
	requestFlightsView,
	requestPartnerPage,
} from '../../data/booking';
import type { FlightBookHandoff } from '../../model/booking';
import { hiddenCityPlaces } from '../../model/hiddenCity';
import {
	type PartnerLinkOption,
	processFlightsDataResponse,
	type WhereToBook,
} from '../../model/whereToBook';
import { useHiddenCityNotes } from '../hiddenCity/useHiddenCityNotes';

/** The results that this screen shows. All others open another page. */
type Shown = Extract<WhereToBook, { place: 'partners' | 'elsewhere' }>;

/** Finds out who sells the trip and goes there. Hidden-city warnings have to be accepted first. */
export function useWhereToBook(handoff: FlightBookHandoff): Shown | undefined {
	const [shown, setShown] = useState<Shown>();
	// Without a hidden city there is nothing to accept, so a result may show as soon as it
	// arrives.
	const [isWarned, setWarned] = useState(!handoff.info.isHiddenCity);
	const showHiddenCityNotes = useHiddenCityNotes('FlightsBookPartnerLinks');
	const { openCheckout, openPartner, openMobileWeb } = useWaysOut(handoff);

	const findWayOut = async (signal: AbortSignal) => {
		const { tiny, trip, tripReturn } = handoff;
		// Whole dollars, rounded down: a cost of 20,050 gives 200. With a return, the cost is read
		// from the return trip.
		const dollars = Math.floor((tripReturn ?? trip).getAnalyticsCost() / 100);
		const reply = await requestFlightsView(tiny, signal);
		const choice = processFlightsDataResponse(reply, dollars, Router.cdnAddress());
		switch (choice.place) {
			case 'checkout': {
				const details = await requestBookDetails(tiny, signal);
				// The details are loaded already, but the checkout opens only when `start` calls
				// this function, after the warnings.
				return () => openCheckout(details);
			}
			case 'partner':
				return () => openPartner(choice.option);
			default:
				setShown(choice);
				AnalyticsHelper.addEvent(
					choice.place === 'partners' ? 'show_par_links' : 'show_alt_instr',
					'FlightsBookPartnerLinks',
				);
		}
	};

	const start = useEffectEvent(async (signal: AbortSignal) => {
		// Not awaited yet, so the request runs while the traveller reads. The `catch` is attached
		// at once because a failure may come long before the `await` below.
		const wayOut = findWayOut(signal).catch((error) => {
			if (!signal.aborted) AnalyticsHelper.handleError('FlightsBookPartnerLinks', error);
			return () => openMobileWeb(signal);
		});
		if (!isWarned) await showHiddenCityNotes(hiddenCityPlaces(handoff));
		setWarned(true);
		const leave = await wayOut;
		// `leave` is undefined when the result is drawn on this screen.
		if (!signal.aborted) leave?.();
	});
	useEffect(() => {
		const closing = new AbortController();
		start(closing.signal);
		return () => closing.abort();
	}, []);
	// A result can be stored while the warnings are open; it stays hidden until they are accepted.
	return isWarned ? shown : undefined;
}

/** The functions that close this screen to book elsewhere. */
function useWaysOut(handoff: FlightBookHandoff) {
	const navigation = useAppNavigation();
	const close = useCloseScreen();
	const report = (event: string) => AnalyticsHelper.addEvent(event, 'FlightsBookPartnerLinks');

	return {
		openCheckout({ misc, ...details }: FlightBookDetails) {
			// `searchRequest` is spread last below, so a handoff from 'NYC' wins over 'JFK' in the
			// reply.
			const { searchRequest, bookParams, info, ...booking } = handoff;
			report('open_bwt');
			navigation.replace('FlightsBook', {
				...booking,
				details: {
					...details,
					misc: { ...misc, searchRequest: { ...misc.searchRequest, ...searchRequest } },
				},
			});
		},

		openPartner({ partnerName, price, currency, bookUrl }: PartnerLinkOption) {
			close();
			report('open_mobile_web');
			reportBeginCheckout(handoff, partnerName, price, currency.currency_code);
			InAppBrowser.openTarvolinRedirect(bookUrl);
		},

		/** The web site finds a partner if the app couldn't. */
		async openMobileWeb(signal: AbortSignal) {
			const page = await requestPartnerPage(handoff.bookParams, signal).catch(() => undefined);
			// A failed request and an abort both give undefined. Only the first may close the
			// screen and show the alert.
			if (signal.aborted) return;
			close();
			if (page) {
				report('open_mobile_web');
				InAppBrowser.openTarvolinRedirect(page);
			} else {
				const { alerts, flights } = LocalizedStrings;
				afterPopup(() => AlertHelper.showInfo(alerts.error, flights.booking.errors.unexpected));
			}
		},
	};
}
