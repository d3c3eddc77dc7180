import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { publicEmail } from './UserPreferences';

/** The address to show or to pass on: one that the user keeps private only on request. */
export function getEmail(includePrivate = false): string | undefined {
	const preferences = LocalDataStorage.getUserPreferences();
	return includePrivate ? (preferences?.email ?? undefined) : publicEmail(preferences);
}

/** Signed in with an account that has been activated. */
export function isLoggedIn(): boolean {
	return LocalDataStorage.getIsLoggedInWithTarvolin() && LocalDataStorage.getIsAccountActivated();
}
