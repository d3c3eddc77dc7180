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

/** A card as the form shows it: digits in groups, the year with two digits. */
type ShownCard = Required<PaymentFormData>;

export const toShownCard = (card: PaymentFormData = {}): ShownCard => ({
	name: card.name ?? '',
	cardNumber: formatCardNumber(card.cardNumber ?? ''),
	expiryMonth: readMonth(card.expiryMonth),
	expiryYear: readYear(card.expiryYear),
	securityCode: digitsOf(card.securityCode),
});

/** Ends the month at a separator, as in "1/27". The year follows in the next field. */
const readMonth = (text = '') => digitsOf(text.replace(/^([1-9])\D/, '0$1'));

/** Accepts "2027" like "27". No valid card ends in 2020, so "20" begins a long year. */
function readYear(text = '') {
	const digits = digitsOf(text);
	return convertExpiryYear(digits.slice(0, digits.startsWith('20') ? 4 : 2), true);
}

export const toReportedCard = (card: ShownCard): ShownCard => ({
	...card,
	cardNumber: digitsOf(card.cardNumber),
	expiryYear: convertExpiryYear(card.expiryYear),
});

/**
 * The fields that a typed text changes. A number typed anew is that of another card, so the date and
 * code of the one before go.
 */
export function changedFields(before: ShownCard, typed: ShownCard, field: keyof PaymentFormData) {
	const isOtherCard = before.cardNumber.length > 1 && typed.cardNumber.length <= 1;
	const emptied = isOtherCard && { expiryMonth: '', expiryYear: '', securityCode: '' };
	return { ...emptied, [field]: typed[field] };
}

/** Marks invalid fields. Empty ones are valid. */
export const findSlips = (card: ShownCard) => ({
	name: !cardHolderValidator(card.name),
	cardNumber: !cardNumberValidator(card.cardNumber),
	expiryMonth: !ccExpiryMonthValidator(card.expiryMonth),
	expiryYear: !ccExpiryYearValidator(card.expiryYear, card.expiryMonth),
	securityCode: !ccValidator(card.securityCode, card.cardNumber),
});

/** Whether a field is complete and the focus can move on. Names and codes have no fixed length. */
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
