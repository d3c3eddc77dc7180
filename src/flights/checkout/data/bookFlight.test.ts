/*
 * Runs `bookFlight` on a fake clock against scripted replies. `answers` holds the replies for each
 * operation and `sent` records every request; both are set anew before each test, with replies
 * that lead to a complete booking. A test changes the replies it is about, calls `book` to start a
 * booking and move the clock, and checks the ending and the requests.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { RequestType } from '@/core/backend/operations';
import { Router } from '@/core/backend/Router';
import { Config } from '@/core/config/Config';
import { fraudPrevention } from '@/platform/services/fraudPrevention';
import type { BookingEnding } from '../model/bookingEnding';
import type { NextStep } from '../model/bookingProgress';
import { sampleCheckout } from '../model/sampleCheckout.fixture';
import { bookFlight } from './bookFlight';

type Answer = object | Error;

/** Answers to each operation in order. The last one is repeated. */
let answers: Partial<Record<RequestType, Answer[]>>;
const sent: [RequestType, object | undefined][] = [];
const requestsOf = (type: RequestType) => sent.filter(([name]) => name === type);

beforeEach(() => {
	jest.useFakeTimers();
	sent.length = 0;
	answers = {
		FLIGHT_BOOK_INTENT: [{ id: 'pi_1', status: 'requires_capture' }],
		FLIGHT_BOOK_WITH_TARVOLIN: [{ job_id: 7, tiny: 'newer' }],
		FLIGHT_BOOK_WITH_TARVOLIN_POLLING: [{}, { trace: [{ type: 'reservation' }] }],
	};
	// Ignores the signal, so a cancelled booking stops here only through the checks in
	// `bookFlight` itself.
	jest.spyOn(Router, 'requestJSON').mockImplementation(async (type, data) => {
		sent.push([type, data]);
		// An operation without a script gets an empty reply. The list is shortened only while
		// later replies remain, which is why the last one repeats.
		const [answer = {}, ...later] = answers[type] ?? [];
		if (later.length > 0) answers[type] = later;
		if (answer instanceof Error) throw answer;
		return answer;
	});
	jest.spyOn(AnalyticsHelper, 'handleError').mockImplementation(() => {});
});
afterEach(() => {
	jest.useRealTimers();
	jest.restoreAllMocks();
});

const confirmPayment = jest.fn(async () => 'pi_1');

const onStep = jest.fn<void, [NextStep]>();

/**
 * Returns the ending reached within the given seconds. Undefined means either that the booking is
 * still running or that it was cancelled.
 */
async function book(seconds = 5, closing = new AbortController()) {
	const result: { ending?: BookingEnding } = {};
	bookFlight({
		tiny: 'token',
		order: sampleCheckout(),
		skipWarning: false,
		confirmPayment,
		onStep,
		signal: closing.signal,
	}).then((ending) => {
		result.ending = ending;
	});
	// The booking isn't awaited, because its pauses end only when this clock moves. Polls come a
	// second apart, so five seconds are enough for the three polls of the longest script.
	await jest.advanceTimersByTimeAsync(seconds * 1000);
	return result.ending;
}

test('a booking is polled with the token from its reply, also after a failed poll', async () => {
	// The script is now a failure, an empty reply and the reservation, which makes the three polls
	// expected below.
	answers.FLIGHT_BOOK_WITH_TARVOLIN_POLLING?.unshift(new Error('Timeout'));
	jest.spyOn(fraudPrevention, 'initialize').mockRejectedValue(new Error('Down'));
	expect(await book()).toEqual({ type: 'complete', reservation: {} });
	expect(requestsOf('FLIGHT_BOOK_WITH_TARVOLIN_POLLING')).toEqual(
		Array(3).fill(['FLIGHT_BOOK_WITH_TARVOLIN_POLLING', { tiny: 'newer', jobId: 7 }]),
	);
	const [[, request] = []] = requestsOf('FLIGHT_BOOK_WITH_TARVOLIN');
	expect(request).toMatchObject({ device_id: undefined, stripe_payment_intent: undefined });
	expect(confirmPayment).not.toHaveBeenCalled();
});

