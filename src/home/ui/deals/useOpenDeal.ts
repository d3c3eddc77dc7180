import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { FareClassDefaultForSearch } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { useAppNavigation } from '@/navigation/navigation';
import { ReviewHelper } from '@/ui/review/ReviewHelper';
import type { OfferedDeal } from '../../model/deals/FlightDeal';

/** Searches for a deal's flight in the home tab, from any screen that shows the deal. */
export function useOpenDeal() {
	const navigation = useAppNavigation();
	return (deal: OfferedDeal, place: number) => {
		const { source, destination, depart_date, return_date } = deal;
		const params = {
			srcSuggestion: mapAirportCodeToSuggestion(source.code, source.city),
			dstSuggestion: mapAirportCodeToSuggestion(destination.code, destination.city),
			departureDate: depart_date,
			returnDate: return_date ?? undefined,
			passengers: new Passengers(),
			fareClass: FareClassDefaultForSearch,
			// Results that are already open there run the new search.
			needsUpdate: true,
		};
		AnalyticsHelper.addTapButtonEvent('deal', 'DashboardFlightDeals', {
			position_in_list: place + 1,
		});
		AnalyticsHelper.updateFlightSearchAttributes(
			'Dashboard',
			source.code,
			destination.code,
			depart_date,
			params.returnDate,
		);
		const flights = { screen: 'Flights', params, initial: false, pop: true } as const;
		navigation.navigate('Tab', { screen: 'FlightsTab', params: flights }, { pop: true });
		// After navigating, so that the rating question opens above the results.
		ReviewHelper.mark('FLIGHT_SEARCH');
	};
}
