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
