/*
 * Reads the id from the stored preferences and spreads it to analytics, the `userId` property and
 * the log stash, then looks up the email for the social SDK.
 */
import { Config } from '@/core/config/Config';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { getEmail } from '@/core/user/getEmail';
import { socialSdk } from '@/platform/socialSdk';
import { firebase } from './firebase';
import { addToLogStash } from './logs';
import { setUserAttribute } from './setUserAttribute';

/** Tells the outside services who is signed in now; without a user record, that nobody is. */
export function updateUserID(): void {
	const storedId = LocalDataStorage.getUserPreferences()?.user_id;
	// A null check rather than a truthiness check: an id of 0 becomes "0" and still counts.
	const id = storedId == null ? undefined : String(storedId);
	firebase().analytics.setUserId(id ?? null);
	if (id) firebase().crashReporter.setUserId(id);
	setUserAttribute('userId', id);
	addToLogStash(`setUserID: ${id ?? null}`);
	const email = getEmail();
	if (email && Config.getBooleanValue('isFBEventsLoggingEnabled')) socialSdk.setUserData({ email });
}
