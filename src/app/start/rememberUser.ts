import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { customerEngagement } from '@/platform/customerEngagement';
import { getInitialURL } from '../links/getInitialURL';
import { MigrationHelper } from '../session/MigrationHelper';

/** Reads what the device knows of its user. Never fails: whoever can't be remembered starts as a new user. */
export async function rememberUser(): Promise<void> {
	try {
		await LocalDataStorage.init();
		await MigrationHelper.restorePersistedSession();
		// Who follows a link wants to see what it shows, not the onboarding.
		if (LocalDataStorage.shouldShowOnboarding() && (await wasOpenedByLink())) {
			LocalDataStorage.finishOnboarding();
		}
	} catch (error) {
		AnalyticsHelper.handleError('rememberUser', error);
	}
}

const wasOpenedByLink = async () =>
	Boolean((await getInitialURL()) || (await customerEngagement.getInitialUrl()));
