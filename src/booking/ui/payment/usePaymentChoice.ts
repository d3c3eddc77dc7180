import { useLayoutEffect, useRef } from 'react';
import { useTopic } from '@/contexts/useTopic';
import { EVENTS_USER_DID_LEAVE } from '@/core/constants/topics';
import { useRewardsBalance } from '../../data/useRewardsBalance';
import {
	convertPaymentInformationParamsToFormData,
	type PaymentInformationParams,
} from '../../model/PaymentData';
import {
	isPaymentComplete,
	type PaymentChoice,
	type PaymentReport,
	withoutCard,
} from '../../model/payment';
import { useFormRecord } from '../useFormRecord';

export type PaymentOwner = Partial<PaymentChoice> & {
	/** The payment of an earlier attempt, as far as the backend kept it: the initial state. */
	cached?: PaymentInformationParams;
	price: number;
	isSignedIn: boolean;
	ccInputType?: 'custom' | 'none';
	onUpdatePaymentInformation: (report: PaymentReport) => void;
	/** Called before the report of the same change, so that owners log it with the new way to pay. */
	onToggleAffiliateMode?: (affiliateMode: boolean) => void;
};

/**
 * The chosen payment, in step with the owner's state. The owner gets a report after each change
 * here, and when the balance, the price or the account makes the payment valid or invalid.
 */
export function usePaymentChoice({
	cached,
	price,
	isSignedIn,
	ccInputType,
	onUpdatePaymentInformation,
	onToggleAffiliateMode,
	...owner
}: PaymentOwner) {
	const { affiliateMode = false, paymentInformation, savedCard, billingAddress } = owner;
	const { billingAddressComponents, shouldSaveCard = false } = owner;
	const {
		fields: payment,
		changes,
		change,
	} = useFormRecord<PaymentChoice>(
		{
			affiliateMode,
			paymentInformation,
			savedCard,
			billingAddress,
			billingAddressComponents,
			shouldSaveCard,
		},
		cached && readCached(cached),
	);
	useTopic(EVENTS_USER_DID_LEAVE, () => change(withoutCard(payment)));

	const balance = useRewardsBalance(isSignedIn);
	const isValid = isPaymentComplete(payment, {
		balance,
		price,
		asksForCard: ccInputType !== 'none',
	});

	const hasStartingCard = Boolean(cached ?? paymentInformation);
	const told = useRef(hasStartingCard ? undefined : { changes, isValid: false });
	// A layout effect for the same reason as in `useChangeReport`.
	useLayoutEffect(() => {
		if (told.current?.changes === changes && told.current.isValid === isValid) return;
		told.current = { changes, isValid };
		const { affiliateMode: isCredit, ...report } = payment;
		if (isCredit !== affiliateMode) onToggleAffiliateMode?.(isCredit);
		onUpdatePaymentInformation({
			...report,
			paymentInformation: payment.paymentInformation ?? {},
			isValid,
		});
	});
	return { payment, change, balance };
}

function readCached(cached: PaymentInformationParams): Partial<PaymentChoice> {
	const { address } = cached;
	const line = typeof address === 'string' ? address : address?.formatted_address;
	return {
		// Travel credit or a saved card may have paid: then no card was typed.
		...(cached.card_holder && {
			paymentInformation: convertPaymentInformationParamsToFormData(cached),
		}),
		...(line && { billingAddress: { formatted_address: line } }),
	};
}
