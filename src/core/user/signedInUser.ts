import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { publicEmail } from './UserPreferences';

/** The user's address. A private one is only returned on request. */
export function getEmail(includePrivate = false): string | undefined {
	const preferences = LocalDataStorage.getUserPreferences();
	return includePrivate ? (preferences?.email ?? undefined) : publicEmail(preferences);
}

/** True for a signed-in user whose account is activated. */
export function isLoggedIn(): boolean {
	return LocalDataStorage.getIsLoggedInWithTarvolin() && LocalDataStorage.getIsAccountActivated();
}
