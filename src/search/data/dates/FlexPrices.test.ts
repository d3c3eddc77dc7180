/*
 * Tests `FlexPrices` with fake timers and the real selection store, while each backend call
 * becomes a promise that the test settles by hand. `open` makes a selection and starts the first
 * load; later changes of the selection or calls of `showDays` may start others. The tests then
 * compare the dates asked for, the cancellations and the state of the price store.
 */
import { onlineManager } from '@tanstack/react-query';
import { Router } from '@/core/backend/Router';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { DateAddingDays } from '@/core/dates/dayPredicates';
import type { FlexReply } from '../../model/dates/flexPrices';
import { FlexPrices } from './FlexPrices';
import { useDatePickerSelectionStore } from './useDatePickerSelectionStore';

const { ONE_WAY, ROUND_TRIP } = DatePickerSelectionType;

interface Request {
	/** "2025-03-20", or "2025-03-20/2025-03-27". */
	dates: string;
	/**
	 * Like `fail`, settles the request and lets 500 ms pass, so any follow-up request has been
	 * made by the time it returns.
	 */
	answer: (reply: FlexReply) => Promise<void>;
	fail: (message: string) => Promise<void>;
	isCancelled: () => boolean;
}

/** Requests that wait for the test to answer them. */
let requests: Request[];
const asked = () => requests.map(({ dates }) => dates);
const last = () => {
	const request = requests.at(-1);
	if (!request) throw new Error('Nothing was asked');
	return request;
};

/** A price for each day around one, the return moving along. */
const around = (day: string, dollars: number, stay?: number): FlexReply => ({
	depart: Array.from({ length: 91 }, (_, index) => {
		// Index 45 is the day itself: around 2025-06-20 the reply runs from 2025-05-06 to
		// 2025-08-04.
		const date = DateAddingDays(day, index - 45);
		// Replies carry prices times 100; the store is expected to hold dollars again.
		return [stay ? [date, DateAddingDays(date, stay)] : [date], [dollars * 100]];
	}),
});

/**
 * Longer than the pause of 200 ms in `FlexPrices`; the async timer call also lets pending promises
 * run.
 */
const wait = (ms = 500) => jest.advanceTimersByTimeAsync(ms);
const { initialize, setDates, setType, reset } = useDatePickerSelectionStore.getState();

let prices: FlexPrices;
let destinations = 0;
const state = () => prices.store.getState();

/** To a place of its own, since replies are remembered. */
async function open(type: DatePickerSelectionType, fromDate: string, toDate?: string) {
	initialize(fromDate, toDate, type);
	prices = new FlexPrices();
	prices.open({ from: 'JFK', to: `place-${++destinations}` });
	await wait();
}

beforeEach(() => {
	jest.useFakeTimers({ now: new Date('2025-03-10T12:00:00') });
	requests = [];
	jest.spyOn(Router, 'requestJSON').mockImplementation(
		(_, query, signal) =>
			new Promise((resolve, reject) => {
				// `FlexPrices` ignores an error with exactly this message, so a cancelled request
				// doesn't count as a failure.
				signal?.addEventListener('abort', () => reject(new Error('Aborted')));
				requests.push({
					dates: [query?.depart, query?.return].filter(Boolean).join('/'),
					answer: async (reply) => {
						resolve({ success: true, ...reply });
						await wait();
					},
					fail: async (message) => {
						reject(new Error(message));
						await wait();
					},
					isCancelled: () => signal?.aborted === true,
				});
			}),
	);
});

// Close before the reset: an open picker would follow the change of the shared selection store and
// might start loading.
afterEach(() => {
	prices.close();
	reset();
});

test('requests prices for another trip length, but not for dates that are loaded', async () => {
	await open(ROUND_TRIP, '2025-03-20', '2025-03-27');
	await last().answer(around('2025-03-20', 300, 7));
	// Still seven days long and only 12 days after the loaded date, so the first reply has its
	// price.
	setDates('2025-04-01', '2025-04-08');
	await wait();
	expect(asked()).toEqual(['2025-03-20/2025-03-27']);

	setDates('2025-04-01');
	expect(state()).toMatchObject({ points: [], prices: {}, isLoading: true });
	await wait();
	setDates('2025-04-01', '2025-04-03');
	await wait();
	expect(asked().slice(1)).toEqual(['2025-04-01/2025-04-01', '2025-04-01/2025-04-03']);
	expect(requests[1]?.isCancelled()).toBe(true);
});

