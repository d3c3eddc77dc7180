import { FareClassDefaultForSearch } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import type { FlightSearch } from './FlightSearch';

/** A link names a place by its code alone, the search form by all that is known of it. */
export const isSamePlace = (a: FlightSuggestion, b: FlightSuggestion) =>
	a._slug === b._slug || (a.code !== undefined && a.code === b.code);

/** Whether the answers to one search also answer the other. */
export const isSameSearch = (a: FlightSearch, b: FlightSearch) =>
	isSamePlace(a.from, b.from) &&
	isSamePlace(a.to, b.to) &&
	a.departureDate === b.departureDate &&
	a.returnDate === b.returnDate &&
	countsOf(a) === countsOf(b) &&
	(a.fareClass ?? FareClassDefaultForSearch) === (b.fareClass ?? FareClassDefaultForSearch);

const countsOf = ({ passengers }: FlightSearch) =>
	Object.values(Passengers.queryParams(passengers)).join();
