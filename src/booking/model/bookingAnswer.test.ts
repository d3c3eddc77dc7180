/*
 * Pins down which outcomes of a sent booking request are refusals and which leave open whether a
 * booking exists.
 */
import { type ApiResponse, BackendRefusal } from '@/core/backend/ApiResponse';
import { serverFailure } from '@/core/backend/serverFailure.fixture';
import { bookingFailure, missingBooking, UnansweredBooking } from './bookingAnswer';

// Of the statuses, only 400 to 499 refuse, so 422 does and 500 doesn't. A reason refuses despite
// `success: true`, a message there does not.
test.each<[ApiResponse | Error, 'refuses' | 'may have booked']>([
	[{ success: false }, 'refuses'],
	[{ message: 'Sold out' }, 'refuses'],
	[{ success: true, reason: 'card declined' }, 'refuses'],
	[serverFailure(422), 'refuses'],
	[{}, 'may have booked'],
	[{ success: true, message: 'Thank you' }, 'may have booked'],
	[serverFailure(500), 'may have booked'],
	[new BackendRefusal({ message: 'The payment has already been captured.' }), 'may have booked'],
	[new Error('Timeout'), 'may have booked'],
	[new SyntaxError('The reply is not a JSON record'), 'may have booked'],
])('the reply %j %s', (answer, meaning) => {
	// Errors and replies without a booking are classified by separate functions.
	const failure = answer instanceof Error ? bookingFailure(answer) : missingBooking(answer);
	expect(failure instanceof UnansweredBooking).toBe(meaning === 'may have booked');
});
