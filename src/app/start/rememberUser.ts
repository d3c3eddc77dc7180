import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { MigrationHelper } from './MigrationHelper';

/** Reads what the device knows of its user. Never fails: whoever can't be remembered starts as a new user. */
export async function rememberUser(): Promise<void> {
	try {
		await LocalDataStorage.init();
		await MigrationHelper.restorePersistedSession();
	} catch (error) {
		AnalyticsHelper.handleError('rememberUser', error);
	}
}
