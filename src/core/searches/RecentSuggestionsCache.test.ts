/*
 * Runs searches through the cache and its store under a fake clock. The clock matters twice:
 * `addingTime` orders the list, and today's date decides which searches are still offered. Writes
 * in `add` aren't awaited, so the tests rely on the store handling a later read after them.
 */
import { subscribe } from '@/core/bus/bus';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { EVENTS_RECENT_SEARCH } from '@/core/constants/topics';
import { Passengers } from '@/core/passengers/Passengers';
import { asyncStore } from '@/platform/storage/asyncStore';
import { wildcardFlightSuggestion } from '../places/FlightSuggestion';
import type { RecentFlightSearch, RecentHotelSearch } from './RecentSearch';
import { RecentSuggestionsCache } from './RecentSuggestionsCache';

const { FLIGHTS, HOTELS, CARS } = SuggestionsViewType;
const { add, update, getAll } = RecentSuggestionsCache;

const flight = (search: Partial<RecentFlightSearch> = {}): RecentFlightSearch => ({
	fromAirportCode: 'JFK',
	toAirportCode: 'LAX',
	fromAirportCity: 'New York',
	toAirportCity: 'Los Angeles',
	fromDate: '2026-03-10',
	passengers: new Passengers(),
	...search,
});
const hotel = (search: Partial<RecentHotelSearch> = {}): RecentHotelSearch => ({
	ID: '7',
	destination_city: 'Miami',
	checkin_date: '2026-03-10',
	checkout_date: '2026-03-12',
	rooms: 1,
	passengers: new Passengers(2),
	...search,
});

beforeEach(() => {
	// Searches of an earlier test would otherwise show up in the lists.
	localStorage.clear();
	// Late in the evening, when it is already the next day in UTC.
	jest.useFakeTimers({ now: new Date('2026-03-10T23:30:00') });
});

test('repeating a search moves it to the top and updates its passengers', async () => {
	add(flight());
	// Times are stored in milliseconds, and searches with equal times have no defined order.
	jest.advanceTimersByTime(1);
	add(flight({ toDate: '2026-03-12' }));
	jest.advanceTimersByTime(1);
	// Same key as the first search, so it replaces that record. The one with a return date has a
	// key of its own and stays.
	add(flight({ passengers: new Passengers(2) }));

	expect(await getAll([FLIGHTS])).toMatchObject([
		{ passengers: { adults: 2 }, key: '1__JFKLAX2026-03-10' },
		{ toDate: '2026-03-12', key: '1__JFKLAX2026-03-102026-03-12' },
	]);
});

test('a search is offered until the end of its first day', async () => {
	const car = { pickup_city: 'Boston', dropoff_city: 'Boston', dropoff_date: '20260315T10:00' };
	// Dropped although the return is still ahead: only the departure counts.
	add(flight({ fromDate: '2026-03-09', toDate: '2026-03-20' }));
	add(hotel());
	// Car dates are compact, so 20260309T10:00 has to become 2026-03-09 before it can be compared
	// with today.
	add({ ...car, pickup_date: '20260309T10:00' });
	add({ ...car, pickup_date: '20260310T10:00' });
	// An unreadable record is skipped and must not empty the whole list.
	await asyncStore.setItem('1__broken', '{');

	const searches = await getAll([FLIGHTS, HOTELS, CARS]);
	// Sorted because all were added in the same millisecond. In the hotel's key, the 1 after
	// 2026-03-12 is the number of rooms; a car's key joins its values in the order of the field
	// names.
	expect(searches.map(({ key }) => key).sort()).toEqual([
		'0__Miami2026-03-102026-03-121{"adults":2,"children":0,"infantsLap":0,"infantsSeat":0}',
		'2__Boston-20260315T10:00-Boston-20260310T10:00',
	]);
});

test('a hotel search that was stored without guests is repeated for two', async () => {
	// `JSON.stringify` leaves out undefined fields, so this record has no passengers at all.
	await asyncStore.setItem('0__Miami', JSON.stringify({ ...hotel(), passengers: undefined }));
	expect(await getAll([HOTELS])).toMatchObject([{ passengers: { adults: 2, children: 0 } }]);
});

test('a new search can be read as soon as it is announced', async () => {
	const read = jest.fn();
	// Reads inside the event's handler, when the write has been started but not awaited.
	const subscription = subscribe(EVENTS_RECENT_SEARCH, () => getAll([FLIGHTS]).then(read));
	add(flight());
	// The async variant also lets promises settle, which the read needs.
	await jest.advanceTimersByTimeAsync(1);
	expect(read).toHaveBeenCalledWith([expect.objectContaining({ toAirportCode: 'LAX' })]);

	// A flight to anywhere is recognised by code or slug. Neither it nor a search with an empty
	// place is stored, so one record remains at the end.
	const { code, _slug } = wildcardFlightSuggestion;
	add(flight({ toAirportCode: code }));
	add(flight({ toAirportCode: _slug }));
	add(flight({ fromAirportCode: '' }));
	add(hotel({ destination_city: '' }));
	subscription.cancel();
	expect(read).toHaveBeenCalledTimes(1);
	expect(await getAll([FLIGHTS, HOTELS])).toHaveLength(1);
});

test('new filters replace all old ones, and the search keeps its place', async () => {
	const key = add(flight({ filters: { stops: { none: true }, airlines: { BA: false } } })) ?? '';
	jest.advanceTimersByTime(1);
	add(hotel());

	// `update` merges only the top level, so the airlines vanish with the old filters. It keeps
	// `addingTime`, which leaves the later hotel search on top.
	await update(key, { filters: { stops: { none: true } } });
	expect(await getAll([FLIGHTS, HOTELS])).toMatchObject([{ ID: '7' }, { key }]);
	expect(await getAll([FLIGHTS])).toEqual([
		expect.objectContaining({ filters: { stops: { none: true } } }),
	]);

	// An undefined value overwrites the stored one and is then lost in the JSON, which removes the
	// field.
	await update(key, { filters: undefined });
	expect((await getAll([FLIGHTS]))[0]).not.toHaveProperty('filters');
	await expect(update('1__', {})).rejects.toThrow('Item not found for key: 1__');
});
