import {
	cardHolderValidator,
	cardNumberValidator,
	ccExpiryMonthValidator,
	ccExpiryYearValidator,
	ccValidator,
	convertExpiryYear,
	digitsOf,
	formatCardNumber,
	isWholeCardNumber,
} from './cards';
import type { PaymentFormData } from './PaymentData';

/** A card as its form shows it: the number in groups, the year in two digits. */
type ShownCard = Required<PaymentFormData>;

export const toShownCard = (card: PaymentFormData = {}): ShownCard => ({
	name: card.name ?? '',
	cardNumber: formatCardNumber(card.cardNumber ?? ''),
	expiryMonth: card.expiryMonth ?? '',
	expiryYear: convertExpiryYear(card.expiryYear ?? '', true),
	securityCode: card.securityCode ?? '',
});

export const toReportedCard = (card: ShownCard): ShownCard => ({
	...card,
	cardNumber: digitsOf(card.cardNumber),
	expiryYear: convertExpiryYear(card.expiryYear),
});

/** Which fields hold something wrong. Empty ones don't. */
export const findSlips = (card: ShownCard) => ({
	name: !cardHolderValidator(card.name),
	cardNumber: !cardNumberValidator(card.cardNumber),
	expiryMonth: !ccExpiryMonthValidator(card.expiryMonth),
	expiryYear: !ccExpiryYearValidator(card.expiryYear, card.expiryMonth),
	securityCode: !ccValidator(card.securityCode, card.cardNumber),
});

/** Whether nothing more can be typed in a field. Names and codes end where the traveller says. */
export function isFieldFilled(card: ShownCard, field: keyof PaymentFormData): boolean {
	switch (field) {
		case 'cardNumber':
			return isWholeCardNumber(card.cardNumber);
		case 'expiryMonth':
		case 'expiryYear':
			return card[field].length === 2 && !findSlips(card)[field];
		default:
			return false;
	}
}
