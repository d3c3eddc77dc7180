/*
 * Turns the header's three taps (destination, dates, rooms and guests) into changed route params.
 * Each handler logs its tap and opens a picker, whose callback passes the picked values through
 * one shared merge step. Picked cities and dates are also remembered for later searches.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { warnInDevelopment } from '@/core/errors';
import { convertMetaTypeToHotelSuggestion } from '@/core/places/pickedPlaces';
import type { HotelSearch } from '@/core/searches/HotelSearch';
import { rememberHotelDates, rememberHotelSearch } from '@/core/searches/lastHotelSearch';
import type { PickedPlace } from '@/core/searches/SuggestionProps';
import { useAppNavigation } from '@/navigation/navigation';
import { usePickers } from '@/navigation/usePickers';
import { showRoomAndGuestNumberSelection } from '@/ui/travelers/RoomAndGuestNumberSelection';
import { didTap, type HotelResults } from '../../data/HotelResults';

/** Changes parts of the search by setting the route's params, which the results follow. */
export function useSearchEditing(results: HotelResults) {
	const navigation = useAppNavigation();
	const { pickPlace, pickDates } = usePickers();

	// Merges shallowly over the search as it is at this moment, so a change of dates keeps the
	// city, rooms and passengers. The merged search is returned because results.state may still
	// hold the old one right after setParams.
	const change = (changes: Partial<HotelSearch>) => {
		const search = { ...results.state.search, ...changes };
		// Keep the view that the user has chosen.
		navigation.setParams({ ...search, showMap: undefined });
		return search;
	};

	// A place that can't be converted to a city leaves both the params and the remembered search
	// untouched.
	const takePlace = (picked: PickedPlace) => {
		const city = convertMetaTypeToHotelSuggestion(picked);
		if (!city) return warnInDevelopment(`No city with hotels: ${picked.type}`);
		rememberHotelSearch(change({ city }));
	};

	return {
		onChangeDestination() {
			didTap('change_destination');
			pickPlace('hotel', takePlace);
		},
		onChangeDates() {
			didTap('change_dates');
			// Read at the tap, so the picker opens with the current dates even if they changed
			// since the last render.
			const { checkin, checkout } = results.state.search;
			pickDates(
				{
					viewType: SuggestionsViewType.HOTELS,
					type: DatePickerSelectionType.ROUND_TRIP,
					fromDate: checkin,
					toDate: checkout,
				},
				({ fromDate, toDate }) => {
					// Without an end date there is no stay to search for, so the old dates remain.
					if (toDate) rememberHotelDates(change({ checkin: fromDate, checkout: toDate }));
				},
			);
		},
		onChangeParty() {
			didTap('change_rooms_params');
			const { search } = results.state;
			showRoomAndGuestNumberSelection({
				numberOfRooms: search.rooms,
				passengers: search.passengers,
				onDone(rooms, passengers) {
					AnalyticsHelper.addEvent('rooms_params_changed', 'Hotels', { number_of_rooms: rooms });
					change({ rooms, passengers });
				},
			});
		},
	};
}
