import { LocalDataStorage } from '@/core/storage/LocalDataStorage';

/** The address to show or to pass on: one that the user keeps private only on request. */
export function getEmail(includePrivate = false): string | undefined {
	const preferences = LocalDataStorage.getUserPreferences();
	const isWithheld = preferences?.is_private_email && !includePrivate;
	return isWithheld ? undefined : (preferences?.email ?? undefined);
}

/** Signed in with an account that has been activated. */
export function isLoggedIn(): boolean {
	return LocalDataStorage.getIsLoggedInWithTarvolin() && LocalDataStorage.getIsAccountActivated();
}
