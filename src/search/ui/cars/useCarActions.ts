/*
 * Supplies the tap handlers of the car form: each reports the tap, and those that change a place
 * or the dates then open a picker whose callback writes to the forms. The form therefore stays as
 * it was until something is picked.
 */
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import type { SearchForms } from '../../data/form/SearchForms';
import { didTap } from '../didTap';
import { usePickers } from '../form/usePickers';

/** What a tap on the places and dates of the car form does. */
export function useCarActions(forms: SearchForms) {
	const { pickPlace, pickDates } = usePickers();
	return {
		changeSource() {
			didTap('change_from', 'car');
			pickPlace('carsSource', ({ type, meta }) => {
				// Picks of other types are ignored and leave the source alone.
				if (type === 'hint') forms.changeCarsSource(meta);
			});
		},
		changeDestination() {
			didTap('change_destination', 'car');
			pickPlace('carsDestination', ({ type, meta }) => {
				if (type === 'hint') forms.change({ carsDestination: meta });
			});
		},
		removeDestination() {
			didTap('remove_destination', 'car');
			forms.change({ carsDestination: undefined });
		},
		changeDates() {
			didTap('change_dates', 'car');
			// Read at the tap and not while rendering, so the picker opens with the dates of that
			// moment.
			const { carsFromDate, carsToDate } = forms.form;
			pickDates(
				{
					viewType: SuggestionsViewType.CARS,
					type: DatePickerSelectionType.ROUND_TRIP,
					fromDate: carsFromDate,
					toDate: carsToDate,
				},
				(dates) => forms.changeDates(dates),
			);
		},
	};
}
