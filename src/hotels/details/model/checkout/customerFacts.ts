/*
 * Lists a customer's data as caption and value pairs in display order. The address is optional and
 * feeds three separate rows, so each of them is added conditionally to keep its place among the
 * others.
 */
import { textOf } from '@/core/backend/sentValues';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { HotelCustomer } from '../HotelReservation';

/**
 * Keyed by the codes that card types are sent as. A type without an entry is shown as it came, so
 * "Visa" stays "Visa".
 */
const cardNames: Readonly<Record<string, string>> = {
	AX: 'American Express',
	DS: 'Discover',
	MC: 'Mastercard',
	VI: 'Visa',
};

/**
 * Blank parts turn into empty lists, which flatMap drops, so no stray commas remain:
 * "Springfield", null and "US" give "Springfield, US".
 */
const joined = (...parts: (string | null | undefined)[]) =>
	parts.flatMap((part) => textOf(part)?.trim() || []).join(', ');

/** The customer's data as captions and values. */
export function customerFacts(customer: HotelCustomer): { title: string; value: string }[] {
	const { name, email, phone_number, card_last_four, card_type = '', address } = customer;
	const texts = LocalizedStrings.hotel.booking.customer;
	const fact = (title: string, value = '') => ({ title, value });
	return [
		fact(texts.name, name),
		fact(texts.creditCardDigits, card_last_four),
		fact(texts.email, email),
		...(address
			? [fact(texts.address, joined(address.address_line_one, address.address_line_two))]
			: []),
		fact(texts.phone, phone_number),
		...(address
			? [fact(texts.location, joined(address.city_name, address.state_code, address.country_code))]
			: []),
		fact(texts.creditCardType, cardNames[card_type] ?? card_type),
		...(address ? [fact(texts.zip, address.zip ?? '')] : []),
	];
}
