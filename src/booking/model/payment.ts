import { formatRealname, type UserPreferences } from '@/core/user/UserPreferences';
import type { AddressComponents, BillingAddress } from './BillingAddress';
import { cardHolderValidator, ccValidator, isValidCard } from './cards';
import type { PaymentData, PaymentFormData, SavedPaymentData } from './PaymentData';

/** How a traveller wants to pay. */
export type PaymentChoice = {
	/** Travel credit pays in place of a card. */
	affiliateMode: boolean;
	/** The card as it is typed. It stays, as its address does, while a saved one pays. */
	paymentInformation?: PaymentFormData | null;
	savedCard?: SavedPaymentData;
	billingAddress?: BillingAddress | null;
	/** Absent until the backend has told them; without any where it makes nothing of the address. */
	billingAddressComponents?: AddressComponents | null;
	/** Whether a typed card joins the saved ones. */
	shouldSaveCard?: boolean;
};

/** What the payment step tells its owner. All but `isValid` may be handed back. */
export type PaymentReport = Omit<PaymentChoice, 'affiliateMode'> & {
	paymentInformation: PaymentFormData;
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
				billingAddressComponents: undefined,
			}),
	};
}

/** What stays of the cards when their owner's session has ended: nothing that could pay. */
export function withoutSecrets({ paymentInformation }: PaymentChoice) {
	const { cardNumber, securityCode, ...rest } = paymentInformation ?? {};
	return { paymentInformation: rest, savedCard: undefined };
}

type Payment = Omit<PaymentChoice, 'affiliateMode'>;

/** The card that pays, and the address that belongs to it: a saved one has its own. */
export function payerOf({
	savedCard,
	paymentInformation,
	billingAddress,
	billingAddressComponents,
}: Payment): {
	card: PaymentData;
	address?: BillingAddress | null;
	parts?: AddressComponents | null;
} {
	return savedCard
		? { card: savedCard, address: savedCard.address, parts: savedCard.addressComponents }
		: { card: paymentInformation ?? {}, address: billingAddress, parts: billingAddressComponents };
}

/** Whether the backend still splits the address that a booking would be sent with. */
export const lacksAddressParts = ({
	savedCard,
	billingAddress,
	billingAddressComponents,
}: Payment): boolean =>
	!savedCard && Boolean(billingAddress?.formatted_address.trim()) && !billingAddressComponents;

/** Whether a booking can be paid so. A holder's name alone is never missing: the card is asked for elsewhere. */
export function isPaymentComplete(
	choice: PaymentChoice,
	{ balance, price, asksForCard }: { balance: number; price: number; asksForCard: boolean },
): boolean {
	const { card, address } = payerOf(choice);
	if (!address?.formatted_address.trim()) return false;
	if (choice.affiliateMode) return balance >= price;
	if (choice.savedCard) return ccValidator(card.securityCode, undefined, false);
	return asksForCard ? isValidCard(card) : cardHolderValidator(card.name);
}

/** Travel credit pays in these only. */
export const takesCredit = (currencyCode: string) => ['USD', 'CAD'].includes(currencyCode);
