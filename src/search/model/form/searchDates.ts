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

/** The dates for all three forms, regardless of the form in which they were picked. */
export function datesOfTrip({ fromDate, toDate }: PickedDates): SearchDates {
	const end = toDate ?? DateAddingDays(fromDate, defaultFlightsRoundTripLength);
	return {
		flight: { departureDate: fromDate, returnDate: toDate },
		hotel: {
			checkin: fromDate,
			// Flights and cars may return on the same day, but hotels need at least one night.
			checkout: end > fromDate ? end : DateAddingDays(fromDate, defaultHotelStayLength),
		},
		rental: { initialPickupDate: fromDate, initialDropoffDate: end },
	};
}

/** The dates of the last search, unless they have passed. */
export function startingDates(): SearchDates {
	const last = LocalDataStorage.getMostRecentFlightSearchDates();
	if (last && !IsDateFromPast(last.from)) {
		return datesOfTrip({ fromDate: last.from, toDate: last.to });
	}
	const { fromDate, flightToDate, hotelsToDate, carsToDate } = defaultSearchDates();
	return {
		flight: { departureDate: fromDate, returnDate: flightToDate },
		hotel: { checkin: fromDate, checkout: hotelsToDate },
		rental: { initialPickupDate: fromDate, initialDropoffDate: carsToDate },
	};
}

/** Replaces dates that have passed, since the app may stay open for days. */
export function renewPastDates(form: SearchForm): SearchForm {
	const first = [form.flight.departureDate, form.hotel.checkin, form.rental.initialPickupDate];
	const today = DateFormatter.dateNowApiFormat();
	return first.some((date) => date < today) ? changeDates(form, startingDates()) : form;
}
