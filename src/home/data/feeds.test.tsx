/*
 * Runs the data hooks of the home screen against a mocked `Router.requestJSON`, while the query
 * cache and the stored searches and alerts do their real work. Each test sets a reply or a stored
 * value, renders a hook and waits for its result to settle. The replies are reset before each
 * test, so a test has to set its own before a request can succeed.
 */
import { cache, WithScreen, WithCache as wrapper } from '@test/renderScreen';
import { act, renderHook, waitFor } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { DateAddingDays } from '@/core/dates/dayPredicates';
import { RecentSuggestionsCache } from '@/core/searches/RecentSuggestionsCache';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { useHotelDeals, useHotelsFor } from './useHotelDeals';
import { useTopSavingsWinners } from './useTopSavingsWinners';
import { useTrackedSearches } from './useTrackedSearches';

const requestJSON = jest.spyOn(Router, 'requestJSON');

beforeEach(() => requestJSON.mockReset());

test('a place without winners shares the cached winners from anywhere', async () => {
	const end = (name: string) => ({
		[name]: 'JFK',
		[`${name}_city`]: 'New York',
		[`${name}_lat`]: 1,
		[`${name}_lng`]: 2,
	});
	const ends = { ...end('src'), ...end('dst_actual'), ...end('dst') };
	const winner = { ...ends, date: '2030-05-01', cost: 1, savings: 1 };
	// Only a request with an origin gets an empty list, so the one for ANC falls back to a second
	// request without `from`.
	requestJSON.mockImplementation(async (_, data) => ({ data: data?.from ? [] : [winner] }));

	const fromAnchorage = renderHook(() => useTopSavingsWinners('ANC'), { wrapper });
	await waitFor(() => expect(fromAnchorage.result.current.data?.winners).toHaveLength(1));
	expect(fromAnchorage.result.current.data?.originIata).toBeUndefined();

	// The fallback has already filled the entry without an origin, so this hook has data at its
	// first render, with no waiting. The two requests are the one for ANC and the one for
	// anywhere.
	const fromAnywhere = renderHook(() => useTopSavingsWinners(), { wrapper });
	const { data } = fromAnywhere.result.current;
	expect(data?.winners).toHaveLength(1);
	expect(requestJSON).toHaveBeenCalledTimes(2);

	// A new list would take the user back to the latest day.
	await act(() => fromAnywhere.result.current.refetch());
	// `toBe` compares identity: the query keeps its old object when a reload brings deeply equal
	// data.
	expect(fromAnywhere.result.current.data).toBe(data);
});

test('placeholders for loading hotels appear only after a search with results', async () => {
	const hotel = { id: 1, name: 'Inn', location: { lat: 1, lng: 2 } };
	const tripTo = (term: string) => ({
		term,
		airport: term,
		checkin: '2030-05-01',
		checkout: '2030-05-02',
	});
	const { result, rerender } = renderHook(({ to }) => useHotelsFor(tripTo(to), { limit: 2 }), {
		initialProps: { to: 'BOS' },
		wrapper,
	});
	const goTo = (to: string, hotels: object[]) => {
		const reply: object = { hotels };
		requestJSON.mockResolvedValue(reply);
		rerender({ to });
	};
	// Undefined means that the section is hidden, 'coming' that placeholders are shown, and a
	// number is the count of loaded hotels.
	const shown = () => result.current && (result.current.hotels?.length ?? 'coming');

	expect(shown()).toBeUndefined();
	// No search has succeeded yet, so nothing is shown while this one loads. Of its three hotels,
	// `limit` keeps two.
	goTo('LAX', [hotel, { ...hotel, id: 2 }, { ...hotel, id: 3 }]);
	expect(shown()).toBeUndefined();
	await waitFor(() => expect(shown()).toBe(2));
	// The hotels for LAX allow placeholders now. The empty reply then turns the query into an
	// error, which hides the section.
	goTo('ATL', []);
	expect(shown()).toBe('coming');
	await waitFor(() => expect(shown()).toBeUndefined());
	// After the failure for ATL the placeholders are off again, so the section stays hidden until
	// the hotel for MIA arrives.
	goTo('MIA', [hotel]);
	expect(shown()).toBeUndefined();
	await waitFor(() => expect(shown()).toBe(1));
});

test('the trip is read again when the session changes while the dashboard is in front', async () => {
	const goTo = (toAirportCode: string) =>
		RecentSuggestionsCache.add({
			fromAirportCode: 'JFK',
			fromAirportCity: 'New York',
			toAirportCode,
			toAirportCity: '',
			fromDate: DateAddingDays(undefined, 7),
		});
	const reply: object = { hotels: [{ id: 1, name: 'Inn', location: { lat: 1, lng: 2 } }] };
	requestJSON.mockResolvedValue(reply);
	goTo('LAX');
	const { result } = renderHook(() => useHotelDeals({ limit: 5 }), { wrapper: WithScreen });
	await waitFor(() => expect(result.current?.trip.airport).toBe('LAX'));
	goTo('BOS');
	// A reset also refetches the queries in use, so the trip is read again without leaving the
	// dashboard.
	act(() => {
		cache.resetQueries();
	});
	await waitFor(() => expect(result.current?.trip.airport).toBe('BOS'));
});

test('tracked searches stay when they cannot be loaded', async () => {
	const alert = {
		id: 1,
		src: 'JFK',
		src_city: 'New York',
		dst: 'LAX',
		dst_city: 'Los Angeles',
		depart_date: '2030-05-01',
		return_date: null,
		enabled: true,
		filters: null,
		price: 9900,
		price_diff: 0,
	};
	LocalDataStorage.setFavorites([alert]);
	requestJSON.mockRejectedValue(new Error('Timeout'));
	const { result } = renderHook(() => useTrackedSearches({}), { wrapper });
	// The stored alert is already shown as a placeholder while loading, so the check below proves
	// something only once the query has failed.
	await waitFor(() => expect(cache.getQueryState(['trackedSearches'])?.status).toBe('error'));
	expect(result.current).toEqual([alert]);
	jest.mocked(console.warn).mockClear();
});
