import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { type MapArea, MapHelpers } from '@/core/maps/MapHelpers';
import {
	type Coordinate,
	type Destination,
	latestByCity,
	NOTHING_FOUND,
	placeTrips,
	type WildcardSearchResponse,
} from '../../model/anywhere/Destination';
import type { WildcardRequest } from '../../model/anywhere/wildcardRequest';
import { AirlinesCache } from './airlines';

/**
 * Finds destinations in an area or in the whole world. Only in the whole world is it an error to
 * find none.
 */
export async function findDestinations(
	request: WildcardRequest,
	area: MapArea | undefined,
	signal: AbortSignal,
): Promise<Destination[]> {
	const knowsAirlines = (await AirlinesCache.get()).length > 0;
	const reply = acceptReply(
		await Router.requestJSON<WildcardSearchResponse>(
			'FLIGHT_SEARCH_WILDCARD',
			{
				...request,
				...cornersOf(area),
				include: knowsAirlines ? undefined : 'airlines',
			},
			signal,
		),
	);
	const airlines = Object.entries(reply.airlines ?? {});
	if (airlines.length > 0) AirlinesCache.add(airlines.map(([id, { name }]) => ({ id, name })));

	const trips = latestByCity(Object.values(reply.trips ?? []));
	if (trips.length === 0 && !area) throw new Error(NOTHING_FOUND);
	const coordinates = await locateCities(
		trips.map(({ city }) => city),
		signal,
	);
	return placeTrips(trips, reply.cities, coordinates);
}

function cornersOf(area?: MapArea) {
	// An area that spans the globe has no western and eastern edge.
	if (!area || area.longitudeDelta >= 360) return undefined;
	const [west, south, east, north] = MapHelpers.calculateBBox(area);
	return { ur_lat: north, ur_lng: east, ll_lat: south, ll_lng: west };
}

type Reply = Record<string, { lat: number | string; lon: number | string }>;

/** City coordinates, requested once while the app runs. */
const known = new Map<string, Coordinate>();

async function locateCities(
	codes: readonly string[],
	signal: AbortSignal,
): Promise<ReadonlyMap<string, Coordinate>> {
	const missing = codes.filter((code) => !known.has(code)).sort();
	if (missing.length > 0) {
		const reply = await Router.requestJSON<Reply>('FLIGHT_LOCATIONS', { codes: missing }, signal);
		for (const code of missing) {
			const latitude = Number(reply[code]?.lat);
			const longitude = Number(reply[code]?.lon);
			// The map crashes on coordinates that aren't numbers.
			if (Number.isFinite(latitude + longitude)) known.set(code, { latitude, longitude });
		}
	}
	return known;
}
