import { join } from '@/core/text/text';
import type { HotelSuggestion } from './HotelSuggestion';

/** A place with car rentals. */
export type CarSuggestion = { title: string; subtitle: string; _slug: string };

/** Where a car is picked up or returned. The partner's site only knows cities. */
export type CarPlace = CarSuggestion | HotelSuggestion;

export const IsHotelSuggestion = (place: CarPlace): place is HotelSuggestion => 'objectID' in place;

/** "Boston, MA"; empty without a place. */
export function CarSuggestionTitle(place?: CarPlace | null): string {
	if (!place) return '';
	if (IsHotelSuggestion(place)) return join([place.city, place.state_code || place.country]);
	return place.title || place.subtitle;
}

/** The place as car searches send it: a city by its position if known. */
export function pickupOf(place: CarPlace) {
	if (!IsHotelSuggestion(place)) return { _slug: place._slug, title: place.title };
	const { city, _geoloc } = place;
	return { _slug: _geoloc ? `${_geoloc.lat},${_geoloc.lng}` : '', title: city };
}
