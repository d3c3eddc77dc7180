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

/** "YYYY-MM-DD" */
export type SearchDates = {
	flight: Pick<FlightSearch, 'departureDate' | 'returnDate'>;
	hotel: Pick<HotelSearch, 'checkin' | 'checkout'>;
	carsFromDate: string;
	carsToDate: string;
};

/** What the three search forms hold at any time. */
export type SearchForm = SearchDates & {
	flight: FlightSearchDraft;
	/** The search can go to the site for tickets that are paid with miles. */
	hasMilesSite: boolean;
	/** It goes there. */
	flightSearchWithMiles: boolean;
	hotel: HotelSearchDraft;
	carsSource?: CarPlace;
	/** Where a car could be picked up while no `carsSource` is chosen. */
	carPickup?: Pick<CarSuggestion, '_slug' | 'title'>;
	/** Absent: the car goes back to where it was picked up. */
	carsDestination?: CarPlace;
};

/** The dates of a trip in every form. */
export const changeDates = (
	form: SearchForm,
	{ flight, hotel, ...dates }: SearchDates,
): SearchForm => ({
	...form,
	...dates,
	flight: { ...form.flight, ...flight },
	hotel: { ...form.hotel, ...hotel },
});

/** A flight can't end where it begins: the other field becomes empty. */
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

/** Whoever sleeps in a city picks the car up there too. */
export const changeHotelCity = (form: SearchForm, city: HotelSuggestion): SearchForm => ({
	...form,
	hotel: { ...form.hotel, city },
	carsSource: city,
});

export const changeCarsSource = (form: SearchForm, place: CarPlace): SearchForm => ({
	...fillCarsSource(form, place),
	hotel: IsHotelSuggestion(place) ? { ...form.hotel, city: place } : form.hotel,
});

/** A pick-up that nobody chose says nothing about the trip: it moves no other place. */
export const fillCarsSource = (form: SearchForm, place: CarPlace): SearchForm => ({
	...form,
	carsSource: place,
	carPickup: pickupOf(place),
});

/** Fills what is still empty from where the user is. `details` name the airport better than its code does. */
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
