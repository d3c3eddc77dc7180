/*
 * Runs booking, cancelling and review loading against a mocked Router and looks at what they leave
 * in the shared query cache. The helpers queue one reply per request, so replies are used up in
 * the order in which requests go out. The cancellation tests start with a car that was booked just
 * before, so its review is already cached.
 */
import { cache } from '@test/renderScreen';
import { Router } from '@/core/backend/Router';
import { setErrorReporter } from '@/core/errors';
import { bookPostInfoOf, startCarBook } from '../../model/booking/CarBookState';
import { sampleReview } from '../../model/booking/sampleContract.fixture';
import { bookCar, cancelCar, carReviewQuery } from './requests';

const answer = jest.spyOn(Router, 'requestJSON');
const booked = { email: 'ada@example.com', reference: 12 };
/**
 * The reference is text here and the number 12 in `booked`. Both give the same key, because
 * carReviewQuery turns the reference into text.
 */
const { queryKey } = carReviewQuery({ ...booked, reference: '12' });

beforeEach(() => {
	setErrorReporter(() => {});
	// A reset also drops queued replies that a test didn't use, so none reaches the next test.
	answer.mockReset();
});

const book = (reply: object) => {
	answer.mockResolvedValueOnce(reply);
	return bookCar(cache, bookPostInfoOf(startCarBook({ email: booked.email })));
};

test.each([
	['Sold out', { success: false, message: 'gone', message_localized: 'Sold out' }],
	['card was declined', { booking: { success: false, reason: 'card_was_declined' } }],
])('a refused booking says "%s"', async (text, reply) => {
	await expect(book(reply)).rejects.toThrow(new Error(text));
});

test('a booked car is cached at once under its number if the reply is complete', async () => {
	// This review lacks required parts such as the car, so it is read as undefined and nothing is
	// cached. The booking itself still succeeds.
	expect(await book({ booking: booked, review: { status: 'CONFIRMED' } })).toEqual(booked);
	expect(cache.getQueryData(queryKey)).toBeUndefined();
	// Without an email in the reply, the key is built from the email of the request.
	await book({ booking: { reference: 12 }, review: sampleReview() });
	expect(cache.getQueryData(queryKey)?.status).toBe('CONFIRMED');
	const other = carReviewQuery({ ...booked, reference: 13 });
	expect(cache.getQueryData(other.queryKey)).toBeUndefined();
});

describe('a cancellation', () => {
	const price = (...titles: string[]) => ({
		total: '9',
		free_cancellation: 1,
		fees_breakdown: titles.map((title) => ({ title, total: '1' })),
	});
	const cancel = (reply: object) => {
		answer.mockResolvedValueOnce(reply);
		return cancelCar(cache, booked);
	};
	beforeEach(() =>
		book({ booking: booked, review: sampleReview({ price: price('Tax', 'Airport') }) }),
	);

	test('updates what its reply contains and keeps the rest', async () => {
		// The null car leaves the held one in place, while the list of fees is replaced as a
		// whole: two fees become one.
		const review = { status: 'CANCELLED', car: null, price: price('Cancellation') };
		await cancel({ cancel: { success: true }, review });
		expect(cache.getQueryData(queryKey)).toMatchObject({
			status: 'CANCELLED',
			car: { description: 'Yaris' },
			price: {
				total: 9,
				free_cancellation: true,
				fees_breakdown: [{ title: 'Cancellation', total: 1 }],
			},
		});
	});

	test('works without a review, and an older reply doesn’t undo it', async () => {
		let arrive = (_: object) => {};
		answer.mockReturnValueOnce(
			new Promise((resolve) => {
				arrive = resolve;
			}),
		);
		// The refresh takes the reply that is still open, and the cancellation the one queued
		// after it. Cancelling the query may reject this promise, hence the catch.
		const refresh = cache.fetchQuery(carReviewQuery(booked)).catch(() => {});
		await cancel({ cancel: { success: true } });
		arrive({ review: sampleReview() });
		await refresh;
		expect(cache.getQueryData(queryKey)?.status).toBe('CANCELLED');
	});

	const tooLate = { success: false, reason: 'too_late' };
	test.each([
		['too late', { cancel: tooLate }],
		['too late', { success: false, cancel: tooLate }],
		['Call us.', { success: false, message: 'Call us.', cancel: null }],
		['Call us.', { success: false, message: 'Call us.', cancel: { success: true } }],
	])('that is refused changes nothing and says "%s"', async (text, refusal) => {
		// Each refusal also carries a review with another status, which must not reach the cache.
		await expect(cancel({ ...refusal, review: { status: 'X' } })).rejects.toThrow(text);
		expect(cache.getQueryData(queryKey)?.status).toBe('CONFIRMED');
	});
});
