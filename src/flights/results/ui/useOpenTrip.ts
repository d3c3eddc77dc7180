import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { warnInDevelopment } from '@/core/errors';
import { searchRequestOf } from '@/core/searches/FlightSearch';
import type { Trip } from '@/core/trip/Trip';
import { LiveParam } from '@/navigation/LiveParam';
import { useAppNavigation } from '@/navigation/navigation';
import { useSteadyAction } from '@/navigation/useSteadyAction';
import { backButton } from '@/platform/screen/backButton';
import { useHasTabletWidth } from '@/ui/screen/useHasTabletWidth';
import type { FlightResults } from '../data/FlightResults';
import { foundTrips, shownTrips } from '../model/results/ResultsState';
import type { FlightSearchParams } from '../routes';

/** Milliseconds within which a second tap counts as a double tap. */
const DOUBLE_TAP = 500;

/** Handles a tap on a trip: shows its returns, goes back from them, or opens its details. */
export function useOpenTrip(results: FlightResults) {
	const navigation = useAppNavigation();
	const hasDetailsBeside = useHasTabletWidth();
	const choosingTime = useRef(-DOUBLE_TAP);

	const showDepartures = () => {
		AnalyticsHelper.addTapButtonEvent('change_sel_departing', 'Flights');
		results.showDepartures();
	};

	const openTrip = (tapped: Trip) => {
		const { search, departure } = results.state;
		// A cell isn't rendered again if its trip looks the same, so `tapped` may belong to another
		// departure.
		const isSameFlight = (trip: Trip) => trip.getFlightKey() === tapped.getFlightKey();
		const trip = shownTrips(results.state).find(isSameFlight) ?? tapped;
		const departTrip = trip.getDepartTrip();
		if (departure && !departTrip) {
			// The chosen departure is still under the finger: ignore the second half of a double tap.
			if (performance.now() - choosingTime.current > DOUBLE_TAP) showDepartures();
			return;
		}
		AnalyticsHelper.addTapButtonEvent('flight', 'Flights', {
			type: departTrip ? 'return' : 'departure',
		});
		if (search.returnDate && !departTrip) {
			choosingTime.current = performance.now();
			return results.chooseDeparture(trip);
		}
		AnalyticsHelper.addFlightViewItemEvent(
			departTrip && !trip.isRoundTrip() ? [departTrip, trip] : [trip],
			searchRequestOf(search),
			search.fareClass,
		);
		if (hasDetailsBeside) return results.toggleDetails(trip);
		navigation.navigate('FlightsBookFlow', {
			screen: 'FlightDetails',
			params: { trip, search, results: new LiveParam(results.store) },
		});
	};
	return { openTrip, showDepartures };
}

/** Opens the trip from a link: its departure, then its return, each as soon as it is found. */
export function usePendingTrip(
	results: FlightResults,
	{ pendingTrip: codes, needsUpdate }: FlightSearchParams,
	openTrip: (trip: Trip) => void,
) {
	const navigation = useAppNavigation();
	const open = useEffectEvent(openTrip);

	useEffect(() => {
		// A second tap on the same link begins again at the departures.
		if (!codes || needsUpdate) return;
		const remaining = codes.split(',');
		let [next, isReturn] = [remaining.shift(), false];
		let turn: ReturnType<typeof setTimeout>;
		const openNext = () => {
			const { state } = results;
			if (!next || isReturn !== (state.departure !== undefined)) {
				// Both trips are open, or the user has chosen another one.
				navigation.setParams({ pendingTrip: undefined });
				return;
			}
			const found = foundTrips(state);
			const trip = found.find(hasCode(next));
			if (trip) {
				[next, isReturn] = [remaining.shift(), true];
				open(trip);
				openSoon();
			} else if (found.length > 0 && !state.activity) {
				warnInDevelopment(`No trip with the flight code ${next}`);
			}
		};
		// One choice changes the results several times, and in between it looks like the user's.
		const openSoon = () => {
			clearTimeout(turn);
			turn = setTimeout(openNext);
		};
		openSoon();
		const stop = results.store.subscribe(openSoon);
		return () => {
			clearTimeout(turn);
			stop();
		};
	}, [codes, needsUpdate, results, navigation]);
}

const hasCode = (code: string) => (trip: Trip) =>
	trip.getFlightCodeLimited() === code || trip.getFlightCodeLimitedShort() === code;

/** The back button goes from the returns to the departures, and from there closes the screen. */
export function useBackToDepartures(results: FlightResults, showDepartures: () => void) {
	const goBack = useSteadyAction(() => {
		if (!results.state.departure) return false;
		showDepartures();
		return true;
	});
	useFocusEffect(useCallback(() => backButton.subscribe(goBack), [goBack]));
}
