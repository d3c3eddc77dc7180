import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import { mapAirportCodeToSuggestion } from '@/core/places/mapAirportCodeToSuggestion';
import type { PickedPlace } from './SuggestionProps';

/** What was picked, as a place to fly from or to; null when it is none. */
export function convertMetaTypeToSuggestion({ type, meta }: PickedPlace): FlightSuggestion | null {
	if (type === 'nearest') {
		return { ...mapAirportCodeToSuggestion(meta.src, meta.city), title: meta.name };
	}
	return 'objectID' in meta ? null : { image: null, ...meta };
}
