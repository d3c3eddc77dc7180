/*
 * Asks the backend for the nearest airport and completes its reply with defaults and the position
 * that was sent.
 */
import { Router } from '@/core/backend/Router';
import type { GeoPosition } from './getCurrentPosition';
import type { AirportInfo } from './LocationValue';

/** The airport nearest to a position or, without one, to the device's network address. */
export async function fetchAirport(position?: GeoPosition): Promise<AirportInfo> {
	const reply = await Router.requestJSON<AirportInfo>(
		'GENERAL_LOCATION',
		position && { ...position, enableHighAccuracy: position.enableHighAccuracy || undefined },
	);
	const { success, src } = reply;
	// A reply without `success` passes; only an explicit false or a lacking code rejects.
	if (success === false || !src) {
		throw new Error(`[Flights] Invalid response: ${JSON.stringify(reply)}`);
	}
	return {
		name: src,
		city: '',
		country: '',
		...reply,
		src,
		nearest: true,
		...(position && { latitude: position.lat, longitude: position.lng }),
	};
}
