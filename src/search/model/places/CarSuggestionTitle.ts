/*
 * Makes the one-line name of a car place.
 */
import { type CarPlace, IsHotelSuggestion } from '@/core/places/CarPlace';
import { join } from '@/core/text/text';

/** "Boston, MA", or nothing without a place. */
export function CarSuggestionTitle(place?: CarPlace | null): string {
	if (!place) return '';
	// The country stands in where there is no state_code.
	if (IsHotelSuggestion(place)) return join([place.city, place.state_code || place.country]);
	return place.title || place.subtitle;
}