test('a booking isn’t sent if its payment isn’t confirmed', async () => {
	// Turns on every switch, among them the one that makes `bookFlight` call `confirmPayment`.
	jest.spyOn(Config, 'getBooleanValue').mockReturnValue(true);
	confirmPayment.mockRejectedValueOnce({ code: 'Failed', message: 'x', localizedMessage: 'Nope' });
	expect(await book()).toMatchObject({ type: 'failed', title: 'Error', text: 'Nope' });
	expect(requestsOf('FLIGHT_BOOK_WITH_TARVOLIN')).toEqual([]);
	// The rejection was for one call only, so this attempt is confirmed. `sent` still covers both
	// attempts, and the single booking in it belongs to the second.
	await book();
	expect(requestsOf('FLIGHT_BOOK_WITH_TARVOLIN')).toMatchObject([
		['FLIGHT_BOOK_WITH_TARVOLIN', { stripe_payment_intent: 'pi_1' }],
	]);
});

// None of these replies has a usable job id: 0 and an empty string count as none. What matters is
// whether the backend has said no. Silence or an empty reply leaves the outcome unknown, while a
// message, a code or `success: false` is an answer.
test.each<[string, Answer, object]>([
	['no answer', new Error('Timeout'), { type: 'unknown' }],
	['an empty answer', {}, { type: 'unknown' }],
	[
		'a refusal',
		{ success: true, job_id: 0, message: 'Closed' },
		{ type: 'failed', text: 'Closed' },
	],
	[
		'a refusal of the card, in the user’s language',
		{ success: false, message: 'card_declined', message_localized: 'Karte abgelehnt' },
		{ type: 'failed', text: 'Karte abgelehnt', next: 'changeCard' },
	],
	[
		'a refusal without a message',
		{ success: false },
		{ text: expect.stringMatching(/unexpected error/) },
	],
	['a question', { job_id: '', message: 'Sure?', code: 'warning' }, { type: 'warning' }],
])('the reply to a booking is %s', async (_, answer, ending) => {
	answers.FLIGHT_BOOK_WITH_TARVOLIN = [answer];
	expect(await book()).toMatchObject(ending);
	expect(requestsOf('FLIGHT_BOOK_WITH_TARVOLIN_POLLING')).toEqual([]);
});

test('a status message that is no text isn’t shown', async () => {
	const trace = [null, { message: { en: 'Paying' } }, { message: 'Paid' }];
	answers.FLIGHT_BOOK_WITH_TARVOLIN_POLLING = [{ trace }];
	await book();
	const { traces = [] } = onStep.mock.lastCall?.[0].progress ?? {};
	// The null entry is dropped and the object is replaced by undefined. The same reply came with
	// each poll, yet its entries appear only once.
	expect(traces.map(({ message }) => message)).toEqual([undefined, 'Paid']);
});

test('closing the checkout while the payment is prepared books nothing', async () => {
	const closing = new AbortController();
	// Aborted before the start, which has the same effect, since `bookFlight` first looks at the
	// signal after preparing the payment.
	closing.abort();
	expect(await book(5, closing)).toBeUndefined();
	expect(requestsOf('FLIGHT_BOOK_WITH_TARVOLIN')).toEqual([]);
});

test('polling ends even if the backend never reports an end', async () => {
	answers.FLIGHT_BOOK_WITH_TARVOLIN_POLLING = [{ trace: [{ message: 'Paying' }] }];
	// One second before 15 minutes the booking is still running. The fake clock also drives
	// `Date.now`, from which the elapsed time is taken.
	expect(await book(15 * 60 - 1)).toBeUndefined();
	await jest.advanceTimersByTimeAsync(2000);
	const asked = requestsOf('FLIGHT_BOOK_WITH_TARVOLIN_POLLING').length;
	await jest.advanceTimersByTimeAsync(60_000);
	// A whole minute without another request shows that the loop has ended.
	expect(requestsOf('FLIGHT_BOOK_WITH_TARVOLIN_POLLING')).toHaveLength(asked);
});
