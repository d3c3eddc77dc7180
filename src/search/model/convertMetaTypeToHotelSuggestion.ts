import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import { mapAirportToHotelCity } from './places/mapAirportToHotelCity';
import type { PickedPlace } from './SuggestionProps';

/** What was picked, as a city with hotels; null when it is none. */
export function convertMetaTypeToHotelSuggestion({
	type,
	meta,
}: PickedPlace): HotelSuggestion | null {
	if (type === 'nearest') return mapAirportToHotelCity(meta);
	return 'objectID' in meta ? meta : null;
}
