import { handleError } from '@/core/analytics/handleError';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { permissions } from '@/platform/permissions';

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
		handleError('requestLocationPermission.check', error);
		return false;
	}
}
