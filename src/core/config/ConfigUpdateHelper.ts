import { handleError } from '@/core/analytics/handleError';
import { Router } from '@/core/backend/Router';
import type { ConfigResponse } from './ConfigResponse';
import { storeServerFeatures } from './storeServerFeatures';

/** Milliseconds between two refreshes that nobody asked for expressly. */
const pause = 60_000;

let lastRefresh = 0;

/** Reads the server features. Never fails: the stored ones stay in force, and there is no reply. */
async function refresh(): Promise<ConfigResponse | undefined> {
	// Counted from the start, so that a backend in trouble isn't asked again at once.
	lastRefresh = Date.now();
	try {
		const reply = await Router.requestJSON<ConfigResponse>('GENERAL_FETCH_CONFIG');
		storeServerFeatures(reply);
		return reply;
	} catch (error) {
		handleError('RequestType.GENERAL_FETCH_CONFIG', error);
		return undefined;
	}
}

async function refreshIfNeeded(): Promise<ConfigResponse | undefined> {
	return Date.now() - lastRefresh > pause ? refresh() : undefined;
}

export const ConfigUpdateHelper = { refresh, refreshIfNeeded };
