/*
 * Gives the hotel form a handler for each of its fields. Each one reports the tap, then opens a
 * picker or sheet filled from `forms.form`, and the callback writes the result back to `forms`.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { showRoomAndGuestNumberSelection } from '@/ui/travellers/RoomAndGuestNumberSelection';
import type { SearchForms } from '../../data/form/SearchForms';
import { convertMetaTypeToHotelSuggestion } from '../../model/places/pickedPlaces';
import { didTap } from '../didTap';
import { usePickers } from '../form/usePickers';

/** What a tap on each field of the hotel form does. */
export function useHotelActions(forms: SearchForms) {
	const { pickPlace, pickDates } = usePickers();
	return {
		changeDestination() {
			didTap('change_destination', 'hotel');
			pickPlace('hotel', (picked) => {
				// Picks of a kind that has no hotel city convert to nothing, and the form then
				// stays as it is.
				const city = convertMetaTypeToHotelSuggestion(picked);
				if (city) forms.changeHotelCity(city);
			});
		},
		changeDates() {
			didTap('change_dates', 'hotel');
			// Taken from the form at the time of the tap, so reopening the picker shows the dates
			// chosen last.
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
				// Runs when the sheet is done. The passengers go to analytics as JSON text but to
				// the form as they are, together with the rooms in one change.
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
