import { publish } from '@/core/bus/bus';
import { EVENTS_AUTH_DID_CHANGE } from '@/core/constants/topics';
import { reportError } from '@/core/errors';
import { campaignSettings, developerSettings, promptSettings } from './appSettings';
import { DataStorage } from './DataStorage';
import { SyncStorage } from './SyncStorage';
import { searchSettings } from './searchSettings';
import { serverFeatures } from './serverFeatures';
import { notifiedPrices, sessionSettings } from './sessionSettings';

/** Everything small that survives a restart. Reading never waits; setting no value removes the key. */
export const LocalDataStorage = {
	...sessionSettings,
	...notifiedPrices,
	...searchSettings,
	...promptSettings,
	...campaignSettings,
	...serverFeatures,
	...developerSettings,

	getLanguage: DataStorage.getLanguage,
	setLanguage: DataStorage.setLanguage,

	/** Nothing is drawn before. */
	get isInitialized() {
		return !SyncStorage.loading;
	},

	/** A device whose store can't be read starts like a new one. */
	async init() {
		try {
			await SyncStorage.init();
		} catch (error) {
			reportError('LocalDataStorage.init', error);
		}
		DataStorage.pruneExpiredHotels();
		if (sessionSettings.getIsLoggedInWithTarvolin()) publish(EVENTS_AUTH_DID_CHANGE);
	},

	/** The language, the hotel cache and the secure session stay. */
	clearAllData: SyncStorage.clear,
};

/** Tells later whether the session is still the same: a reply to an earlier one must change nothing. */
export function watchSession(): () => boolean {
	const id = LocalDataStorage.getSessionID();
	return () => LocalDataStorage.getSessionID() === id;
}
