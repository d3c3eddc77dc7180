import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { useLocationContext } from '@/contexts/location';
import { Constants } from '@/core/constants/Constants';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import {
	mapAirportCodeToSuggestion,
	mapAirportToSuggestion,
} from '@/core/places/makeFlightSuggestion';
import { updateSuggestionIfNeeded } from '@/core/places/placeHints';
import type { FlightSearch } from '@/core/searches/FlightSearch';

/** Milliseconds to wait for the device's location before searching from the fallback. */
const PATIENCE = 10_000;

export const fallbackOrigin = mapAirportCodeToSuggestion('NYC');

/** Replaces "current location" by the nearest airport; undefined until the location is known. */
export function useLocatedPlace(place: FlightSuggestion): FlightSuggestion | undefined {
	const location = useLocationContext();
	const [isLate, setLate] = useState(false);
	const isHere = place.code === Constants.CURRENT_LOCATION_REPLACEMENT;

	useEffect(() => {
		if (!isHere) return;
		const timer = setTimeout(() => setLate(true), PATIENCE);
		return () => clearTimeout(timer);
	}, [isHere]);

	if (!isHere) return place;
	if (location?.airport.src) return mapAirportToSuggestion(location.airport);
	return location || isLate ? fallbackOrigin : undefined;
}

/** Adds the names of places that a link gives only by code or slug. */
export async function completePlaces(
	search: FlightSearch,
	signal: AbortSignal,
): Promise<FlightSearch> {
	const [srcSuggestion, dstSuggestion] = await Promise.all([
		complete(search.srcSuggestion, signal),
		complete(search.dstSuggestion, signal),
	]);
	const isComplete =
		srcSuggestion === search.srcSuggestion && dstSuggestion === search.dstSuggestion;
	return isComplete ? search : { ...search, srcSuggestion, dstSuggestion };
}

const complete = async (place: FlightSuggestion, signal: AbortSignal) =>
	(await updateSuggestionIfNeeded(place, signal).catch(() => null)) ?? place;

/** Adds the name of a place that a link gives only by code or slug, as soon as it is loaded. */
export function useCompletePlace(place: FlightSuggestion | undefined) {
	const { data } = useQuery({
		queryKey: ['place', place?._slug],
		queryFn: place ? ({ signal }) => updateSuggestionIfNeeded(place, signal) : skipToken,
		staleTime: Number.POSITIVE_INFINITY,
	});
	return data ?? place;
}
