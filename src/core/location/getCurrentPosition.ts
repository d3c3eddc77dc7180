import { warnInDevelopment } from '@/core/errors/warnInDevelopment';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { type Position, PositionError, type PositionRequest } from '@/platform/contracts/Position';
import { position } from '@/platform/position';
import { requestLocationPermission } from './requestLocationPermission';

export type GeoPosition = {
	/** Degrees, as `lng`. */
	lat: number;
	lng: number;
	/** Metres. */
	accuracy: number;
	/** What was asked for, even where the device gave less. */
	enableHighAccuracy: boolean;
};

/** `PositionError.code` of a device that can't give positions at all. */
const positionsUnavailable = 4;

/** Where the device is. Asks for the permission if need be; fails with "No location found". */
export async function getCurrentPosition(request: PositionRequest): Promise<GeoPosition> {
	const found = (await requestLocationPermission()) && (await locate(request));
	if (!found) throw new Error('No location found');
	return {
		lat: found.latitude,
		lng: found.longitude,
		accuracy: found.accuracy,
		enableHighAccuracy: request.enableHighAccuracy,
	};
}

async function locate(request: PositionRequest): Promise<Position | undefined> {
	try {
		return await position.getCurrent(await withinLocationMode(request));
	} catch (error) {
		if (error instanceof PositionError && error.code === positionsUnavailable) {
			LocalDataStorage.setIsLocationEnabled(false);
		}
		warnInDevelopment(`[Geolocation] Got error: ${error}`);
		return undefined;
	}
}

/** An Android device set to save power never answers a request for high accuracy. */
async function withinLocationMode(request: PositionRequest): Promise<PositionRequest> {
	const enableHighAccuracy =
		request.enableHighAccuracy && (await position.isHighAccuracyMode().catch(() => true));
	return { ...request, enableHighAccuracy };
}
