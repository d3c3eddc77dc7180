/*
 * Tests the price history hook through its shown prices and the number of backend requests. Each
 * call of `pricesOf` mounts the hook, waits briefly and unmounts it, like one opening of an
 * itinerary. Fake timers let the half hour of storage pass, and clearing the query cache stands
 * for a restart, which leaves only the stored prices.
 */
import { cache, WithCache } from '@test/renderScreen';
import { act, renderHook } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { FareClass } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { usePriceHistory } from './usePriceHistory';

const request = jest.spyOn(Router, 'requestJSON');
const minutes = (count: number) => act(() => jest.advanceTimersByTimeAsync(count * 60_000));
/** One price a day, up to yesterday. */
const answerWith = (...dollars: number[]) =>
	request.mockReset().mockImplementation(async () => ({
		history: dollars.map((price, index) => ({
			time: Date.now() / 1000 - (dollars.length - index) * 86_400,
			price: price * 100,
		})),
	}));

/** Opens the itinerary once and returns the shown prices. */
async function pricesOf(
	flights: string,
	today: number,
	passengers = new Passengers(),
	fareClass: FareClass = FareClass.ECONOMY,
) {
	const query = { from: 'JFK', to: 'LAX', depart: '2030-01-10', flights };
	const search = { passengers, fareClass };
	const { result, unmount } = renderHook(() => usePriceHistory(query, search, today), {
		wrapper: WithCache,
	});
	// 0.01 minutes are 600 ms of fake time, enough for the mocked answer to arrive before the
	// unmount.
	await minutes(0.01);
	unmount();
	return result.current?.map(({ price }) => price);
}

/** Keeps only what is stored on the device. */
const restart = () => cache.clear();

beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2030, 0, 1, 12) }));

test('past prices are requested once in half an hour and end with the current price', async () => {
	// 95 is the price of two days ago and 105 that of yesterday, sent as 9500 and 10500 cents.
	answerWith(95, 105);
	expect(await pricesOf('AA1', 100)).toEqual([95, 105, 100]);
	await minutes(29);
	restart();
	// The past prices come from storage, while the last one is whatever the caller passes as
	// today's.
	expect(await pricesOf('AA1', 600)).toEqual([95, 105, 600]);
	expect(request).toHaveBeenCalledTimes(1);
	// The two openings, 29 minutes and this one add up to just over 30, so the stored prices have
	// expired.
	await minutes(1);
	restart();
	await pricesOf('AA1', 100);
	expect(request).toHaveBeenCalledTimes(2);
});

test.each([
	['a single day', () => answerWith(95), new Passengers(), 1],
	[
		'a failure',
		() => request.mockReset().mockRejectedValue(new Error('Timeout')),
		new Passengers(),
		1,
	],
	['two travellers', () => answerWith(95, 105), new Passengers(1, 1), 0],
])('there is no chart for %s', async (name, answer, passengers, requests) => {
	answer();
	// The case's name serves as the flights, which gives each case a query of its own.
	expect(await pricesOf(name, 100, passengers)).toBeUndefined();
	expect(request).toHaveBeenCalledTimes(requests);
});

test('the price history for one traveller in economy isn’t shown for two, or in business', async () => {
	answerWith(95, 105);
	expect(await pricesOf('AA2', 100)).toHaveLength(3);
	// The query is the same as above and its prices are still in the cache, so disabling the
	// request wouldn't be enough: the hook must also hold back the data.
	expect(await pricesOf('AA2', 200, new Passengers(2))).toBeUndefined();
	expect(await pricesOf('AA2', 300, new Passengers(), FareClass.BUSINESS)).toBeUndefined();
});

test('observations without a time or a price are left out', async () => {
	const time = Date.now() / 1000 - 2 * 86_400;
	const history = [null, { time, price: 9500 }, { time: null, price: 100 }, { time }];
	request.mockReset().mockImplementation(async () => ({ history }));
	// Only the observation of two days ago is usable. Its 95 also fills in for yesterday, and
	// today's 100 follows.
	expect(await pricesOf('AA4', 100)).toEqual([95, 95, 100]);
});

test('a history that is too short is requested again at the next opening', async () => {
	answerWith(95);
	// One past price is too few, so it isn't stored and the next opening asks the backend again.
	expect(await pricesOf('AA3', 100)).toBeUndefined();
	answerWith(95, 105);
	expect(await pricesOf('AA3', 100)).toEqual([95, 105, 100]);
});
