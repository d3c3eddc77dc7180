import { publish } from '@/core/bus/bus';
import { EVENTS_AUTH_DID_CHANGE } from '@/core/constants/topics';
import { reportError } from '@/core/errors';
import { campaignSettings, developerSettings, promptSettings } from './appSettings';
import { DataStorage } from './DataStorage';
import { SyncStorage } from './SyncStorage';
import { searchSettings } from './searchSettings';
import { serverFeatures } from './serverFeatures';
import { notifiedPrices, sessionSettings } from './sessionSettings';

/**
 * Small values that survive a restart. Reads are synchronous; setting null or undefined removes the
 * key.
 */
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

	/** The app renders nothing until this is true. */
	get isInitialized() {
		return !SyncStorage.loading;
	},

	/** If the store can't be read, the app starts as on a new device. */
	async init() {
		try {
			await SyncStorage.init();
		} catch (error) {
			reportError('LocalDataStorage.init', error);
		}
		DataStorage.pruneExpiredHotels();
		if (sessionSettings.getIsLoggedInWithTarvolin()) publish(EVENTS_AUTH_DID_CHANGE);
	},

	/** Keeps the language, the hotel cache and the session in the secure store. */
	clearAllData: SyncStorage.clear,
};

/**
 * Returns a function that tells whether the session is still the same. Replies to requests of an
 * earlier session must be ignored.
 */
export function watchSession(): () => boolean {
	const id = LocalDataStorage.getSessionID();
	return () => LocalDataStorage.getSessionID() === id;
}
