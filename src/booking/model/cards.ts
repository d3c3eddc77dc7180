import { typedObjectKeys } from '@/core/collections';
import { ticketName } from '@/core/text/ticketName';
import type { CardType, PaymentFormData } from './PaymentData';

/** The accepted brands. Numbers of other brands are formatted, but never valid. */
const cardTypes: Record<CardType, { number: RegExp; codeLength: number }> = {
	AMERICAN_EXPRESS: { number: /^3[47]\d{13}$/, codeLength: 4 },
	DISCOVER: { number: /^6(?:011|5\d\d)\d{12}$/, codeLength: 3 },
	// 51 to 55, and 2221 to 2720.
	MASTER_CARD: {
		number: /^(5[1-5]\d\d|222[1-9]|22[3-9]\d|2[3-6]\d\d|27[01]\d|2720)\d{12}$/,
		codeLength: 3,
	},
	VISA: { number: /^4\d{12}(?:\d{3})?$/, codeLength: 3 },
};

/** The number as requests contain it. */
export const digitsOf = (text = '') => text.replace(/\D/g, '');

export function getCardType(cardNumber?: string): CardType | undefined {
	const digits = digitsOf(cardNumber);
	return typedObjectKeys(cardTypes).find((type) => cardTypes[type].number.test(digits));
}

/** "AMERICAN EXPRESS"; empty for an unknown type. */
export const getCardTypeName = (type?: CardType) => type?.replaceAll('_', ' ') ?? '';

/** The lengths of the digit groups, by the start of the number. */
const groupings: [start: RegExp, lengths: number[]][] = [
	[/^(3[47]|1800|2131)/, [4, 6, 5]],
	[/^1/, [4, 5, 6]],
	[/^3(0[0-59]|[689])/, [4, 6, 4]],
	[/^/, [4, 4, 4, 4]],
];

/** The longest accepted number. */
const MAX_DIGITS = 16;

/** Groups the digits as on the card. Numbers that are too long for their brand aren't grouped. */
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

/** The Luhn algorithm. It detects a wrong digit and most swapped ones. */
function hasCheckDigit(digits: string) {
	const sum = [...digits].reverse().reduce((total, digit, place) => {
		const value = Number(digit) * (place % 2 === 0 ? 1 : 2);
		return total + (value > 9 ? value - 9 : value);
	}, 0);
	return sum % 10 === 0;
}

// Empty fields are valid unless `optional` is false.

export const cardNumberValidator = (text = '', optional = true) =>
	text === ''
		? optional
		: !/[^\d\s-]/.test(text) && hasCheckDigit(digitsOf(text)) && getCardType(text) !== undefined;

/** Whether the number is complete. A Visa number of 13 digits may be the start of a longer one. */
export const isWholeCardNumber = (text: string) =>
	cardNumberValidator(text, false) && digitsOf(text).length > 13;

export function ccValidator(code = '', cardNumber?: string, optional = true): boolean {
	if (code === '') return optional;
	const type = getCardType(cardNumber);
	return /^\d{3,4}$/.test(code) && (!type || code.length === cardTypes[type].codeLength);
}

/** The holder's names as cards have them. "Anne-Marie" stays one name, without the hyphen. */
export const holderNames = (name = '') => name.split(/\s+/).map(ticketName).filter(Boolean);

export const cardHolder = (name?: string) => holderNames(name).join(' ');

/** Requires a first and a last name in Latin letters. */
export function cardHolderValidator(name = '', optional = true): boolean {
	if (name.trim() === '') return optional;
	const [first = '', ...others] = holderNames(name);
	return [first, others.at(-1) ?? ''].every((word) => /^[A-Za-z ]+$/.test(word));
}

const wholeNumber = (text: string) => (/^\d+$/.test(text) ? Number(text) : Number.NaN);

export function ccExpiryMonthValidator(month = '', optional = true): boolean {
	if (month === '') return optional;
	const value = wholeNumber(month);
	return value >= 1 && value <= 12;
}

/** The month only matters in the current year. */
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

/** "27" and "2027": the form shows the short year, requests contain the long one. */
export function convertExpiryYear(year: string, toTwoDigits = false): string {
	if (toTwoDigits) return year.length === 4 ? year.slice(-2) : year;
	return year.length === 2 ? `20${year}` : year;
}

/** Whether a typed card is complete. Saved cards have no security code. */
export const isValidCard = (card: PaymentFormData, withoutCode = false) =>
	cardHolderValidator(card.name, false) &&
	cardNumberValidator(card.cardNumber, false) &&
	ccExpiryMonthValidator(card.expiryMonth, false) &&
	ccExpiryYearValidator(card.expiryYear, card.expiryMonth, false) &&
	(withoutCode || ccValidator(card.securityCode, card.cardNumber, false));
