import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { DateAddingDays } from '@/core/dates/dayPredicates';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';

// In days.
export const defaultFlightsRoundTripLength = 2;
export const defaultHotelStayLength = 1;
export const defaultCarRentalLength = 7;

/** Dates of a new search. No return date if the user's last search was one way. */
export function defaultSearchDates(daysAhead = 14) {
	const fromDate = DateAddingDays(undefined, daysAhead);
	const isRoundTrip =
		LocalDataStorage.getMostRecentFlightSearchType() === DatePickerSelectionType.ROUND_TRIP;
	return {
		fromDate,
		flightToDate: isRoundTrip ? DateAddingDays(fromDate, defaultFlightsRoundTripLength) : undefined,
		hotelsToDate: DateAddingDays(fromDate, defaultHotelStayLength),
		carsToDate: DateAddingDays(fromDate, defaultCarRentalLength),
	};
}
