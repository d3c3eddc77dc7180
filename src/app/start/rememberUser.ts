import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { customerEngagement } from '@/platform/customerEngagement';
import { links } from '@/platform/links';
import { MigrationHelper } from '../session/MigrationHelper';

/** Reads what the device knows of its user. Never fails: whoever can't be remembered starts as a new user. */
export async function rememberUser(): Promise<void> {
	try {
		await LocalDataStorage.init();
		await MigrationHelper.restorePersistedSession();
	} catch (error) {
		AnalyticsHelper.handleError('rememberUser', error);
	}
	// Who follows a link wants to see what it shows, not the onboarding.
	if (LocalDataStorage.shouldShowOnboarding() && (await findInitialURL())) {
		LocalDataStorage.finishOnboarding();
	}
}

/** The link that opened the app: the system's own, or that of a marketing message. */
async function findInitialURL(): Promise<string | null> {
	try {
		return (await links.getInitialUrl()) ?? (await customerEngagement.getInitialUrl());
	} catch (error) {
		AnalyticsHelper.handleError('getInitialURL', error);
		return null;
	}
}
