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
			const latitude = Number(reply[code]?.lat);
			const longitude = Number(reply[code]?.lon);
			// A map fails over a place without numbers.
			if (Number.isFinite(latitude + longitude)) known.set(code, { latitude, longitude });
		}
	}
	return known;
}
