import { reportError, warnInDevelopment } from '@/core/errors';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { type Position, PositionError, type PositionRequest } from '@/platform/contracts/Position';
import { permissions } from '@/platform/permissions';
import { position } from '@/platform/position';

/** How long to wait for a position and how good it has to be. */
export const Options = {
	accurate: { timeout: 60_000, maximumAge: 0, enableHighAccuracy: true, distanceFilter: 0 },
	fast: { timeout: 3_000, maximumAge: 0, enableHighAccuracy: false, distanceFilter: 0 },
} as const satisfies Record<string, PositionRequest>;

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

/**
 * Whether the app may use the location. The system's prompt is shown once; after a refusal the
 * system is only asked whether the user has changed the answer in its settings.
 */
export async function requestLocationPermission(): Promise<boolean> {
	const wasAsked = LocalDataStorage.getWasLocationPermissionDisplayed();
	if (wasAsked && LocalDataStorage.getIsLocationEnabled()) return true;
	try {
		let status = await permissions.check('location');
		if (status === 'denied' && !wasAsked) {
			if (LocalDataStorage.getWasLocationPermissionDisplayed()) {
				// Another request is showing the prompt.
				return false;
			}
			LocalDataStorage.setWasLocationPermissionDisplayed();
			status = await permissions.request('location');
		}
		if (status === 'granted') LocalDataStorage.setWasLocationPermissionDisplayed();
		LocalDataStorage.setIsLocationEnabled(status === 'granted');
		return status === 'granted';
	} catch (error) {
		reportError('requestLocationPermission.check', error);
		return false;
	}
}

export const Geolocation = { Options, getCurrentPosition, requestLocationPermission };
