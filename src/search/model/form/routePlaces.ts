import { mapAirportCodeToSuggestion } from '@/core/places/mapAirportCodeToSuggestion';
import type { SearchRouteParams } from '../SearchRouteParams';

const placeOf = (code?: string) => (code ? mapAirportCodeToSuggestion(code) : undefined);

/** The places of a flight that whoever opened the search already knows; links know codes only. */
export const routePlaces = ({ source, src, destination, dst }: SearchRouteParams = {}) => ({
	source: source ?? placeOf(src),
	destination: destination ?? placeOf(dst),
});
