/*
 * Asks for permission, reads the position and then moves the map. A refusal shows an alert, while
 * a failed reading is only passed to analytics; both give false, so the caller needs no error
 * handling for them.
 */
import type { RefObject } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Geolocation } from '@/core/location/Geolocation';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { MapSurfaceHandle } from '@/platform/contracts/MapSurface';
import { AlertHelper } from '../popups/AlertHelper';

/** Centres a hotel map on the user, keeping the zoom. False when the position is unknown. */
export async function showUserPosition(map: RefObject<MapSurfaceHandle | null>) {
	AnalyticsHelper.addTapButtonEvent('zoom_on_curr_loc', 'Map');
	if (!(await Geolocation.requestLocationPermission())) {
		const { locationTurnOffTitle, locationTurnOffContent } = LocalizedStrings.hotel;
		AlertHelper.showInfo(locationTurnOffTitle, locationTurnOffContent);
		return false;
	}
	try {
		const { lat, lng } = await Geolocation.getCurrentPosition(Geolocation.Options.accurate);
		// The map may be gone by the time the position arrives. The move is then skipped, and the
		// result is still true.
		map.current?.animateToCenter({ latitude: lat, longitude: lng });
		return true;
	} catch (error) {
		AnalyticsHelper.handleError('Geolocation.getCurrentPositionPromise', error);
		return false;
	}
}
