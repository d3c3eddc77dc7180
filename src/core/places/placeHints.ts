import { Router } from '@/core/backend/Router';
import { fieldsOf, listOf, numberOf, textOf } from '@/core/backend/sentValues';
import { Config } from '@/core/config/Config';
import type { CarPlace, CarSuggestion } from './CarPlace';
import {
	type FlightSuggestion,
	isFlightSuggestionGeneratedFromCodeOrSlug,
	isSuggestionAnAirport,
} from './FlightSuggestion';
import type { HotelSuggestion } from './HotelSuggestion';
import { mapFlightSuggestionV1ToSuggestion } from './makeFlightSuggestion';

/** Airports, cities and, where supported, regions that match a text; best matches first. */
export async function requestFlightHints(
	term: string,
	signal?: AbortSignal,
	limit?: number,
): Promise<FlightSuggestion[]> {
	const version = Config.getBooleanValue('isRegionSearchEnabled') ? 2 : undefined;
	const { success, hints } = await Router.requestJSON<{ hints: unknown }>(
		'FLIGHT_SUGGESTIONS',
		{ term, limit, version },
		signal,
	);
	return success === false ? [] : listOf(hints).flatMap((hint) => readFlightHint(hint) ?? []);
}

/** Servers without regions reply in the older form. */
function readFlightHint(sent: unknown): FlightSuggestion | undefined {
	const hint = fieldsOf(sent);
	const [title, _slug] = [textOf(hint.title), textOf(hint._slug)];
	if (title && _slug) {
		const [subtitle = '', image = null] = [textOf(hint.subtitle), textOf(hint.image)];
		return { ...hint, title, subtitle, image, code: textOf(hint.code), _slug };
	}
	const [name, value] = [textOf(hint.name), textOf(hint.value)];
	return name && value
		? mapFlightSuggestionV1ToSuggestion({ name, location: textOf(hint.location), value })
		: undefined;
}

/** The place with exactly this code or slug; undefined if the backend doesn't know it. */
export async function getSuggestionDetails(
	slug: string,
	signal?: AbortSignal,
): Promise<FlightSuggestion | null> {
	if (!Config.getBooleanValue('isRegionSearchEnabled')) return null;
	const [best] = await requestFlightHints(slug, signal, 1);
	return best?._slug === slug ? best : null;
}

/** Looks up a region of which only the slug is known. Null for other places. */
export const updateSuggestionIfNeeded = async (place: FlightSuggestion, signal?: AbortSignal) =>
	isSuggestionAnAirport(place) || !isFlightSuggestionGeneratedFromCodeOrSlug(place)
		? null
		: getSuggestionDetails(place._slug, signal);

/** Cities with hotels. Those without a position are left out, since the map needs it. */
export async function requestHotelHints(term: string, signal?: AbortSignal, limit?: number) {
	const cities = await requestCities(term, signal, limit);
	return cities.filter(({ _geoloc }) => _geoloc);
}

/** Cities for the partner's car site, which only needs their names. */
export const requestAutosuggest = (term: string, signal?: AbortSignal) =>
	requestCities(term, signal);

async function requestCities(term: string, signal?: AbortSignal, limit?: number) {
	const { results } = await Router.requestJSON<{ results: unknown }>(
		'HOTEL_SUGGESTIONS',
		{ term, limit },
		signal,
	);
	return listOf(results).flatMap((city) => readCity(city) ?? []);
}

function readCity(sent: unknown): HotelSuggestion | undefined {
	const place = fieldsOf(sent);
	const [objectID, city] = [textOf(place.objectID), textOf(place.city)];
	if (!objectID || !city) return undefined;
	const position = fieldsOf(place._geoloc);
	const [lat, lng] = [numberOf(position.lat), numberOf(position.lng)];
	return {
		...place,
		objectID,
		city,
		state_code: textOf(place.state_code),
		country: textOf(place.country),
		hotel_count: numberOf(place.hotel_count),
		_geoloc: lat === undefined || lng === undefined ? undefined : { lat, lng },
	};
}

/** Places with car rentals. */
export async function requestCarHints(term: string, signal?: AbortSignal) {
	if (!term) return [];
	const { hints } = await Router.requestJSON<{ hints: unknown }>(
		'CAR_SUGGESTIONS',
		{ term },
		signal,
	);
	return listOf(hints).flatMap((hint) => readCarHint(hint) ?? []);
}

function readCarHint(sent: unknown): CarSuggestion | undefined {
	const hint = fieldsOf(sent);
	const [title = '', subtitle = ''] = [textOf(hint.title), textOf(hint.subtitle)];
	const _slug = textOf(hint._slug);
	return _slug && (title || subtitle) ? { ...hint, title, subtitle, _slug } : undefined;
}

/** Places for the site that the car search uses, the app's own or the partner's. */
export const requestCarPlaces = (term: string, signal?: AbortSignal): Promise<CarPlace[]> =>
	Config.getBooleanValue('isNewCarsIntegrationEnabled')
		? requestCarHints(term, signal)
		: requestAutosuggest(term, signal);
