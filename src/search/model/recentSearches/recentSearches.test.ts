/*
 * Checks what becomes of remembered searches: the rows that describe them, the hotel request made
 * from the newest one, and the sections below the form. Searches go into RecentSuggestionsCache
 * through add and are read back newest first, so the tests move the fake clock between additions.
 * Storage is cleared before each test, and the clock stands a day before the earliest trip.
 */
import { Config } from '@/core/config/Config';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import type { AirportInfo } from '@/core/location/LocationValue';
import { Passengers } from '@/core/passengers/Passengers';
import type { RecentFlightSearch } from '@/core/searches/RecentSearch';
import { RecentSuggestionsCache } from '@/core/searches/RecentSuggestionsCache';
import { getRecentSuggestions } from '@/core/searches/searchRows';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { getHotelRequestParamsForMostRecentSearch } from './getHotelRequestParamsForMostRecentSearch';
import { searchSections } from './searchSections';

const { FLIGHTS, HOTELS, CARS } = SuggestionsViewType;
/**
 * Called without its object from here on, so add can't rely on this.
 */
const { add } = RecentSuggestionsCache;

/**
 * The empty destination city makes the row fall back on the code, "New York to LAX". Two adults
 * and one child show as 3.
 */
const flight: RecentFlightSearch = {
	fromAirportCode: 'JFK',
	toAirportCode: 'LAX',
	fromAirportCity: 'New York',
	toAirportCity: '',
	fromDate: '2026-03-11',
	passengers: new Passengers(2, 1),
};
const car = {
	initialPickupCityName: 'Boston, MA',
	initialPickupCitySlug: 'bos',
	initialPickupDate: '2026-03-12',
	initialPickupTime: '10:00',
	initialDropoffCityName: 'Boston, MA',
	initialDropoffCitySlug: 'bos',
	initialDropoffDate: '2026-03-14',
	initialDropoffTime: '18:30',
};

beforeEach(() => {
	localStorage.clear();
	jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00') });
});

test('each kind of search is told in its own words', async () => {
	// Covers a one-way flight, a flight to a region, a car returned to the same city and one
	// returned elsewhere, and a hotel whose garbled city name must come out as "Cancón".
	const searches = [
		flight,
		{ ...flight, toAirportCode: 'germany', toRegionName: 'Germany', toDate: '2026-03-15' },
		car,
		{ ...car, initialDropoffCityName: 'Albany, NY' },
		{
			ID: '7',
			destination_city: 'CancÃ³n',
			checkin_date: '2026-03-12',
			checkout_date: '2026-03-13',
			rooms: 2,
			passengers: new Passengers(3),
		},
	];
	for (const search of searches) {
		add(search);
		// One millisecond apart gives each search its own time, which makes the order certain.
		jest.advanceTimersByTime(1);
	}
	const rows = await getRecentSuggestions([FLIGHTS, HOTELS, CARS], 5);
	expect(
		rows.map(({ title, titleRight, desc, rooms, guests }) =>
			[title, titleRight, desc, rooms, guests].filter(Boolean).join(' | '),
		),
	).toEqual([
		'Cancón | Mar 12 - Mar 13 | 2 | 3',
		'Boston - Albany | Mar 12 - Mar 14, 10:00am - 6:30pm',
		'Boston, MA | Mar 12 - Mar 14, 10:00am - 6:30pm',
		'JFK to Germany | Mar 11 - Mar 15 | 3',
		'New York to LAX | JFK - LAX | Mar 11 | 3',
	]);

	// The partner's site can't take up a search in the app's own results.
	jest.spyOn(Config, 'getBooleanValue').mockReturnValue(false);
	// The limit applies before rows are dropped: the newest three are two cars and one flight, and
	// only the flight remains.
	expect(await getRecentSuggestions([FLIGHTS, CARS], 3)).toHaveLength(1);
	// Restored so that the tests after this one see the real settings.
	jest.mocked(Config.getBooleanValue).mockRestore();
});

test('hotels are asked for where the next trip goes, for one night at least', async () => {
	expect(await getHotelRequestParamsForMostRecentSearch()).toBeNull();
	add(flight);
	// A one-way flight has no end, so the stay is the default single night, March 11 to 12.
	const oneNight = { airport: 'LAX', checkin: '2026-03-11', checkout: '2026-03-12', num_adults: 2 };
	expect(await getHotelRequestParamsForMostRecentSearch()).toMatchObject(oneNight);
	jest.advanceTimersByTime(1);
	// A return on the day of departure isn't later than check-in, so it also becomes one night.
	add({ ...flight, toDate: flight.fromDate });
	expect(await getHotelRequestParamsForMostRecentSearch()).toMatchObject(oneNight);
});

test("below the form stand tonight's hotel or the favorites, then the recent searches", async () => {
	add(flight);
	const favorites = [1, 2, 3].map(
		(id): FlightSearchAlert => ({
			id,
			src: 'JFK',
			dst: 'CDG',
			src_city: null,
			dst_city: 'Paris',
			depart_date: '2026-03-12',
			return_date: null,
			enabled: true,
			filters: null,
			price: 0,
			price_diff: 0,
		}),
	);
	// Three favorites with a count of 1 show that the section is cut to that number.
	const facts = {
		recents: await getRecentSuggestions([FLIGHTS], 5),
		favorites,
		favoritesCount: 1,
		airport: { src: 'JFK', city: 'New York', objectID: 7 } as AirportInfo,
	};
	const sections = (viewType: SuggestionsViewType, more = {}) =>
		searchSections({ ...facts, viewType, ...more }).map(({ title, data }) => [title, data.length]);
	expect(sections(FLIGHTS)).toEqual([
		['Favorites', 1],
		['Recent searches', 1],
	]);
	// The nearby airport's city is enough for a suggested hotel search, even with no recent ones.
	expect(sections(HOTELS, { recents: [] })).toEqual([['Suggested search', 1]]);
	expect(sections(HOTELS, { airport: undefined })).toEqual([['Recent searches', 1]]);
	expect(sections(CARS)).toEqual([['Recent searches', 1]]);
	// With the setting off, the car form shows no section, although recents holds a row.
	jest.spyOn(Config, 'getBooleanValue').mockReturnValue(false);
	expect(sections(CARS)).toEqual([]);
	jest.mocked(Config.getBooleanValue).mockRestore();
});
