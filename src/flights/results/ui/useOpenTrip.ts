import { useRef } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { searchRequestOf } from '@/core/searches/FlightSearch';
import type { Trip } from '@/core/trip/Trip';
import { LiveParam } from '@/navigation/LiveParam';
import { useAppNavigation } from '@/navigation/navigation';
import type { FlightResults } from '../data/FlightResults';
import { shownTrips } from '../model/results/ResultsState';

/** Milliseconds in which a second tap belongs to the first one. */
const DOUBLE_TAP = 500;

/** What a tap on a trip does: on to its returns, back from them, or its details. */
export function useOpenTrip(results: FlightResults) {
	const navigation = useAppNavigation();
	const choosingTime = useRef(0);

	const showDepartures = () => {
		AnalyticsHelper.addTapButtonEvent('change_sel_departing', 'Flights');
		results.showDepartures();
	};

	const openTrip = (tapped: Trip) => {
		const { search, departure } = results.state;
		// A cell isn't drawn again for a trip that looks the same, as the return of another departure may.
		const isSameFlight = (trip: Trip) => trip.getFlightKey() === tapped.getFlightKey();
		const trip = shownTrips(results.state).find(isSameFlight) ?? tapped;
		const wayOut = trip.getDepartTrip();
		if (departure && !wayOut) {
			// It still lies under the finger that has chosen it.
			if (Date.now() - choosingTime.current > DOUBLE_TAP) showDepartures();
			return;
		}
		AnalyticsHelper.addTapButtonEvent('flight', 'Flights', {
			type: wayOut ? 'return' : 'departure',
		});
		if (search.returnDate && !wayOut) {
			choosingTime.current = Date.now();
			return results.chooseDeparture(trip);
		}
		AnalyticsHelper.addFlightViewItemEvent(
			wayOut && !trip.isRoundTrip() ? [wayOut, trip] : [trip],
			searchRequestOf(search),
			search.fareClass,
		);
		if (DeviceProfile.isPad) return results.toggleDetails(trip);
		navigation.navigate('FlightsBookFlow', {
			screen: 'FlightDetails',
			params: { trip, search, results: new LiveParam(results.store) },
		});
	};
	return { openTrip, showDepartures };
}
