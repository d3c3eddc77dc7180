import { queryOptions } from '@tanstack/react-query';
import { Router } from '@/core/backend/Router';
import { readRate } from '@/core/user/UserPreferences';
import type { OfferedCurrency } from '../../model/menu/currencies';

/** The currencies in which the backend can show prices. Loaded once until the app ends. */
export const currenciesQuery = queryOptions({
	queryKey: ['currencies'],
	async queryFn({ signal }) {
		const reply = await Router.requestJSON<{ alternates: Partial<OfferedCurrency>[] }>(
			'GENERAL_CURRENCY',
			{ include_alternates: true },
			signal,
		);
		return (reply.alternates ?? []).flatMap(({ currency, rate }): OfferedCurrency[] => {
			const usable = readRate(rate);
			return currency && usable ? [{ currency, rate: usable }] : [];
		});
	},
	meta: { reportAs: 'RequestType.GENERAL_CURRENCY' },
	staleTime: Number.POSITIVE_INFINITY,
});
