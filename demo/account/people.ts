/** "YYYY-MM-DD", relative to today: trips are in the future whenever the demo starts. */
export const inDays = (days: number) =>
	new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);

/** A birthday relative to today, so that children stay children. */
const aged = (years: number) => `${new Date().getFullYear() - years - 1}-12-31`;

export interface SavedTraveler {
	/** The traveller's id; one without it can't be changed. */
	hash?: string;
	[field: string]: unknown;
}

export interface Subscription {
	key: string;
	isSubbed: boolean;
	name: string;
	description: string;
}

export interface PriceAlert {
	id: number;
	src: string;
	dst: string;
	depart_date: string;
	return_date: string | null;
	enabled: boolean;
	/** JSON text. */
	filters: string;
	/** US cents, as is `price_diff`. The app's last price, for when no flight matches. */
	price?: number;
	price_diff: number;
	image?: string;
	passengers?: { adults: number; children: number; infantsLap: number; infantsSeat: number };
}

export type SharingPlace = 'facebook' | 'twitter' | 'other';

/** What an account starts with. */
export interface Person {
	/** Overrides members of the user-info reply. */
	user: Record<string, unknown>;
	/** Number of digits in the codes sent by e-mail. */
	codeLength: number;
	travelers: SavedTraveler[];
	subscriptions: Subscription[];
	alerts: PriceAlert[];
	/** The bookings that the account starts with. */
	earlierTrips: 'many' | 'one' | 'none';
	/** Where the user has shared links to the app that others book through. */
	sharedOn: readonly SharingPlace[];
	/** Bookings made in the app, the latest first. */
	bookings: object[];
}

/** As an old backend keeps them: with gaps, and with numbers of programmes that have ended. */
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

/** Records older than the `hash` field, so they can't be changed. */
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
	alerts: [],
	earlierTrips: 'none',
	sharedOn: [],
	bookings: [],
});

const alert = (
	id: number,
	[src, dst]: [string, string],
	days: number,
	nights: number,
	price_diff: number,
	more: Partial<PriceAlert> = {},
): PriceAlert => ({
	id,
	src,
	dst,
	depart_date: inDays(days),
	return_date: nights > 0 ? inDays(days + nights) : null,
	enabled: true,
	filters: '[]',
	price_diff,
	...more,
});

/** Prices that fell, rose, hardly changed or didn't change; one search is no longer tracked. */
const trackedByRobin = (): PriceAlert[] => [
	alert(4101, ['JFK', 'LAX'], 30, 7, -2150),
	alert(4102, ['JFK', 'LHR'], 52, 10, 6420, {
		filters: '{"stops":{"none":true,"one":false,"many":false}}',
		passengers: { adults: 2, children: 1, infantsLap: 0, infantsSeat: 0 },
	}),
	alert(4103, ['JFK', 'MIA'], 75, 0, 0, { filters: '{' }),
	alert(4104, ['EWR', 'SFO'], 90, 4, 40, { enabled: false }),
];

const withUser = (person: Person, user: Record<string, unknown>): Person => ({
	...person,
	user: { ...person.user, ...user },
});

/** A long-time user. */
const robin = (): Person => ({
	...withUser(base(), {
		first_name: 'Robin',
		last_name: 'Traveler',
		airport: 'JFK',
		phone: 12125550100,
		address: { formatted_address: '5 Elm Street, Springfield, IL 62701, USA' },
	}),
	travelers: family(),
	alerts: trackedByRobin(),
	earlierTrips: 'many',
	sharedOn: ['facebook', 'twitter', 'other'],
});

/** A newly registered user. */
export const newcomer = (): Person => withUser(base(), { activated: false });

/**
 * The demo's accounts, by the name before "@example.com". A "+" suffix such as "sam+1@example.com"
 * makes another account of the same kind.
 */
export const people: Readonly<Record<string, { about: string; person: () => Person }>> = {
	traveler: { about: 'has used the app for years', person: robin },
	sam: {
		about: 'pays in euros and has no home airport',
		person: () => ({
			...withUser(base(), { first_name: 'Sam', last_name: 'Okafor', currency_code: 'EUR' }),
			travelers: twoOfOneName(),
			subscriptions: newsletters(false),
			alerts: [alert(4201, ['BOS', 'CDG'], 41, 6, -3300)],
			earlierTrips: 'one',
			sharedOn: ['other'],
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
