import type { AirportInfo } from '@/core/location/LocationValue';
import {
	type CarPlace,
	type CarSuggestion,
	IsHotelSuggestion,
	pickupOf,
} from '@/core/places/CarPlace';
import { type FlightSuggestion, wildcardFlightSuggestion } from '@/core/places/FlightSuggestion';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import { mapAirportToSuggestion } from '@/core/places/makeFlightSuggestion';
import { mapAirportToHotelCity } from '@/core/places/pickedPlaces';
import {
	type FlightSearch,
	type FlightSearchDraft,
	isSamePlace,
} from '@/core/searches/FlightSearch';
import type { HotelSearch, HotelSearchDraft } from '@/core/searches/HotelSearch';
import type { RentalTimes } from '@/core/searches/rentalTimes';

/** "YYYY-MM-DD" */
export type SearchDates = {
	flight: Pick<FlightSearch, 'departureDate' | 'returnDate'>;
	hotel: Pick<HotelSearch, 'checkin' | 'checkout'>;
	rental: Pick<RentalTimes, 'initialPickupDate' | 'initialDropoffDate'>;
};

/** The state of the three search forms. */
export type SearchForm = SearchDates & {
	flight: FlightSearchDraft;
	/** Whether the backend offers the site for tickets paid with miles. */
	hasMilesSite: boolean;
	/** Whether the search opens that site. */
	flightSearchWithMiles: boolean;
	hotel: HotelSearchDraft;
	carsSource?: CarPlace;
	/** A suggested pick-up, used until the user chooses `carsSource`. */
	carPickup?: Pick<CarSuggestion, '_slug' | 'title'>;
	/** When absent, the car is returned where it was picked up. */
	carsDestination?: CarPlace;
	rental: RentalTimes;
	/** The country that issued the driver's licence, once the user has chosen it. */
	carsCountry?: string;
};

/** Sets the dates of the trip in all forms. */
export const changeDates = (form: SearchForm, dates: SearchDates): SearchForm => ({
	...form,
	flight: { ...form.flight, ...dates.flight },
	hotel: { ...form.hotel, ...dates.hotel },
	rental: { ...form.rental, ...dates.rental },
});

/** Clears the destination if it is the same place. */
export const changeSource = (flight: FlightSearchDraft, place: FlightSuggestion) => ({
	...flight,
	srcSuggestion: place,
	dstSuggestion: isSamePlace(place, flight.dstSuggestion) ? undefined : flight.dstSuggestion,
});

export const changeDestination = (flight: FlightSearchDraft, place: FlightSuggestion) => ({
	...flight,
	srcSuggestion: isSamePlace(place, flight.srcSuggestion) ? undefined : flight.srcSuggestion,
	dstSuggestion: place,
});

/** A car is picked up in the city of the hotel. */
export const changeHotelCity = (form: SearchForm, city: HotelSuggestion): SearchForm => ({
	...form,
	hotel: { ...form.hotel, city },
	carsSource: city,
});

export const changeCarsSource = (form: SearchForm, place: CarPlace): SearchForm => ({
	...fillCarsSource(form, place),
	hotel: IsHotelSuggestion(place) ? { ...form.hotel, city: place } : form.hotel,
});

/** Also used for suggested pick-ups, which don't change the city of the hotel. */
export const fillCarsSource = (form: SearchForm, place: CarPlace): SearchForm => ({
	...form,
	carsSource: place,
	carPickup: pickupOf(place),
});

/**
 * Fills empty fields from the user's location. `details` has a better name for the airport than its
 * code.
 */
export function takeLocation(
	form: SearchForm,
	airport: AirportInfo,
	details?: FlightSuggestion | null,
): SearchForm {
	const { srcSuggestion: chosen, dstSuggestion } = form.flight;
	const srcSuggestion = chosen ?? details ?? mapAirportToSuggestion(airport);
	return {
		...form,
		flight: {
			...form.flight,
			srcSuggestion,
			dstSuggestion: isSamePlace(srcSuggestion, dstSuggestion)
				? wildcardFlightSuggestion
				: dstSuggestion,
		},
		hotel: {
			...form.hotel,
			city: form.hotel.city ?? mapAirportToHotelCity(airport) ?? undefined,
		},
		carPickup: form.carPickup ?? { _slug: airport.src, title: airport.name },
	};
}
