/*
 * Turns taps on the search header into new route parameters. Places and dates first open a picker
 * with a callback, and the route changes only when that callback runs. Times need no such step,
 * because `TimeButton` has its own picker and delivers the changed rental times.
 */
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import type { CarSearchParams } from '@/core/searches/CarSearchParams';
import type { RentalEnd } from '@/core/searches/rentalTimes';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { usePickers } from '@/navigation/usePickers';
import { withPlace } from '../../../model/results/carSearch';

/** The tap handlers for each part of the search. They change the route's parameters. */
export function useSearchEditing(search: CarSearchParams) {
	const navigation = useAppNavigation();
	const { pickPlace, pickDates } = usePickers();
	const change = (changes: Partial<CarSearchParams>) => navigation.setParams(changes);
	return {
		changePlace(end: RentalEnd) {
			pickPlace(end === 'pickup' ? 'carsSource' : 'carsDestination', ({ type, meta }) => {
				// Replies of another type than `hint` leave the search as it is.
				if (type === 'hint') change(withPlace(search, end, meta));
			});
		},
		/** Opens one calendar for both dates. */
		changeDates() {
			// Without a second date the car goes back on the day of pick-up: 2030-03-14 alone sets
			// both dates to it. The times stay unchanged.
			pickDates(
				{
					viewType: SuggestionsViewType.CARS,
					type: DatePickerSelectionType.ROUND_TRIP,
					fromDate: search.initialPickupDate,
					toDate: search.initialDropoffDate,
					searchButtonTitle: LocalizedStrings.suggestions.searchButtonSelect,
				},
				({ fromDate, toDate }) =>
					change({
						...search,
						initialPickupDate: fromDate,
						initialDropoffDate: toDate ?? fromDate,
					}),
			);
		},
		changeTimes: change,
	};
}
