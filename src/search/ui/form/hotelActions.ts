import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Config } from '@/core/config/Config';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { convertMetaTypeToHotelSuggestion } from '@/core/places/pickedPlaces';
import { hotelSearchParamsOf } from '@/core/searches/HotelSearch';
import { openHotelSearchBrowser } from '@/core/searches/partnerSites';
import type { RecentHotelSearch } from '@/core/searches/RecentSearch';
import { RecentSuggestionsCache } from '@/core/searches/RecentSuggestionsCache';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { useAppNavigation } from '@/navigation/navigation';
import { showRoomAndGuestNumberSelection } from '@/ui/travellers/RoomAndGuestNumberSelection';
import type { SearchForms } from '../../data/form/SearchForms';
import {
	type CityForTonight,
	hotelSearchForTonight,
	recentHotelSearchOf,
} from '../../model/searches/hotelSearch';
import { didTap, usePickers } from './usePickers';

/** What a tap on each field of the hotel form does. */
export function useHotelActions(forms: SearchForms) {
	const { pickPlace, pickDates } = usePickers();
	return {
		changeDestination() {
			didTap('change_destination', 'hotel');
			pickPlace('hotel', (picked) => {
				const city = convertMetaTypeToHotelSuggestion(picked);
				if (city) forms.changeHotelCity(city);
			});
		},
		changeDates() {
			didTap('change_dates', 'hotel');
			const { hotelsFromDate, hotelsToDate } = forms.form;
			pickDates(
				{
					viewType: SuggestionsViewType.HOTELS,
					type: DatePickerSelectionType.ROUND_TRIP,
					fromDate: hotelsFromDate,
					toDate: hotelsToDate,
				},
				(dates) => forms.changeDates(dates),
			);
		},
		changeRoomsAndGuests() {
			didTap('change_rooms_params');
			showRoomAndGuestNumberSelection({
				numberOfRooms: forms.form.numberOfRooms,
				passengers: forms.form.hotelsPassengers,
				onDone(numberOfRooms, passengers) {
					AnalyticsHelper.addEvent('rooms_params_changed', 'Search', {
						number_of_rooms: numberOfRooms,
						passengers: JSON.stringify(passengers),
					});
					forms.change({ numberOfRooms, hotelsPassengers: passengers });
				},
			});
		},
	};
}

/** Opens the hotels that the form describes, those of a past search, or those for tonight. */
export function useHotelSearch(forms: SearchForms) {
	const navigation = useAppNavigation();

	const open = (search: RecentHotelSearch) => {
		if (Config.getBooleanValue('isHotelsRedirectionEnabled')) openHotelSearchBrowser(search);
		else {
			const params = hotelSearchParamsOf(search);
			navigation.navigate('Hotels', { screen: 'HotelsList', params });
		}
	};

	const repeat = (recent: RecentHotelSearch) => {
		didTap('suggestion', 'hotel');
		open(recent);
	};

	return {
		search() {
			const search = recentHotelSearchOf(forms.form);
			if (!search) return;
			const { destination_city, ID, checkin_date, checkout_date } = search;
			didTap('search', 'hotel');
			open(search);
			LocalDataStorage.setSuggestionHotelsDestination(destination_city);
			LocalDataStorage.setSuggestionHotelsCityID(ID);
			LocalDataStorage.setSuggestionHotelsCheckinDate(checkin_date);
			LocalDataStorage.setSuggestionHotelsCheckoutDate(checkout_date);
			AnalyticsHelper.updateHotelSearchAttributes(
				'Search',
				destination_city,
				checkin_date,
				checkout_date,
			);
			RecentSuggestionsCache.add(search);
		},
		repeat,
		searchForTonight: (city: CityForTonight) => repeat(hotelSearchForTonight(city, forms.form)),
	};
}
