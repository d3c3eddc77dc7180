/*
 * Checks which hotel request follows from the latest flight search, by adding searches to the
 * suggestions cache under a fixed clock.
 */
import { Passengers } from '@/core/passengers/Passengers';
import { RecentSuggestionsCache } from '@/core/searches/RecentSuggestionsCache';
import { getHotelRequestParamsForMostRecentSearch } from './getHotelRequestParamsForMostRecentSearch';

const { add } = RecentSuggestionsCache;
const flight = {
	fromAirportCode: 'JFK',
	toAirportCode: 'LAX',
	fromAirportCity: 'New York',
	toAirportCity: '',
	fromDate: '2026-03-11',
	passengers: new Passengers(2, 1),
};

beforeEach(() => {
	localStorage.clear();
	// Noon on the day before the flight, so the trip is still ahead.
	jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00') });
});

test('requests hotels at the destination of the next trip, for at least one night', async () => {
	expect(await getHotelRequestParamsForMostRecentSearch()).toBeNull();
	add(flight);
	const oneNight = { airport: 'LAX', checkin: '2026-03-11', checkout: '2026-03-12', num_adults: 2 };
	expect(await getHotelRequestParamsForMostRecentSearch()).toMatchObject(oneNight);
	// Under the fake clock both searches would otherwise be added in the same millisecond.
	jest.advanceTimersByTime(1);
	// A return on the day of departure would mean a stay of zero nights.
	add({ ...flight, toDate: flight.fromDate });
	expect(await getHotelRequestParamsForMostRecentSearch()).toMatchObject(oneNight);
});
