import { Router } from '@/core/backend/Router';
import { Config } from '@/core/config/Config';
import type { CarPlace, CarSuggestion } from './CarPlace';
import {
	type FlightSuggestion,
	type FlightSuggestionV1,
	isFlightSuggestionGeneratedFromCodeOrSlug,
	isSuggestionAnAirport,
} from './FlightSuggestion';
import type { HotelSuggestion } from './HotelSuggestion';
import { mapFlightSuggestionV1ToSuggestion } from './makeFlightSuggestion';

type SentPlace = Omit<FlightSuggestion, 'subtitle'> & { subtitle?: string | null };
type Reply = { hints: (SentPlace | FlightSuggestionV1)[] | null };

/** Airports, cities and, where they can be searched for, regions that match a text; the best first. */
export async function requestFlightHints(
	term: string,
	signal?: AbortSignal,
	limit?: number,
): Promise<FlightSuggestion[]> {
	const version = Config.getBooleanValue('isRegionSearchEnabled') ? 2 : undefined;
	const { success, hints } = await Router.requestJSON<Reply>(
		'FLIGHT_SUGGESTIONS',
		{ term, limit, version },
		signal,
	);
	if (success === false || !hints) return [];
	return hints.map((hint) =>
		'_slug' in hint
			? { ...hint, subtitle: hint.subtitle ?? '' }
			: mapFlightSuggestionV1ToSuggestion(hint),
	);
}

/** The place with exactly this code or slug, if the backend knows it. */
export async function getSuggestionDetails(
	slug: string,
	signal?: AbortSignal,
): Promise<FlightSuggestion | null> {
	if (!Config.getBooleanValue('isRegionSearchEnabled')) return null;
	const [best] = await requestFlightHints(slug, signal, 1);
	return best?._slug === slug ? best : null;
}

/** The full place for a region of which only the slug is known. An airport's code says enough. */
export const updateSuggestionIfNeeded = async (place: FlightSuggestion, signal?: AbortSignal) =>
	isSuggestionAnAirport(place) || !isFlightSuggestionGeneratedFromCodeOrSlug(place)
		? null
		: getSuggestionDetails(place._slug, signal);

type CityReply = { results: HotelSuggestion[] | null };

/** Cities whose hotels can be searched for: the map needs to know where they lie. */
export async function requestHotelHints(term: string, signal?: AbortSignal, limit?: number) {
	const cities = await requestCities(term, signal, limit);
	return cities.filter(({ _geoloc }) => _geoloc);
}

/** Cities for the partner's car site, which only needs their names. */
export const requestAutosuggest = (term: string, signal?: AbortSignal) =>
	requestCities(term, signal);

async function requestCities(term: string, signal?: AbortSignal, limit?: number) {
	const { results } = await Router.requestJSON<CityReply>(
		'HOTEL_SUGGESTIONS',
		{ term, limit },
		signal,
	);
	return results ?? [];
}

/** Places where cars are rented out. */
export async function requestCarHints(term: string, signal?: AbortSignal) {
	if (!term) return [];
	const { hints } = await Router.requestJSON<{ hints: CarSuggestion[] | null }>(
		'CAR_SUGGESTIONS',
		{ term },
		signal,
	);
	return hints ?? [];
}

/** Places for whichever site the car search goes to. */
export const requestCarPlaces = (term: string, signal?: AbortSignal): Promise<CarPlace[]> =>
	Config.getBooleanValue('isNewCarsIntegrationEnabled')
		? requestCarHints(term, signal)
		: requestAutosuggest(term, signal);
