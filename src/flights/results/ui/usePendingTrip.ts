import { useEffect, useEffectEvent } from 'react';
import { warnInDevelopment } from '@/core/errors';
import type { Trip } from '@/core/trip/Trip';
import { useAppNavigation } from '@/navigation/navigation';
import type { FlightResults } from '../data/FlightResults';
import { foundTrips } from '../model/results/ResultsState';

/** Opens the trip that a link names: its departure, then its return, each as soon as it has been found. */
export function usePendingTrip(
	results: FlightResults,
	codes: string | undefined,
	openTrip: (trip: Trip) => void,
) {
	const navigation = useAppNavigation();
	const open = useEffectEvent(openTrip);

	useEffect(() => {
		if (!codes) return;
		const [wayOut, ...rest] = codes.split(',');
		let [next, isWayBack] = [wayOut, false];
		const openNext = () => {
			const { state } = results;
			if (!next || isWayBack !== (state.departure !== undefined)) {
				// All is open, or the traveller has chosen otherwise.
				navigation.setParams({ pendingTrip: undefined });
				return;
			}
			const found = foundTrips(state);
			const trip = found.find(hasCode(next));
			if (trip) {
				[next, isWayBack] = [rest.shift(), true];
				open(trip);
				openNext();
			} else if (found.length > 0 && !state.activity) {
				warnInDevelopment(`No trip with the flight code ${next}`);
			}
		};
		openNext();
		return results.store.subscribe(openNext);
	}, [codes, results, navigation]);
}

const hasCode = (code: string) => (trip: Trip) =>
	trip.getFlightCodeLimited() === code || trip.getFlightCodeLimitedShort() === code;
