import { handleError } from '@/core/analytics/handleError';
import { RequestType } from '@/core/backend/RequestType';
import { Router } from '@/core/backend/Router';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';

/** Sets the currency in which prices are shown; the backend is asked for a rate that isn't given. */
export async function setCurrency(code: string, rate?: number): Promise<void> {
	try {
		const currency_rate = rate ?? (await fetchRate(code));
		if (currency_rate) {
			LocalDataStorage.setUserCurrency({ currency_code: code, currency_rate });
		}
	} catch (error) {
		handleError('RequestType.GENERAL_CURRENCY', error);
	}
}

async function fetchRate(code: string): Promise<number | undefined> {
	const reply = await Router.requestJSON(RequestType.GENERAL_CURRENCY, {
		include_alternates: false,
		rate_for: code,
	});
	return reply.rate;
}
