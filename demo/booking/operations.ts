import type { BillingAddress } from '@/booking/model/BillingAddress';
import { text } from '../fields';
import type { Operations } from '../Operation';

const unknown = { success: false, message: 'We could not read this address.' };

/** "5 Elm Street, Springfield, IL 62701", with or without a country. */
const american = /^(.+), (.+), ([A-Z]{2}),? (\d{5})\b/;
const canadian = /^(.+), (.+), ([A-Z]{2}),? ([A-Z]\d[A-Z] ?\d[A-Z]\d)\b/;

function readText(address: string) {
	for (const [country, pattern] of Object.entries({ US: american, CA: canadian })) {
		const [, line_1, city, state, zipcode] = pattern.exec(address) ?? [];
		if (line_1) return { success: true, address: { line_1, city, state, zipcode, country } };
	}
	return unknown;
}

function readPlace({ address_components = [] }: Partial<BillingAddress>) {
	const part = (type: string) =>
		address_components.find(({ types }) => types.includes(type))?.short_name ?? '';
	const line_1 = `${part('street_number')} ${part('route')}`.trim();
	// Post-office boxes are no streets.
	if (!line_1 || /^p\.?o\.? box/i.test(line_1)) return unknown;
	return {
		success: true,
		address: {
			line_1,
			city: part('locality'),
			state: part('administrative_area_level_1'),
			zipcode: part('postal_code'),
			country: part('country'),
		},
	};
}

export const bookingOperations: Operations = {
	/** Takes a text, or a whole place as the address search gives it. */
	'GET parse_address.php': ({ fields }) => {
		const address = text(fields.address);
		return address.startsWith('{') ? readPlace(JSON.parse(address)) : readText(address);
	},
};
