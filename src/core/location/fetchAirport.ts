import type { ApiResponse } from '@/core/backend/ApiResponse';
import { RequestType } from '@/core/backend/RequestType';
import { Router } from '@/core/backend/Router';
import type { GeoPosition } from './GeoPosition';
import type { AirportInfo } from './LocationValue';

/** The airport nearest to a position or, without one, to the device's network address. */
export async function fetchAirport(position?: GeoPosition): Promise<AirportInfo> {
	const reply = await Router.requestJSON<ApiResponse & AirportInfo>(
		RequestType.GENERAL_LOCATION,
		position && { ...position, enableHighAccuracy: position.enableHighAccuracy || undefined },
	);
	if (reply.success === false) {
		throw new Error(`[Flights] Invalid response: ${JSON.stringify(reply)}`);
	}
	return {
		...reply,
		nearest: true,
		...(position && { latitude: position.lat, longitude: position.lng }),
	};
}
