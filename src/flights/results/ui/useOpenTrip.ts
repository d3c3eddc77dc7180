import { useState } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import type { Trip } from '@/core/trip/Trip';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { FlightResults } from '../data/FlightResults';
import { detailsOf } from '../model/results/detailsOf';
import { searchRequestOf } from '../model/search/searchRequestOf';

/** What a tap on a trip does: on to its returns, back from them, or its details. */
export function useOpenTrip(results: FlightResults) {
	const navigation = useAppNavigation();
	/** On tablets, the flight whose details stand beside the list. */
	const [selectedFlight, select] = useState<string>();

	const showDepartures = () => {
		AnalyticsHelper.addTapButtonEvent('change_sel_departing', 'Flights');
		select(undefined);
		results.showDepartures();
	};

	const openTrip = (trip: Trip) => {
		const { search, departure } = results.state;
		const wayOut = trip.getDepartTrip();
		if (departure && !wayOut) return showDepartures();
		AnalyticsHelper.addTapButtonEvent('flight', 'Flights', {
			type: wayOut ? 'return' : 'departure',
		});
		if (search.returnDate && !wayOut) return results.chooseDeparture(trip);
		AnalyticsHelper.addFlightViewItemEvent(
			wayOut && !trip.isRoundTrip() ? [wayOut, trip] : [trip],
			searchRequestOf(search),
			search.fareClass,
		);
		if (DeviceProfile.isPad) {
			select((current) => (current === trip.getFlightKey() ? undefined : trip.getFlightKey()));
		} else {
			navigation.navigate('FlightsBookFlow', {
				screen: 'FlightDetails',
				params: detailsOf(trip, results.state),
			});
		}
	};
	return { openTrip, showDepartures, selectedFlight };
}
