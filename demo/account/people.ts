/** A birthday some years back, so that children stay children. */
const aged = (years: number) => `${new Date().getFullYear() - years - 1}-12-31`;

export interface SavedTraveler {
	/** Names the traveller; nobody can change one that has none. */
	hash?: string;
	[field: string]: unknown;
}

export interface Subscription {
	key: string;
	isSubbed: boolean;
	name: string;
	description: string;
}

/** What an account begins with. */
export interface Person {
	/** Laid over the usual members of the user-info reply. */
	user: Record<string, unknown>;
	/** Digits of the codes that are sent by e-mail. */
	codeLength: number;
	travelers: SavedTraveler[];
	subscriptions: Subscription[];
	bookings: object[];
}

/** As a backend of many years keeps them: with gaps, and with numbers of programmes that have ended. */
const family = (): SavedTraveler[] => [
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

/** From a time when travellers had no hash. */
const twoOfOneName = (): SavedTraveler[] =>
	['1961-02-08', '1993-09-21'].map((birthday) => ({
		name_first: 'Anna',
		name_last: 'Okafor',
		birthday,
		gender: 'F',
	}));

const newsletters = (isSubbed: boolean): Subscription[] => [
	{ key: 'flight-deals', isSubbed, name: 'Flights', description: 'Flights every week' },
	{ key: 'hotel-deals', isSubbed: false, name: 'Hotels', description: 'Hotels every week' },
	{ key: 'partners', isSubbed, name: 'Partners', description: 'What our partners offer' },
];

const allMail = { key: 'marketing', isSubbed: true, name: 'All', description: 'All of them' };

const base = (): Person => ({
	user: {
		activated: true,
		source: 'tarvolin',
		currency_code: 'USD',
		dl_country_code: 'US',
		is_private_email: false,
		is_tiktok_linked: false,
		username: 'null',
	},
	codeLength: 6,
	travelers: [],
	subscriptions: [allMail, ...newsletters(true)],
	bookings: [],
});

const withUser = (person: Person, user: Record<string, unknown>): Person => ({
	...person,
	user: { ...person.user, ...user },
});

/** Somebody who has used the app for years. */
const robin = (): Person => ({
	...withUser(base(), {
		first_name: 'Robin',
		last_name: 'Traveler',
		airport: 'JFK',
		phone: 12125550100,
		address: { formatted_address: '5 Elm Street, Springfield, IL 62701, USA' },
	}),
	travelers: family(),
});

/** Of somebody who has just registered. */
export const newcomer = (): Person => withUser(base(), { activated: false });

/**
 * The accounts that are there from the start, by the name before "@example.com". What follows a "+" there
 * makes another account of the same kind: "sam+1@example.com".
 */
export const people: Readonly<Record<string, { about: string; person: () => Person }>> = {
	traveler: { about: 'has used the app for years', person: robin },
	sam: {
		about: 'pays in euros and has no home airport',
		person: () => ({
			...withUser(base(), { first_name: 'Sam', last_name: 'Okafor', currency_code: 'EUR' }),
			travelers: twoOfOneName(),
			subscriptions: newsletters(false),
		}),
	},
	new: {
		about: 'has yet to activate the account, with a code of 4 digits',
		person: () => ({ ...newcomer(), codeLength: 4 }),
	},
	private: {
		about: 'came through Apple and keeps name and address private',
		person: () => withUser(base(), { source: 'apple', is_private_email: true, airport: 'SFO' }),
	},
	google: {
		about: 'came through Google',
		person: () => withUser(robin(), { first_name: 'Gil', source: 'google' }),
	},
	facebook: {
		about: 'came through Facebook',
		person: () => withUser(robin(), { first_name: 'Fay', source: 'facebook' }),
	},
	tiktok: {
		about: 'came through TikTok',
		person: () =>
			withUser(robin(), { first_name: 'Tia', source: 'tiktok', is_tiktok_linked: true }),
	},
};

const knownPerson = (email: string) => people[/^(\w+)(\+.*)?@example\.com$/.exec(email)?.[1] ?? ''];

export const isFromTheStart = (email: string) =>
	!email.includes('+') && knownPerson(email) !== undefined;

export const personOf = (email: string) => (knownPerson(email)?.person ?? robin)();
