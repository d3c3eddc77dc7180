import type { BillingAddress } from '@/booking/model/BillingAddress';
import { airlines } from '../data/airlines';
import { text } from '../fields';
import type { Operations } from '../Operation';

/** A birthday some years back, so that children stay children. */
const aged = (years: number) => `${new Date().getFullYear() - years - 1}-12-31`;

/** As a backend of many years keeps them: with gaps, and with numbers of programmes that have ended. */
const savedTravelers = () => [
	{
		hash: 'a3f1c0',
		name_first: 'Robin',
		name_middle: null,
		name_last: 'Traveler',
		birthday: '1988-04-17',
		gender: 'F',
		tsa_number: 'TT1234567',
		ff_numbers: [
			{ code: 'DL', number: '9012345678' },
			{ code: 'AA', number: '7H4K2M8' },
			{ code: 'ZZ', number: '55512' },
		],
	},
	{
		hash: 'b7d2e9',
		name_first: 'Alex',
		name_middle: 'Jamie',
		name_last: 'Traveler',
		birthday: '1986-11-02',
		gender: 'X',
		tsa_number: 'null',
		ff_numbers: null,
	},
	{
		hash: 'c58a14',
		name_first: 'Mika',
		name_last: 'Traveler',
		birthday: aged(7),
		gender: 'M',
	},
	{
		hash: 'd90b3f',
		name_first: 'Noa',
		name_last: 'Traveler',
		birthday: aged(0),
		gender: 'F',
	},
];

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
	'GET travelers.php': ({ session }) => ({
		success: true,
		travelers: session?.user.pseudo === false ? savedTravelers() : [],
		ff_map: Object.entries(airlines).map(([code, { name }]) => ({ code, name })),
	}),

	/** Takes a text, or a whole place as the address search gives it. */
	'GET parse_address.php': ({ fields }) => {
		const address = text(fields.address);
		return address.startsWith('{') ? readPlace(JSON.parse(address)) : readText(address);
	},
};
