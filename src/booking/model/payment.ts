import { formatRealname, type UserPreferences } from '@/core/user/UserPreferences';
import type { AddressComponents, BillingAddress } from './BillingAddress';
import { cardHolderValidator, ccValidator, isValidCard } from './cards';
import { isSavedMethodData, type PaymentData } from './PaymentData';

/** How a traveller wants to pay. */
export type PaymentChoice = {
	/** Travel credit pays in place of a card. */
	affiliateMode: boolean;
	paymentInformation?: PaymentData | null;
	billingAddress?: BillingAddress | null;
	billingAddressComponents?: AddressComponents | null;
	/** Whether a typed card joins the saved ones. */
	shouldSaveCard?: boolean;
};

/** What the payment step tells its owner. All but `isValid` may be handed back. */
export type PaymentReport = Omit<PaymentChoice, 'affiliateMode'> & {
	paymentInformation: PaymentData;
	/** Whether the booking can be paid so. */
	isValid: boolean;
};

/** Fills in the holder's name and the billing address of an account where there are none. */
export function welcomePayer<Payment extends Omit<PaymentReport, 'isValid'>>(
	payment: Payment,
	user: UserPreferences,
): Payment {
	const { paymentInformation: card, billingAddress } = payment;
	const { formatted_address, address_components } = user.address ?? {};
	return {
		...payment,
		paymentInformation: { ...card, name: card.name || formatRealname(user) },
		...(formatted_address &&
			!billingAddress?.formatted_address.trim() && {
				billingAddress: { formatted_address, address_components },
			}),
	};
}

/** What stays of a card when its owner's session has ended: nothing that could pay. */
export function withoutSecrets(card?: PaymentData | null): PaymentData {
	if (!card || isSavedMethodData(card)) return {};
	const { cardNumber, securityCode, ...rest } = card;
	return rest;
}

/** What pays, as far as it counts now: a saved card doesn't while credit pays. */
export const payingCard = ({ affiliateMode, paymentInformation }: PaymentChoice): PaymentData =>
	affiliateMode && isSavedMethodData(paymentInformation) ? {} : (paymentInformation ?? {});

/** Whether a booking can be paid so. A holder's name alone is never missing: the card is asked for elsewhere. */
export function isPaymentComplete(
	choice: PaymentChoice,
	{ balance, price, asksForCard }: { balance: number; price: number; asksForCard: boolean },
): boolean {
	const card = payingCard(choice);
	const isSaved = isSavedMethodData(card);
	const address = isSaved ? card.address : choice.billingAddress;
	if (!address?.formatted_address.trim()) return false;
	if (choice.affiliateMode) return balance >= price;
	if (isSaved) return ccValidator(card.securityCode, undefined, false);
	return asksForCard ? isValidCard(card) : cardHolderValidator(card.name);
}

/** Travel credit pays in these only. */
export const takesCredit = (currencyCode: string) => ['USD', 'CAD'].includes(currencyCode);
