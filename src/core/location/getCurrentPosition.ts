import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { PositionError, type PositionRequest } from '@/platform/contracts/Position';
import { position } from '@/platform/position';
import type { GeoPosition } from './GeoPosition';
import { requestLocationPermission } from './requestLocationPermission';

/** Where the device is. Asks for the permission if need be; fails with "No location found". */
export async function getCurrentPosition(request: PositionRequest): Promise<GeoPosition> {
	const isAllowed = await requestLocationPermission();
	const found = isAllowed && (await locate(request));
	if (!found) {
		throw new Error('No location found');
	}
	return {
		lat: found.latitude,
		lng: found.longitude,
		accuracy: found.accuracy,
		enableHighAccuracy: request.enableHighAccuracy,
	};
}
