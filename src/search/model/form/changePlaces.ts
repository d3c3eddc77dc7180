import type { AirportInfo } from '@/core/location/LocationValue';
import { type CarPlace, IsHotelSuggestion } from '@/core/places/CarPlace';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import { wildcardFlightSuggestion } from '@/core/places/FlightSuggestion';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import { mapAirportToSuggestion } from '@/core/places/makeFlightSuggestion';
import { mapAirportToHotelCity } from '../places/hotelCity';
import type { SearchForm } from './SearchForm';

const isSamePlace = (place?: FlightSuggestion, other?: FlightSuggestion) =>
	place !== undefined && place._slug === other?._slug;

/** A flight can't end where it begins: the other field becomes empty. */
export const changeSource = (form: SearchForm, source: FlightSuggestion): SearchForm => ({
	...form,
	source,
	destination: isSamePlace(source, form.destination) ? undefined : form.destination,
});

export const changeDestination = (form: SearchForm, destination: FlightSuggestion): SearchForm => ({
	...form,
	destination,
	source: isSamePlace(destination, form.source) ? undefined : form.source,
});

export const flipAirports = (form: SearchForm): SearchForm => ({
	...form,
	source: form.destination,
	destination: form.source,
});

/** Whoever sleeps in a city picks the car up there too. */
export const changeHotelCity = (form: SearchForm, city: HotelSuggestion): SearchForm => ({
	...form,
	hotelsDestination: city,
	carsSource: city,
});

export const changeCarsSource = (form: SearchForm, place: CarPlace): SearchForm => ({
	...fillCarsSource(form, place),
	hotelsDestination: IsHotelSuggestion(place) ? place : form.hotelsDestination,
});

/** A pick-up that nobody chose says nothing about the trip: it moves no other place. */
export const fillCarsSource = (form: SearchForm, place: CarPlace): SearchForm => ({
	...form,
	carsSource: place,
	carPickup: pickupOf(place),
});

/** A place as car searches name it: a city by its position, when that is known. */
export function pickupOf(place: CarPlace) {
	if (!IsHotelSuggestion(place)) return { _slug: place._slug, title: place.title };
	const { city, _geoloc } = place;
	return { _slug: _geoloc ? `${_geoloc.lat},${_geoloc.lng}` : '', title: city };
}

/** Fills what is still empty from where the user is. `details` name the airport better than its code does. */
export function takeLocation(
	form: SearchForm,
	airport: AirportInfo,
	details?: FlightSuggestion | null,
): SearchForm {
	const source = form.source ?? details ?? mapAirportToSuggestion(airport);
	return {
		...form,
		source,
		destination: isSamePlace(source, form.destination)
			? wildcardFlightSuggestion
			: form.destination,
		hotelsDestination: form.hotelsDestination ?? mapAirportToHotelCity(airport) ?? undefined,
		carPickup: form.carPickup ?? { _slug: airport.src, title: airport.name },
	};
}
