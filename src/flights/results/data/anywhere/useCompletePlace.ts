import { skipToken, useQuery } from '@tanstack/react-query';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import { updateSuggestionIfNeeded } from '@/core/places/placeHints';

/** A link names its place by code or slug alone: this one has its name, as soon as it is known. */
export const useCompletePlace = (place: FlightSuggestion | undefined) =>
	useQuery({
		queryKey: ['place', place?._slug],
		queryFn: place ? ({ signal }) => updateSuggestionIfNeeded(place, signal) : skipToken,
		staleTime: Number.POSITIVE_INFINITY,
		retry: false,
	}).data ?? place;
