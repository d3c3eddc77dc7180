/*
 * Takes `useGetFlexibleDateFlight` through its chain of requests with a mocked
 * `Router.requestJSON`. Each test lists the request types that get a reply, and the others fail,
 * which steers the hook into its fallbacks. Failures are observed through the mocked
 * `console.warn`, whose calls are cleared as they are read so that they don't count twice.
 */
import { focusManager } from '@tanstack/react-query';
import { WithCache } from '@test/renderScreen';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { RequestType } from '@/core/backend/operations';
import { Router } from '@/core/backend/Router';
import { DateAddingDays } from '@/core/dates/dayPredicates';
import { sampleReply } from '@/core/trip/sampleReply.fixture';
import { useGetFlexibleDateFlight } from './useGetFlexibleDateFlight';

const segments = ['AA1 JFK 2031-06-03T20:00:00-04:00 OSL 2031-06-04T09:00:00+02:00'];
const fares = sampleReply([{ segments, one_way_price: 20_550 }]);
const cheapest = {
	trips: [{ city: 'OSL', cost: 100, hidden_city: false }],
	cities: { OSL: { name: 'Oslo' } },
};

/** Requests that aren't listed fail. */
const answer = (replies: Partial<Record<RequestType, object>>) =>
	jest.spyOn(Router, 'requestJSON').mockImplementation(async (type) => {
		const reply = replies[type];
		if (!reply) throw new Error('Timeout');
		return reply;
	});

const find = (from: string, to: string) =>
	renderHook((route: { from: string }) => useGetFlexibleDateFlight(route.from, to), {
		initialProps: { from },
		wrapper: WithCache,
	});

function reports() {
	const contexts = jest.mocked(console.warn).mock.calls.map(([context]) => context);
	jest.mocked(console.warn).mockClear();
	return contexts;
}

/**
 * The dates expected when no fare is found: departure in 30 days and return four days later.
 */
const fallback = {
	departureDate: DateAddingDays(undefined, 30),
	returnDate: DateAddingDays(undefined, 34),
};

test('an article about anywhere loads a destination, then its fare, and both again for another origin', async () => {
	const requests = answer({ FLIGHT_SEARCH_WILDCARD: cheapest, WIDGET_SEARCH: fares });
	const { result, rerender } = find('NYC', 'ANY');
	// `toEqual` ignores keys that are undefined, so this also states that there is no destination
	// and no fare yet.
	expect(result.current).toEqual({ isLoading: true });
	await waitFor(() => expect(result.current.isLoading).toBe(false));
	expect(result.current.wildcardDst).toEqual({ airport: 'OSL', city: 'Oslo' });
	// The flight leaves at 20:00 in UTC-4, which is midnight UTC on 4 June, so the expected date
	// is the local day of departure. The price of 20,550 cents becomes 205 whole dollars.
	expect(result.current.fare).toMatchObject({ departureDate: '2031-06-03', bestPrice: 205 });
	// `FLIGHT_DEALS` has no reply, so its failure is reported although the wildcard search then
	// succeeds.
	expect(reports()).toEqual(['useGetFlexibleDateFlight flight deals']);

	requests.mockClear();
	rerender({ from: 'LAX' });
	expect(result.current).toEqual({ isLoading: true });
	await waitFor(() => expect(result.current.isLoading).toBe(false));
	expect(requests.mock.calls.map(([type, data]) => [type, data?.from])).toEqual([
		['FLIGHT_DEALS', 'LAX'],
		['FLIGHT_SEARCH_WILDCARD', 'LAX'],
		['WIDGET_SEARCH', 'LAX'],
	]);
	reports();
});

test.each([
	['OSL', {}],
	['OSL', { WIDGET_SEARCH: { success: false, message: 'Unknown place' } }],
	['ANY', {}],
])('an article about %s returns dates without a price for the replies %j', async (to, replies) => {
	answer(replies);
	const { result } = find('JFK', to);
	await waitFor(() => expect(result.current.isLoading).toBe(false));
	expect(result.current).toEqual({ fare: fallback, isLoading: false });
	// Returning to the app must not replace the offers by placeholders.
	act(() => {
		// A failed query would normally run again on focus, because it has no fresh data.
		focusManager.setFocused(false);
		focusManager.setFocused(true);
	});
	expect(result.current.isLoading).toBe(false);
	// For anywhere, both the flight deals and the destination query as a whole are reported, and
	// the fare query never starts. For OSL only the fare query fails.
	expect(reports()).toHaveLength(to === 'ANY' ? 2 : 1);
});
