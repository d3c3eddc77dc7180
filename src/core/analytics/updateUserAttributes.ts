/*
 * Copies login state, settings, favourites count and app version into user properties, as they are
 * at the call.
 */
import { BuildManifest } from '@/core/device/BuildManifest';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { isLoggedIn } from '@/core/user/isLoggedIn';
import { setUserAttribute } from './setUserAttribute';

export function updateUserAttributes(): void {
	// As text, "false" and "0" are truthy and so pass the check in `setUserAttribute`.
	setUserAttribute('is_logged_in', String(isLoggedIn()));
	setUserAttribute('is_location_enabled', String(LocalDataStorage.getIsLocationEnabled()));
	setUserAttribute('currency_code', LocalDataStorage.getUserCurrency().currency_code);
	setUserAttribute('number_of_favorites', String(LocalDataStorage.getFavorites().length));
	setUserAttribute('app_version', BuildManifest.version);
}
