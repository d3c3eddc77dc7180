import { useEffect, useEffectEvent } from 'react';
import { reportError } from '@/core/errors';
import type { AddressComponents } from '../model/BillingAddress';
import type { PaymentChoice } from '../model/payment';
import { parseAddress } from './parseAddress';

/**
 * For the checkout that owns a payment step: an account tells its address on one line, and this asks for the
 * parts. They are found only for the address that is still there then.
 */
export function useAddressParts(
	{ billingAddress, billingAddressComponents }: Omit<PaymentChoice, 'affiliateMode'>,
	onFind: (parts: AddressComponents) => void,
) {
	const didFind = useEffectEvent(onFind);
	const isMissing = Boolean(billingAddress?.formatted_address && !billingAddressComponents);
	useEffect(() => {
		if (!billingAddress || !isMissing) return;
		const parsing = new AbortController();
		const take = (parts?: AddressComponents) => {
			if (parts && !parsing.signal.aborted) didFind(parts);
		};
		// Without the parts the whole line has to do.
		parseAddress(billingAddress, parsing.signal).then(take, (error) => {
			if (!parsing.signal.aborted) reportError('RequestType.GENERAL_PARSE_ADDRESS', error);
		});
		return () => parsing.abort();
	}, [billingAddress, isMissing]);
}
