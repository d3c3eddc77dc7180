import { useEffect, useEffectEvent, useState } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { requestBookDetails, requestFlightsView } from '../../data/booking';
import type { FlightBookHandoff } from '../../model/booking';
import type { WhereToBook } from '../../model/whereToBook';
import { processFlightsDataResponse } from '../../model/whereToBook';
import { useHiddenCityNotes } from './useHiddenCityNotes';
import { useWaysOut } from './useWaysOut';

/** The places to book that the screen itself shows; every other one takes the traveller away. */
type Shown = Extract<WhereToBook, { place: 'partners' | 'elsewhere' }>;

/** Asks who sells the trip and goes there, once the traveller has accepted the warnings of a hidden-city trip. */
export function useWhereToBook(handoff: FlightBookHandoff): Shown | undefined {
	const [shown, setShown] = useState<Shown>();
	const showHiddenCityNotes = useHiddenCityNotes(handoff);
	const { openCheckout, openPartner, openMobileWeb } = useWaysOut(handoff);

	const findWayOut = async (signal: AbortSignal) => {
		const { tiny, trip, tripReturn } = handoff;
		const dollars = Math.floor((tripReturn ?? trip).getAnalyticsCost() / 100);
		const reply = await requestFlightsView(tiny, signal);
		const choice = processFlightsDataResponse(reply, dollars, Router.cdnAddress());
		switch (choice.place) {
			case 'checkout': {
				const details = await requestBookDetails(tiny, signal);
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
		const wayOut = findWayOut(signal).catch((error) => {
			if (!signal.aborted) AnalyticsHelper.handleError('FlightsBookPartnerLinks', error);
			return () => openMobileWeb(signal);
		});
		if (handoff.info.isHiddenCity) await showHiddenCityNotes();
		const leave = await wayOut;
		if (!signal.aborted) leave?.();
	});
	useEffect(() => {
		const closing = new AbortController();
		start(closing.signal);
		return () => closing.abort();
	}, []);
	return shown;
}
