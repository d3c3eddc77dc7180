import { updateUserID } from '@/core/analytics/updateUserID';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { saveAuthenticatedSessionToSecureStore } from '@/core/storage/secureSession';
import { cancelPseudoLogin } from './pseudoLogin';

/** Takes the session of a signed-in user; without one, the device has no session at all. */
export function setAuthenticatedSessionID(id?: string): void {
	cancelPseudoLogin();
	if (id) {
		LocalDataStorage.setAuthenticatedSessionID(id);
	} else {
		LocalDataStorage.setSessionID(null);
	}
	updateUserID();
	saveAuthenticatedSessionToSecureStore(id);
}
