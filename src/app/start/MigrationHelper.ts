import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { buildSettings } from '@/core/constants/buildSettings';
import { dayjs, toISODate } from '@/core/dates/dayjs';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { restoreSessionFromSecureStore } from '@/core/storage/secureSession';
import { User } from '@/core/user/User';
import { cookies } from '@/platform/network/cookies';
import { systemSettings } from '@/platform/storage/systemSettings';
import { emptyRequestCache } from '../requestCache';

/** Where the old iOS version of the app stored the session. */
const OLD_SESSION = 'LoginState.session-id';

/** Signs the user in with the session of an earlier run or version. False if there was none. */
async function restorePersistedSession(): Promise<boolean> {
	const keptSession = await restoreSessionFromSecureStore();
	const oldSession = takeOldSession();
	const session = keptSession || oldSession;
	if (!session) return false;
	User.setAuthenticatedSessionID(session);
	User.makeAccountActive();
	LocalDataStorage.finishOnboarding();
	Router.handOverSession((signal) => handToWebSite(session, signal), readUser).catch((error) =>
		AnalyticsHelper.handleError('MigrationHelper.restorePersistedSession._saveSessionID', error),
	);
	return true;
}

function readUser(): void {
	// Open screens load again: the backend didn't know the user when it answered them.
	emptyRequestCache();
	User.fetchUserInfo();
	// A failure is already reported, and the stored alerts stay as they are.
	User.fetchFlightSearchAlerts().catch(() => {});
}

function takeOldSession(): string | null {
	if (!DeviceProfile.isIOS) return null;
	const session = systemSettings.get(OLD_SESSION);
	if (session !== null) systemSettings.remove(OLD_SESSION);
	return session;
}

/** Also signs the user in on web pages inside the app. On Android the backend sets the cookie. */
async function handToWebSite(session: string, signal: AbortSignal): Promise<void> {
	if (DeviceProfile.isIOS) {
		await cookies.set(buildSettings.webSiteOrigin, {
			name: 'session',
			value: session,
			domain: buildSettings.webDomain,
			path: '/',
			expires: toISODate(dayjs().add(365, 'day')),
		});
	} else {
		const next = Router.backendAddress();
		const type = 'GENERAL_REDIRECT';
		// Not with `request`, which waits for this function.
		await Router.requestURL(Router.getURL(type, { session, next }), { signal, type });
	}
}

export const MigrationHelper = { restorePersistedSession };
