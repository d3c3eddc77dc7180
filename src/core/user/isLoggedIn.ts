import { LocalDataStorage } from '@/core/storage/LocalDataStorage';

/** Signed in with an account that has been activated. */
export function isLoggedIn(): boolean {
	return LocalDataStorage.getIsLoggedInWithTarvolin() && LocalDataStorage.getIsAccountActivated();
}
