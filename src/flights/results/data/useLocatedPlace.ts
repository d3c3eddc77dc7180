import { useEffect, useState } from 'react';
import { useLocationContext } from '@/contexts/location/useLocationContext';
import { Constants } from '@/core/constants/Constants';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import {
	mapAirportCodeToSuggestion,
	mapAirportToSuggestion,
} from '@/core/places/makeFlightSuggestion';

/** Milliseconds that a search waits to learn where the device is. */
const PATIENCE = 10_000;

const fallback = mapAirportCodeToSuggestion('NYC');

/** The place as given, or the airport next to the device for "where I am"; nothing until that is known. */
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
	return location || isLate ? fallback : undefined;
}
