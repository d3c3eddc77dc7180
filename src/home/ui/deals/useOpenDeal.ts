import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { FareClassDefaultForSearch } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { useAppNavigation } from '@/navigation/navigation';
import { ReviewHelper } from '@/ui/review/ReviewHelper';
import type { OfferedDeal } from '../../model/deals/FlightDeal';

/** Searches for a deal's flight in the home tab, from wherever the deal is shown. */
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
			// Results that are open there take this search over.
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
		// The question that this may lead to stands above the results.
		ReviewHelper.mark('FLIGHT_SEARCH');
	};
}
