import { join } from '@/core/text/text';
import type { HotelSuggestion } from './HotelSuggestion';

/** A place where cars are rented out. */
export type CarSuggestion = { title: string; subtitle: string; _slug: string };

/** Where a car is picked up or handed back; the partner's site knows cities only. */
export type CarPlace = CarSuggestion | HotelSuggestion;

export const IsHotelSuggestion = (place: CarPlace): place is HotelSuggestion => 'objectID' in place;

/** "Boston, MA", or nothing without a place. */
export function CarSuggestionTitle(place?: CarPlace | null): string {
	if (!place) return '';
	if (IsHotelSuggestion(place)) return join([place.city, place.state_code || place.country]);
	return place.title || place.subtitle;
}

/** A place as car searches name it: a city by its position, when that is known. */
export function pickupOf(place: CarPlace) {
	if (!IsHotelSuggestion(place)) return { _slug: place._slug, title: place.title };
	const { city, _geoloc } = place;
	return { _slug: _geoloc ? `${_geoloc.lat},${_geoloc.lng}` : '', title: city };
}
