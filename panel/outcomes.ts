import { people } from '../demo/account/people';
import { bookingOutcomes } from '../demo/flights/bookingOutcomes';
import { element } from './element';
import { group } from './fields';

/** With which name on the card a booking ends how. */
export const outcomes = () =>
	group(
		'Booking a flight',
		element('p', {}, 'The last name on the card decides how a booking ends:'),
		element(
			'dl',
			{},
			...Object.entries(bookingOutcomes).flatMap(([name, outcome]) => [
				element('dt', {}, name),
				element('dd', {}, outcome),
			]),
			element('dt', {}, 'Any other'),
			element('dd', {}, 'a ticket'),
		),
	);

/** What is sent by e-mail, and who can sign in. The mailbox reaches the phone through the window it was opened from. */
export const accounts = () =>
	group(
		'Accounts and mailbox',
		element('a', { href: '/demo/mailbox', target: 'mailbox' }, 'Mailbox'),
		element('p', {}, 'Any e-mail address signs in, with any password. These are special:'),
		element(
			'dl',
			{},
			...Object.entries(people).flatMap(([name, { about }]) => [
				element('dt', {}, `${name}@example.com`),
				element('dd', {}, about),
			]),
		),
	);