test('cached prices cancel a request for trips of another kind', async () => {
	await open(ONE_WAY, '2025-03-20');
	await last().answer(around('2025-03-20', 100));
	setType(ROUND_TRIP);
	await wait();
	const late = last();
	// The one-way reply is cached, so no new request replaces the pending one; reading the cache
	// has to cancel it.
	setType(ONE_WAY);
	await wait();
	expect(late.isCancelled()).toBe(true);
	await late.answer({ return: around('2025-03-20', 300, 7).depart });
	expect(asked()).toEqual(['2025-03-20', '2025-03-20/2025-03-20']);
	expect(new Set(state().points.map(({ price }) => price))).toEqual(new Set([100]));
});

test('waits for the first reply, then requests missing days in the direction of scrolling', async () => {
	await open(ONE_WAY, '2025-06-20');
	// The first load is still running, and until it ends missing days are not requested.
	prices.showDays(['2025-06-01', '2025-08-30']);
	await wait();
	expect(asked()).toEqual(['2025-06-20']);

	await last().answer(around('2025-06-20', 100));
	// The first reply ends on 2025-08-04, so 2025-08-30 is missing; 30 days further on is
	// 2025-09-29.
	expect(asked().slice(1)).toEqual(['2025-09-29']);
	await last().answer(around('2025-09-29', 200));
	expect(state().prices['2025-08-30']?.price).toBe(200);
	expect(state().prices['2025-06-20']?.price).toBe(100);

	prices.showDays(['2025-05-01']);
	await wait();
	prices.showDays(['2025-05-01']);
	await wait();
	// 2025-05-01 lies before the last day requested, so the load looks 30 days back instead. The
	// second call finds the same day missing and asks nothing.
	expect(asked().slice(2)).toEqual(['2025-04-01']);
});

test('after scrolling far back, requests continue until all visible days have prices', async () => {
	await open(ONE_WAY, '2025-09-20');
	await last().answer(around('2025-09-20', 100));
	prices.showDays(['2025-12-01']);
	await wait();
	await last().answer(around('2025-12-31', 100));
	const days = Array.from({ length: 42 }, (_, index) => DateAddingDays('2025-06-01', index));
	prices.showDays(days);
	await wait();
	// 2025-06-01 was missing, and this reply reaches 2025-06-16. The next gap, 2025-06-17, lies
	// later than the last one, so the search turns forwards to 2025-07-17.
	await last().answer(around('2025-05-02', 200));
	// A tap or a small scroll meanwhile doesn't start anew.
	prices.showDays(days);
	await wait();
	// Drops every fifth day, such as 2025-06-17. Those days count as answered although they have
	// no price, and are not requested again.
	await last().answer({ depart: around('2025-07-17', 300).depart?.filter((_, day) => day % 5) });
	expect(asked().slice(2)).toEqual(['2025-05-02', '2025-07-17']);
	expect(days.filter((day) => !state().prices[day]).length).toBeLessThan(9);

	prices.showDays(['2026-02-20', '2026-02-21']);
	await wait();
	// An empty reply leaves the prices unchanged, which ends the chain at this fifth request.
	await last().answer({ depart: [] });
	expect(asked()).toHaveLength(5);
});

test('repeats a failed request when the connection returns', async () => {
	await open(ONE_WAY, '2025-03-20');
	onlineManager.setOnline(false);
	await last().fail('Network request failed');
	jest.mocked(console.warn).mockClear();
	// No prices are loaded yet, so the returning connection starts anew instead of filling gaps.
	onlineManager.setOnline(true);
	await wait();
	await last().answer(around('2025-03-20', 100));
	expect(state()).toMatchObject({ hasFailed: false, prices: { '2025-03-20': { price: 100 } } });
});

test('a failure shows until prices arrive again', async () => {
	await open(ONE_WAY, '2025-03-20');
	await last().fail('Timeout');
	expect(jest.mocked(console.warn).mock.calls).toEqual([['RequestType.FLIGHT_FLEX: Timeout']]);
	jest.mocked(console.warn).mockClear();
	expect(state()).toMatchObject({ hasFailed: true, isLoading: false });

	// A new load empties the prices but leaves `hasFailed` set until a reply succeeds.
	setDates('2025-03-21');
	await wait();
	expect(state().hasFailed).toBe(true);
	await last().answer(around('2025-03-21', 100));
	expect(state()).toMatchObject({ hasFailed: false, isLoading: false });
});

test('closing the picker cancels its request and ignores the reply', async () => {
	await open(ONE_WAY, '2025-03-20');
	// Leaves a timer waiting, which closing must clear as well, or it would fire later.
	prices.showDays(['2025-03-21']);
	const before = state();
	prices.close();
	expect(last().isCancelled()).toBe(true);
	await last().answer(around('2025-03-20', 100));
	// Compares identity: even an equal state set after closing would fail.
	expect(state()).toBe(before);
	expect(requests).toHaveLength(1);
});
