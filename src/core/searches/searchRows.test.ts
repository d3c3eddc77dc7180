/*
 * Stores searches of each kind in the cache and compares the texts of the rows made from them. A
 * second pass with the settings switched off shows which car searches are left out.
 */
import { Config } from '@/core/config/Config';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { Passengers } from '@/core/passengers/Passengers';
import type { RecentFlightSearch } from './RecentSearch';
import { RecentSuggestionsCache } from './RecentSuggestionsCache';
import { getRecentSuggestions } from './searchRows';

const { FLIGHTS, HOTELS, CARS } = SuggestionsViewType;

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

test('each kind of search has its own texts', async () => {
	// The second flight has a region only at its destination, so its start falls back to the code
	// JFK and the pair of codes is left out. The hotel's city is UTF-8 that was read as
	// Windows-1252, which the row has to repair.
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
		RecentSuggestionsCache.add(search);
		// Gives each search its own moment; the rows are expected newest first.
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

	// The partner's site can't open a search that was made for the app's own results.
	jest.spyOn(Config, 'getBooleanValue').mockReturnValue(false);
	// The three newest flights and cars are two cars and one flight. The cars are dropped after
	// the count was applied, so the older flight doesn't fill the gap and one row remains.
	expect(await getRecentSuggestions([FLIGHTS, CARS], 3)).toHaveLength(1);
	jest.mocked(Config.getBooleanValue).mockRestore();
});
