import type { AddressComponents, BillingAddress } from '@/booking/model/BillingAddress';
import { text } from '../fields';
import type { Operations } from '../Operation';

/** "5 Elm Street, Springfield, IL 62701", with or without a country. */
const american = /^(.+), (.+), ([A-Z]{2}),? (\d{5})\b/;
const canadian = /^(.+), (.+), ([A-Z]{2}),? ([A-Z]\d[A-Z] ?\d[A-Z]\d)\b/;

/** Splits an address on one line into its parts; undefined when it has another format. */
export function readAddress(address: string): AddressComponents | undefined {
	for (const [country, pattern] of Object.entries({ US: american, CA: canadian })) {
		const [, line_1, city, state, zipcode] = pattern.exec(address) ?? [];
		if (line_1) return { line_1, city, state, zipcode, country };
	}
	return undefined;
}

function readPlace({
	address_components = [],
}: Partial<BillingAddress>): AddressComponents | undefined {
	const part = (type: string) =>
		address_components.find(({ types }) => types.includes(type))?.short_name ?? '';
	const line_1 = `${part('street_number')} ${part('route')}`.trim();
	// Refuse post-office boxes.
	if (!line_1 || /^p\.?o\.? box/i.test(line_1)) return undefined;
	return {
		line_1,
		city: part('locality'),
		state: part('administrative_area_level_1'),
		zipcode: part('postal_code'),
		country: part('country'),
	};
}

export const bookingOperations: Operations = {
	/** Takes a text, or a whole place from the address search. */
	'GET parse_address.php': ({ fields }) => {
		const wanted = text(fields.address);
		const address = wanted.startsWith('{') ? readPlace(JSON.parse(wanted)) : readAddress(wanted);
		return address
			? { success: true, address }
			: { success: false, message: 'We could not read this address.' };
	},
};
