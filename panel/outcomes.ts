/*
 * Explains which names, accounts and codes make the demo backend behave in a special way, and
 * offers the switch for linking TikTok accounts. The texts come from the demo's own tables, so a
 * new entry there appears here by itself. Only creatorProgramme changes anything. The other groups
 * just inform.
 */
import { people } from '../demo/account/people';
import { carBookingOutcomes } from '../demo/cars/bookingOutcomes';
import { bookingOutcomes } from '../demo/flights/bookingOutcomes';
import { hotelBookingOutcomes, hotelPromoCodes } from '../demo/hotels/bookingOutcomes';
import { creators } from '../demo/rewards/creators';
import { element } from './element';
import { choice, group } from './fields';
import type { Phone } from './Phone';

/**
 * A definition list wants its terms and meanings as direct children in turn, hence flatMap: two
 * entries give dt, dd, dt, dd.
 */
const explained = (meanings: Readonly<Record<string, string>>) =>
	element(
		'dl',
		{},
		...Object.entries(meanings).flatMap(([name, meaning]) => [
			element('dt', {}, name),
			element('dd', {}, meaning),
		]),
	);

const aboutEach = (
	known: Readonly<Record<string, { about: string }>>,
	nameOf = (name: string) => name,
) => Object.fromEntries(Object.entries(known).map(([name, { about }]) => [nameOf(name), about]));

/** The names on the card that decide how a booking ends. */
export const outcomes = () =>
	group(
		'Booking',
		element('p', {}, 'The last name on the card decides how a booking ends. Of a flight:'),
		explained({ ...bookingOutcomes, 'Any other': 'a ticket' }),
		element('p', {}, 'Of a hotel room:'),
		explained({ ...hotelBookingOutcomes, 'Any other': 'the room' }),
		element('p', {}, 'Of a car:'),
		explained({ ...carBookingOutcomes, 'Any other': 'the car' }),
		element('p', {}, 'Hotels take these promo codes:'),
		explained(hotelPromoCodes),
	);

/**
 * The mailbox and the demo's accounts. Opened from here, the mailbox can open links on the phone.
 */
export const accounts = () =>
	group(
		'Accounts and mailbox',
		element('a', { href: '/demo/mailbox', target: 'mailbox' }, 'Mailbox'),
		element('p', {}, 'Any e-mail address signs in, with any password. These are special:'),
		explained(aboutEach(people, (name) => `${name}@example.com`)),
		element('p', {}, 'For their own link all names are free but "taken".'),
	);

const overrides = 'async:CONFIG_OVERRIDES';

/** The backend decides how accounts are linked. */
export function creatorProgramme(phone: Phone) {
	// Without stored overrides this is an empty object, so the field shows "signing in".
	const switches = JSON.parse(localStorage.getItem(overrides) ?? '{}');
	return group(
		'Creator programme',
		choice(
			'A TikTok account is linked by',
			['signing in', 'its name'],
			switches.isTikTokFallbackEnabled ? 'its name' : 'signing in',
			(way) => {
				const isTikTokFallbackEnabled = way === 'its name';
				// Spreading the stored switches keeps the other overrides. They were read when the
				// panel was drawn, and this write replaces the whole entry. It comes before the
				// restart, so that the app starts with the new value in place.
				localStorage.setItem(overrides, JSON.stringify({ ...switches, isTikTokFallbackEnabled }));
				phone.restart();
			},
		),
		element('p', {}, 'Any name has a few videos. These are special:'),
		explained(aboutEach(creators)),
	);
}
