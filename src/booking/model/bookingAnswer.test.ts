import { type ApiResponse, BackendRefusal } from '@/core/backend/ApiResponse';
import { TarvolinInternalError } from '@/core/backend/backendErrors';
import { bookingFailure, missingBooking, UnansweredBooking } from './bookingAnswer';

const status = (code: number) =>
	new TarvolinInternalError({
		status: code,
		statusText: '',
		url: '',
		headers: new Headers(),
		text: async () => '',
	});

test.each<[ApiResponse | Error, 'refuses' | 'may have booked']>([
	[{ success: false }, 'refuses'],
	[{ message: 'Sold out' }, 'refuses'],
	[{ success: true, reason: 'card declined' }, 'refuses'],
	[status(422), 'refuses'],
	[{}, 'may have booked'],
	[{ success: true, message: 'Thank you' }, 'may have booked'],
	[status(500), 'may have booked'],
	[new BackendRefusal({ message: 'The payment has already been captured.' }), 'may have booked'],
	[new Error('Timeout'), 'may have booked'],
	[new SyntaxError('The reply is not a JSON record'), 'may have booked'],
])('the reply %j %s', (answer, meaning) => {
	const failure = answer instanceof Error ? bookingFailure(answer) : missingBooking(answer);
	expect(failure instanceof UnansweredBooking).toBe(meaning === 'may have booked');
});
