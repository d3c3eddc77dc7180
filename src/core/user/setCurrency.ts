/*
 * Stores a currency together with its rate, which comes from the caller or the backend. A result
 * is kept only while its call is the latest and the session is unchanged.
 */
import { Router } from '@/core/backend/Router';
import { reportError } from '@/core/errors';
import { LocalDataStorage, watchSession } from '@/core/storage/LocalDataStorage';
import { readRate } from './UserPreferences';

let lastChoice: symbol | undefined;

/** Sets the currency of prices. Fetches the rate if it isn't given. */
export async function setCurrency(code: string, rate?: number): Promise<void> {
	// Symbols are unique even for equal codes, so choosing the same currency twice still
	// supersedes the first call.
	const choice = Symbol(code);
	lastChoice = choice;
	const isSameSession = watchSession();
	try {
		const currency_rate = readRate(rate ?? (await fetchRate(code)));
		// If EUR is chosen and then GBP, a late EUR rate is dropped here.
		if (currency_rate && lastChoice === choice && isSameSession()) {
			LocalDataStorage.setUserCurrency({ currency_code: code, currency_rate });
		}
	} catch (error) {
		reportError('RequestType.GENERAL_CURRENCY', error);
	}
}

async function fetchRate(code: string): Promise<unknown> {
	const reply = await Router.requestJSON<{ rate: number }>('GENERAL_CURRENCY', {
		include_alternates: false,
		rate_for: code,
	});
	return reply.rate;
}
