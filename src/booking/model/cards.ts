import { typedObjectKeys } from '@/core/collections';
import type { CardType, PaymentFormData } from './PaymentData';

/** The cards that can pay. Other brands are grouped while they are typed, and pass no check. */
const cardTypes: Record<CardType, { number: RegExp; codeLength: number }> = {
	AMERICAN_EXPRESS: { number: /^3[47]\d{13}$/, codeLength: 4 },
	DISCOVER: { number: /^6(?:011|5\d\d)\d{12}$/, codeLength: 3 },
	MASTER_CARD: { number: /^5[1-5]\d{14}$/, codeLength: 3 },
	VISA: { number: /^4\d{12}(?:\d{3})?$/, codeLength: 3 },
};

/** A number as requests carry it. */
export const digitsOf = (text = '') => text.replace(/\D/g, '');

export function getCardType(cardNumber?: string): CardType | undefined {
	const digits = digitsOf(cardNumber);
	return typedObjectKeys(cardTypes).find((type) => cardTypes[type].number.test(digits));
}

/** "AMERICAN EXPRESS", and nothing for an unknown card. */
export const getCardTypeName = (type?: CardType) => type?.replaceAll('_', ' ') ?? '';

/** How many digits stand together, by the first ones of a number. */
const groupings: [start: RegExp, lengths: number[]][] = [
	[/^(3[47]|1800|2131)/, [4, 6, 5]],
	[/^1/, [4, 5, 6]],
	[/^3(0[0-59]|[689])/, [4, 6, 4]],
	[/^/, [4, 4, 4, 4]],
];

/** No card that can pay has more. */
const MAX_DIGITS = 16;

/** Groups a number as it stands on the card. One that is too long for its card stays in one piece. */
export function formatCardNumber(text: string): string {
	const number = digitsOf(text).slice(0, MAX_DIGITS);
	const [, lengths = []] = groupings.find(([start]) => start.test(number)) ?? [];
	const groups: string[] = [];
	let end = 0;
	for (const length of lengths) {
		groups.push(number.slice(end, end + length));
		end += length;
	}
	return end < number.length ? number : groups.filter(Boolean).join(' ');
}

/** Every second digit from the right counts double; one slip or two swapped digits spoil the sum. */
function hasCheckDigit(digits: string) {
	const sum = [...digits].reverse().reduce((total, digit, place) => {
		const value = Number(digit) * (place % 2 === 0 ? 1 : 2);
		return total + (value > 9 ? value - 9 : value);
	}, 0);
	return sum % 10 === 0;
}

// The checks take an empty field as right, unless they are told that it must be filled.

export const cardNumberValidator = (text = '', optional = true) =>
	text === ''
		? optional
		: !/[^\d\s-]/.test(text) && hasCheckDigit(digitsOf(text)) && getCardType(text) !== undefined;

/** Whether nothing can follow. A longer Visa number may begin with the 13 digits of a short one. */
export const isWholeCardNumber = (text: string) =>
	cardNumberValidator(text, false) && digitsOf(text).length > 13;

export function ccValidator(code = '', cardNumber?: string, optional = true): boolean {
	if (code === '') return optional;
	const type = getCardType(cardNumber);
	return /^\d{3,4}$/.test(code) && (!type || code.length === cardTypes[type].codeLength);
}

/** A first and a last name, in Latin letters. */
export function cardHolderValidator(name = '', optional = true): boolean {
	if (name.trim() === '') return optional;
	const [first = '', ...others] = name.trim().split(' ');
	return [first, others.at(-1) ?? ''].every((word) => /^[A-Za-z-]{1,30}$/.test(word));
}

const wholeNumber = (text: string) => (/^\d+$/.test(text) ? Number(text) : Number.NaN);

export function ccExpiryMonthValidator(month = '', optional = true): boolean {
	if (month === '') return optional;
	const value = wholeNumber(month);
	return value >= 1 && value <= 12;
}

/** The month counts in the current year only. */
export function ccExpiryYearValidator(
	year = '',
	month = '',
	optional = true,
	now = new Date(),
): boolean {
	if (year === '') return optional;
	const value = wholeNumber(convertExpiryYear(year));
	const isOver = value === now.getFullYear() && wholeNumber(month) < now.getMonth() + 1;
	return value >= now.getFullYear() && !isOver;
}

/** "27" and "2027": cards show the short form, everybody else wants the long one. */
export function convertExpiryYear(year: string, toTwoDigits = false): string {
	if (toTwoDigits) return year.length === 4 ? year.slice(-2) : year;
	return year.length === 2 ? `20${year}` : year;
}

/** Whether a typed card is complete. Cards that are saved come without their code. */
export const isValidCard = (card: PaymentFormData, withoutCode = false) =>
	cardHolderValidator(card.name, false) &&
	cardNumberValidator(card.cardNumber, false) &&
	ccExpiryMonthValidator(card.expiryMonth, false) &&
	ccExpiryYearValidator(card.expiryYear, card.expiryMonth, false) &&
	(withoutCode || ccValidator(card.securityCode, card.cardNumber, false));
