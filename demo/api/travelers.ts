import { airlines } from '../data/airlines';
import type { Operation } from '../Operation';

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

export const GET: Operation = ({ session }) => ({
	success: true,
	travelers: session?.user.pseudo === false ? savedTravelers() : [],
	ff_map: Object.entries(airlines).map(([code, { name }]) => ({ code, name })),
});
