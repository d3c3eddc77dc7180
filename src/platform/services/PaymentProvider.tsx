/*
 * Journals a start of payments for each mode that the key brings, and renders the children
 * unchanged.
 */
import { useEffect } from 'react';
import type { PaymentProviderProps } from '../contracts/Payments';
import { journal } from '../journal';

export function PaymentProvider({ publishableKey, children }: PaymentProviderProps) {
	// 'pk_test_1' gives 'test', and so does every key without the live prefix.
	const mode = publishableKey.startsWith('pk_live_') ? 'live' : 'test';
	useEffect(() => journal.write('payments', 'start', { mode }), [mode]);
	return children;
}
