import { formatRealname, type UserPreferences } from '@/core/user/UserPreferences';
import type { AddressComponents, BillingAddress } from './BillingAddress';
import { cardHolderValidator, ccValidator, isValidCard } from './cards';
import type { PaymentData, PaymentFormData, SavedPaymentData } from './PaymentData';

/** The traveller's payment method. */
export type PaymentChoice = {
	/** Pays with travel credit instead of a card. */
	affiliateMode: boolean;
	/** The typed card. It is kept, with its address, while a saved card is selected. */
	paymentInformation?: PaymentFormData | null;
	savedCard?: SavedPaymentData;
	billingAddress?: BillingAddress | null;
	/** Absent until the backend has split the address; empty if it can't. */
	billingAddressComponents?: AddressComponents | null;
	/** Whether to save the typed card. */
	shouldSaveCard?: boolean;
};

/** The state that the payment step reports. All but `isValid` can be passed back to it. */
export type PaymentReport = Omit<PaymentChoice, 'affiliateMode'> & {
	paymentInformation: PaymentFormData;
	/** Whether the booking can be paid this way. */
	isValid: boolean;
};

/** Fills in the card holder's name and billing address from the account, if they are empty. */
export function welcomePayer<Payment extends Omit<PaymentReport, 'isValid'>>(
	payment: Payment,
	user: UserPreferences,
): Payment {
	const { paymentInformation: card, billingAddress } = payment;
	const formatted_address = user.address?.formatted_address;
	return {
		...payment,
		paymentInformation: { ...card, name: card.name || formatRealname(user) },
		...(formatted_address &&
			!billingAddress?.formatted_address.trim() && {
				billingAddress: { formatted_address },
				billingAddressComponents: undefined,
			}),
	};
}

/** Removes the card after the session of its owner has ended. */
export const withoutCard = ({ paymentInformation }: PaymentChoice) => ({
	paymentInformation: { name: paymentInformation?.name },
	savedCard: undefined,
});

type Payment = Omit<PaymentChoice, 'affiliateMode'>;

/** The card that pays and its billing address. A saved card has its own. */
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

/** Whether the backend is still splitting the billing address for the booking. */
export const lacksAddressParts = ({
	savedCard,
	billingAddress,
	billingAddressComponents,
}: Payment): boolean =>
	!savedCard && Boolean(billingAddress?.formatted_address.trim()) && !billingAddressComponents;

/** Whether the booking can be paid this way. Without `asksForCard` only the holder is checked. */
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

/** Travel credit only pays in these currencies. */
export const takesCredit = (currencyCode: string) => ['USD', 'CAD'].includes(currencyCode);
