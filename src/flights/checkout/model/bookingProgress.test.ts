/*
 * Tests how a booking is followed from poll to poll until it ends. `follow` replays a list of
 * replies through `followBooking`, hands the progress of each step to the next and reduces each
 * step to one string, which the tests compare. `endingOf` sends a single trace instead and keeps
 * only the ending, to check its type, its text and the suggested next step.
 */
import type { BookingStatusTrace } from './bookingEnding';
import { type BookingProgress, followBooking } from './bookingProgress';

const minute = 60_000;
const bank = (url: string): BookingStatusTrace => ({ type: '3ds', data: { url } });
const [a, b] = [bank('https://bank/a'), bank('https://bank/b')];
/**
 * Has no ending: as the last trace it lets the bank's page close, but polling goes on.
 */
const paying = { type: 'step', message: 'Paying' };
const reservation = { type: 'reservation', data: { record_locator: 'ABC' } };
const pending = { type: 'ticket_pending', data: { reference: 'R1' } };
/**
 * Alone, this trace ends the booking. Followed by a check by the bank it doesn't, because only the
 * last decisive trace counts.
 */
const dearer = {
	type: 'unexpected_cost',
	data: { displayed_cost: 220.5, displayed_currency: 'EUR' },
};
const refused = {
	type: 'unexpected_error',
	data: { error: 'payment', error_message: 'Card declined' },
};

/** Replays polls one second apart and returns their steps. Undefined is a failed poll. */
function follow(answers: (BookingStatusTrace[] | undefined)[], since = 0, from = since) {
	// Kept outside the callback because each step needs the one before: the stored traces stand in
	// for a failed poll, and the stored verification keeps a page from opening at every poll.
	let progress: BookingProgress = { since, traces: [] };
	return answers.map((answer, index) => {
		const step = followBooking(progress, answer, from + index * 1000);
		progress = step.progress;
		const { opens, closesPage, ending } = step;
		// The order matters: a step with an ending also sets `closesPage`, so "close page" is only
		// reported while polling goes on.
		return opens ?? ending?.type ?? (closesPage ? 'close page' : 'wait');
	});
}

// In "opened once", the first poll opens the page and stores place 0 with its URL. The second
// finds the same pair and waits, and so does the failed one, which reuses the stored traces. In
// "the same page again" the URL is equal but the place is 2 instead of 0, so the page opens once
// more.
test.each<[string, (BookingStatusTrace[] | undefined)[], string[]]>([
	['a ticket', [[], [paying], [paying, reservation]], ['wait', 'close page', 'complete']],
	['failed polls', [undefined, [reservation]], ['wait', 'complete']],
	['two results at once', [[pending, reservation]], ['complete']],
	['a result followed by other messages', [[reservation, paying]], ['complete']],
	[
		'a check by the bank, opened once',
		[[a], [a], undefined, [a, paying], [a, paying, reservation]],
		['https://bank/a', 'wait', 'wait', 'close page', 'complete'],
	],
	['a second page', [[a], [a, b], [a, b]], ['https://bank/a', 'https://bank/b', 'wait']],
	['the same page again', [[a], [a, paying, a]], ['https://bank/a', 'https://bank/a']],
	['a refusal by the bank', [[a], [a, refused]], ['https://bank/a', 'failed']],
	[
		'a check by the bank after a new price',
		[
			[dearer, a],
			[dearer, a],
		],
		['https://bank/a', 'wait'],
	],
	['an invalid page', [[bank('javascript:alert(1)')], [{ type: '3ds' }]], ['wait', 'wait']],
])('%s', (_, answers, steps) => {
	expect(follow(answers)).toEqual(steps);
});

test('polling ends after 15 minutes, but a result in the last reply still counts', () => {
	// The limit is 900,000 ms after the booking was sent. One millisecond earlier polling still
	// goes on; exactly at the limit it is overdue.
	const late = 1_000_000 + 15 * minute;
	expect(follow([[paying]], 1_000_000, late - 1)).toEqual(['close page']);
	expect(follow([[paying]], 1_000_000, late)).toEqual(['unknown']);
	expect(follow([undefined], 1_000_000, late)).toEqual(['unknown']);
	// A check by the bank is decisive but has no ending of its own, so the time limit applies to
	// it too.
	expect(follow([[a]], 1_000_000, late)).toEqual(['unknown']);
	expect(follow([[paying, reservation]], 1_000_000, late)).toEqual(['complete']);
});

/**
 * Sent and polled at time 0, so the booking is never overdue and an ending can only come from the
 * trace.
 */
const endingOf = (type: string, data?: BookingStatusTrace['data']) =>
	followBooking({ since: 0, traces: [] }, [{ type, data }], 0).ending;

// The backend's own message is shown if it is a string and comes with an `error`; otherwise the
// general text appears. `JSON.parse` gets a message of the wrong type past the type check.
test.each<[string, BookingStatusTrace['data'], string | undefined, RegExp]>([
	['processing_too_late', undefined, undefined, /too long to book your flights. Please try again/],
	['unexpected_currency', undefined, 'refreshPrice', /different currency/],
	['unexpected_cost', dearer.data, 'refreshPrice', /to €220\./],
	['unexpected_cost', { displayed_cost: 220 }, 'refreshPrice', /of these flights\./],
	['unexpected_cost', undefined, 'refreshPrice', /increased the price of these flights\./],
	['trip_not_found', undefined, 'leave', /currently unavailable/],
	['unexpected_error', { error: 'too_late', error_message: 'Gone' }, 'leave', /^Gone$/],
	['unexpected_error', { error_message: 'NullPointer' }, undefined, /unexpected error/],
	[
		'unexpected_error',
		JSON.parse('{"error":"x","error_message":{}}'),
		undefined,
		/unexpected error/,
	],
	['unexpected_error', { error: 'x', error_code: 'insurance_fail' }, 'renewQuote', /./],
	['unexpected_error', { error: 'payment', error_message: 'Declined' }, 'changeCard', /^Declined$/],
])('%s with %j: next step %s', (type, data, next, text) => {
	// `toMatchObject` fails if an expected key is missing, even if its expected value is
	// undefined, so `next` is filled in first.
	const ending = { next: undefined, ...endingOf(type, data) };
	expect(ending).toMatchObject({ type: 'failed', text: expect.stringMatching(text), next });
});

test('after a time-out of the backend there may be a booking, so none is suggested', () => {
	// The pattern ends with the request to check the email, so a sentence added after it, such as
	// a suggestion to try again, would fail the test.
	const text = expect.stringMatching(/too long.*check your email\.$/);
	expect(endingOf('processing_too_long')).toMatchObject({ type: 'unknown', text });
});

test('the code "warning" always makes a warning', () => {
	// With this `error` alone the ending would be "failed"; the code takes precedence over it. The
	// tags in the message must not reach the text.
	const data = {
		error: 'too_late',
		error_code: 'warning',
		error_message: 'A <b>short</b> stop',
	};
	expect(endingOf('unexpected_error', data)).toMatchObject({
		type: 'warning',
		text: 'A short stop',
	});
});
