/*
 * Loads the currencies that prices can be shown in. Each entry of the reply is checked on its own,
 * so a malformed one is left out while the rest of the list stays usable.
 */
import { queryOptions } from '@tanstack/react-query';
import { Router } from '@/core/backend/Router';
import { fieldsOf, listOf, textOf } from '@/core/backend/sentValues';
import { readRate } from '@/core/user/UserPreferences';
import type { OfferedCurrency } from '../../model/menu/currencies';

/** The currencies in which the backend can show prices. Loaded once until the app ends. */
export const currenciesQuery = queryOptions({
	queryKey: ['currencies'],
	async queryFn({ signal }) {
		const { alternates } = await Router.requestJSON<{ alternates: unknown }>(
			'GENERAL_CURRENCY',
			{ include_alternates: true },
			signal,
		);
		return listOf(alternates).flatMap((sent): OfferedCurrency[] => {
			const { currency, rate } = fieldsOf(sent);
			const [code, usable] = [textOf(currency), readRate(rate)];
			// An empty array makes `flatMap` skip the entry, here one without a code or without a
			// rate that `readRate` accepts.
			return code && usable ? [{ currency: code, rate: usable }] : [];
		});
	},
	meta: { reportAs: 'RequestType.GENERAL_CURRENCY' },
	staleTime: Number.POSITIVE_INFINITY,
});
