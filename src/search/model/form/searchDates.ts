import { DateFormatter } from '@/core/dates/DateFormatter';
import { DateAddingDays, IsDateFromPast } from '@/core/dates/dayPredicates';
import {
	defaultFlightsRoundTripLength,
	defaultHotelStayLength,
	defaultSearchDates,
} from '@/core/searches/defaultSearchDates';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { PickedDates } from '../../routes';
import { changeDates, type SearchDates, type SearchForm } from './SearchForm';

/** One trip has one pair of dates: whichever form they were picked in, all three take them. */
export function datesOfTrip({ fromDate, toDate }: PickedDates): SearchDates {
	const end = toDate ?? DateAddingDays(fromDate, defaultFlightsRoundTripLength);
	return {
		flight: { departureDate: fromDate, returnDate: toDate },
		hotel: {
			checkin: fromDate,
			// Flights and cars may return on the same day; hotels count nights.
			checkout: end > fromDate ? end : DateAddingDays(fromDate, defaultHotelStayLength),
		},
		carsFromDate: fromDate,
		carsToDate: end,
	};
}

/** Those of the last search while they lie ahead. */
export function startingDates(): SearchDates {
	const last = LocalDataStorage.getMostRecentFlightSearchDates();
	if (last && !IsDateFromPast(last.from)) {
		return datesOfTrip({ fromDate: last.from, toDate: last.to });
	}
	const { fromDate, flightToDate, hotelsToDate, carsToDate } = defaultSearchDates();
	return {
		flight: { departureDate: fromDate, returnDate: flightToDate },
		hotel: { checkin: fromDate, checkout: hotelsToDate },
		carsFromDate: fromDate,
		carsToDate,
	};
}

/** An app that was left open for days would search for a day that has passed. */
export function renewPastDates(form: SearchForm): SearchForm {
	const first = [form.flight.departureDate, form.hotel.checkin, form.carsFromDate];
	const today = DateFormatter.dateNowApiFormat();
	return first.some((date) => date < today) ? changeDates(form, startingDates()) : form;
}
