/*
 * Passes the key and the merchant on in an effect, again whenever either changes; the children
 * render without waiting for it.
 */
import { useEffect } from 'react';
import type { PaymentProviderProps } from '../contracts/Payments';
import { setPaymentAccount } from './stripe';

export function PaymentProvider({
	publishableKey,
	merchantIdentifier,
	children,
}: PaymentProviderProps) {
	useEffect(
		() => setPaymentAccount({ publishableKey, merchantIdentifier }),
		[publishableKey, merchantIdentifier],
	);
	return children;
}
