import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { mapAirportToHotelCity } from './places/hotelCity';
import type { PickedPlace } from './SuggestionProps';

/** What was picked, as a place to fly from or to; null when it is none. */
export function convertMetaTypeToSuggestion({ type, meta }: PickedPlace): FlightSuggestion | null {
	if (type === 'nearest') {
		return { ...mapAirportCodeToSuggestion(meta.src, meta.city), title: meta.name };
	}
	return 'objectID' in meta ? null : { image: null, ...meta };
}

/** What was picked, as a city with hotels; null when it is none. */
export function convertMetaTypeToHotelSuggestion({
	type,
	meta,
}: PickedPlace): HotelSuggestion | null {
	if (type === 'nearest') return mapAirportToHotelCity(meta);
	return 'objectID' in meta ? meta : null;
}
