import { Router } from '@/core/backend/Router';
import type { Coordinate } from '../../model/anywhere/Destination';

type Reply = Record<string, { lat: number | string; lon: number | string }>;

/** Cities don't move: each is asked for once while the app runs. */
const known = new Map<string, Coordinate>();

export async function locateCities(
	codes: readonly string[],
	signal: AbortSignal,
): Promise<ReadonlyMap<string, Coordinate>> {
	const missing = codes.filter((code) => !known.has(code)).sort();
	if (missing.length > 0) {
		const reply = await Router.requestJSON<Reply>('FLIGHT_LOCATIONS', { codes: missing }, signal);
		for (const code of missing) {
			const place = reply[code];
			if (place) known.set(code, { latitude: Number(place.lat), longitude: Number(place.lon) });
		}
	}
	return known;
}
