import { reportError, warnInDevelopment } from '@/core/errors';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { type Position, PositionError, type PositionRequest } from '@/platform/contracts/Position';
import { permissions } from '@/platform/device/permissions';
import { position } from '@/platform/device/position';

/** Timeouts and accuracy of the two kinds of position requests. */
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
	/** As requested; the device may have delivered less. */
	enableHighAccuracy: boolean;
};

/** `PositionError.code` of devices that can't determine positions. */
const positionsUnavailable = 4;

/** The device's position. Asks for permission if necessary. Rejects with "No location found". */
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

/** Android devices in power-saving mode never answer a request for high accuracy. */
async function withinLocationMode(request: PositionRequest): Promise<PositionRequest> {
	const enableHighAccuracy =
		request.enableHighAccuracy && (await position.isHighAccuracyMode().catch(() => true));
	return { ...request, enableHighAccuracy };
}

/**
 * Whether the app may use the location. Shows the system's prompt once. After a refusal, only
 * checks whether the user has changed the system settings.
 */
export async function requestLocationPermission(): Promise<boolean> {
	const wasAsked = LocalDataStorage.getWasLocationPermissionDisplayed();
	if (wasAsked && LocalDataStorage.getIsLocationEnabled()) return true;
	try {
		let status = await permissions.check('location');
		if (status === 'denied' && !wasAsked) {
			if (LocalDataStorage.getWasLocationPermissionDisplayed()) {
				// Another request is already showing the prompt.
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
