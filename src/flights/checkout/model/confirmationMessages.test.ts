/*
 * Checks the sentences shown after a booking, for issued and for pending tickets. Each case gives
 * a reservation and the full list of messages, so their order and the absence of others are tested
 * as well.
 */
import { confirmationMessages, pendingConfirmationMessages } from './confirmationMessages';
import type { FlightReservation } from './FlightReservation';

const thanks = 'Thank you so much for booking with Tarvolin!';

// A refund value of 2 allows cancelling until midnight, 5 gives 24 hours, and NaN leaves the
// sentence out. The second partner's name and phone number don't appear, although both are given.
test.each<[FlightReservation, string[]]>([
	[
		{ partner: 'Polar Air', support_number: '+1 555', record_locator: 'AB1', refund: 2 },
		[
			'Our partner, Polar Air, will send you an email confirmation soon and you can contact them for customer service by calling +1 555.',
			'Your confirmation number is AB1, which you can use to look up your reservation.',
			'You have time until midnight to cancel free of charge.',
			thanks,
		],
	],
	[
		{ partner: 'TarvPartner12', support_number: '+1 555', refund: 5 },
		[
			'You will receive an email confirmation soon.',
			'You have 24 hours to cancel free of charge.',
			thanks,
		],
	],
	[
		{ refund: Number.NaN },
		['The airline will send you an email confirmation in a few hours.', thanks],
	],
])('a ticket: %j', (reservation, messages) => {
	expect(confirmationMessages(reservation)).toEqual(messages);
});

const submitted = 'We have successfully submitted your reservation details.';

// The number comes from `reference` here, not from `record_locator`. The refund value has no
// effect, as pending tickets get no sentence about cancelling.
test.each<[FlightReservation, string[]]>([
	[
		{ partner: 'Polar Air', reference: 'AB1', refund: 2 },
		[
			submitted,
			'Our partner, Polar Air, will send you a follow-up email.',
			'Your confirmation number is AB1, which you can use to look up your reservation.',
			thanks,
		],
	],
	[{}, [submitted, 'You will receive an email confirmation soon.', thanks]],
])('a pending ticket: %j', (reservation, messages) => {
	expect(pendingConfirmationMessages(reservation)).toEqual(messages);
});
