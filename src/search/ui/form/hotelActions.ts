/*
 * Connects the hotel form to its pickers and opens hotel searches. Each picker starts from the
 * values in `forms.form.hotel` and writes its result back through `forms`. There are three ways to
 * a hotel search: the form itself, a recent search, and a city for tonight. All end in
 * `openHotels`, but only a search from the form is remembered and updates the analytics
 * attributes.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import { convertMetaTypeToHotelSuggestion } from '@/core/places/pickedPlaces';
import { type HotelSearch, hotelSearchIn } from '@/core/searches/HotelSearch';
import { rememberHotelSearch } from '@/core/searches/lastHotelSearch';
import { type RecentHotelSearch, repeatedHotelSearch } from '@/core/searches/RecentSearch';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useOpenHotels } from '@/navigation/useOpenHotels';
import { usePickers } from '@/navigation/usePickers';
import { showRoomAndGuestNumberSelection } from '@/ui/travelers/RoomAndGuestNumberSelection';
import type { SearchForms } from '../../data/form/SearchForms';
import { didTap } from './didTap';

/** Handles taps on the fields of the hotel form. */
export function useHotelActions(forms: SearchForms) {
	const { pickPlace, pickDates } = usePickers();
	return {
		changeDestination() {
			didTap('change_destination', 'hotel');
			pickPlace('hotel', (picked) => {
				const city = convertMetaTypeToHotelSuggestion(picked);
				// A pick that doesn't convert to a hotel city is dropped, and the form keeps the
				// city it had.
				if (city) forms.changeHotelCity(city);
			});
		},
		changeDates() {
			didTap('change_dates', 'hotel');
			const { checkin, checkout } = forms.form.hotel;
			pickDates(
				{
					viewType: SuggestionsViewType.HOTELS,
					type: DatePickerSelectionType.ROUND_TRIP,
					fromDate: checkin,
					toDate: checkout,
					searchButtonTitle: LocalizedStrings.suggestions.searchButtonSelect,
				},
				(dates) => forms.changeDates(dates),
			);
		},
		changeRoomsAndGuests() {
			didTap('change_rooms_params');
			// One snapshot fills the sheet, so its rooms and passengers belong to the same state
			// of the form.
			const { hotel } = forms.form;
			showRoomAndGuestNumberSelection({
				numberOfRooms: hotel.rooms,
				passengers: hotel.passengers,
				// Rooms and passengers are stored in one change, so the form never shows the new
				// count of one beside the old count of the other.
				onDone(rooms, passengers) {
					AnalyticsHelper.addEvent('rooms_params_changed', 'Search', {
						number_of_rooms: rooms,
						passengers: JSON.stringify(passengers),
					});
					forms.changeHotel({ rooms, passengers });
				},
			});
		},
	};
}

/** Opens the hotel search of the form, a recent one, or one for tonight. */
export function useHotelSearch(forms: SearchForms) {
	const openHotels = useOpenHotels();

	// Shared by both kinds of suggestion, so they report the same tap before opening.
	const openSuggested = (search: HotelSearch) => {
		didTap('suggestion', 'hotel');
		openHotels(search);
	};

	return {
		search() {
			// Taking `city` out lets the check below narrow its type. The search is then put
			// together again with a city that is certain to be there, which the untouched `hotel`
			// object wouldn't show to TypeScript.
			const { city, ...stay } = forms.form.hotel;
			if (!city) return;
			const search = { city, ...stay };
			didTap('search', 'hotel');
			openHotels(search);
			AnalyticsHelper.updateHotelSearchAttributes('Search', city.city, stay.checkin, stay.checkout);
			rememberHotelSearch(search);
		},
		repeat: (recent: RecentHotelSearch) => openSuggested(repeatedHotelSearch(recent)),
		/** Uses the rooms and guests of the form. */
		searchForTonight(city: HotelSuggestion) {
			const { rooms, passengers } = forms.form.hotel;
			// The order matters: `rooms` and `passengers` come after the spread and so replace any
			// that `hotelSearchIn` sets. With 2 rooms in the form, the search for tonight also
			// asks for 2.
			openSuggested({ ...hotelSearchIn(city), rooms, passengers });
		},
	};
}
