import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { warnInDevelopment } from '@/core/errors';
import { convertMetaTypeToHotelSuggestion } from '@/core/places/pickedPlaces';
import { hotelSearchParamsOf } from '@/core/searches/HotelSearch';
import { RecentSuggestionsCache } from '@/core/searches/RecentSuggestionsCache';
import type { PickedPlace } from '@/core/searches/SuggestionProps';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { LiveParam } from '@/navigation/LiveParam';
import { useAppNavigation } from '@/navigation/navigation';
import { showRoomAndGuestNumberSelection } from '@/ui/travellers/RoomAndGuestNumberSelection';
import type { HotelResults } from '../../data/HotelResults';
import { type HotelSearch, recentSearchOf } from '../../model/HotelSearch';

const didTap = (name: string) => AnalyticsHelper.addTapButtonEvent(name, 'Hotels');

/** What a tap on each part of the search does: the route names the search, and the results follow it. */
export function useSearchEditing(results: HotelResults) {
	const navigation = useAppNavigation();

	const change = (changes: Partial<HotelSearch>) => {
		const search = recentSearchOf({ ...results.state.search, ...changes });
		// How the hotels are shown is the user's choice by now.
		navigation.setParams({ ...hotelSearchParamsOf(search), showMap: undefined });
		return search;
	};

	const takePlace = (picked: PickedPlace) => {
		const city = convertMetaTypeToHotelSuggestion(picked);
		if (!city) return warnInDevelopment(`No city with hotels: ${picked.type}`);
		const search = change({
			cityID: Number.parseInt(city.objectID, 10),
			cityName: city.city,
			suggestionCoords: city._geoloc,
		});
		RecentSuggestionsCache.add(search);
		LocalDataStorage.setSuggestionHotelsDestination(search.destination_city);
		LocalDataStorage.setSuggestionHotelsCityID(search.ID);
		rememberStay(search.checkin_date, search.checkout_date);
	};

	return {
		onChangeDestination() {
			didTap('change_destination');
			navigation.navigate('InnerModal', {
				screen: 'LocationSuggestions',
				params: { direction: 'hotel', onPress: new LiveParam(takePlace) },
			});
		},
		onChangeDates() {
			didTap('change_dates');
			const { checkin, checkout } = results.state.search;
			navigation.navigate('InnerModal', {
				screen: 'DatePicker',
				params: {
					viewType: SuggestionsViewType.HOTELS,
					type: DatePickerSelectionType.ROUND_TRIP,
					fromDate: checkin,
					toDate: checkout,
					didTapSearchButton: new LiveParam(({ fromDate, toDate }) => {
						if (!toDate) return;
						change({ checkin: fromDate, checkout: toDate });
						rememberStay(fromDate, toDate);
					}),
				},
			});
		},
		onChangeParty() {
			didTap('change_rooms_params');
			const { numberOfRooms, passengers } = results.state.search;
			showRoomAndGuestNumberSelection({
				numberOfRooms,
				passengers,
				onDone(rooms, guests) {
					AnalyticsHelper.addEvent('rooms_params_changed', 'Hotels', { number_of_rooms: rooms });
					change({ numberOfRooms: rooms, passengers: guests });
				},
			});
		},
	};
}

function rememberStay(checkin: string, checkout: string) {
	LocalDataStorage.setSuggestionHotelsCheckinDate(checkin);
	LocalDataStorage.setSuggestionHotelsCheckoutDate(checkout);
}
