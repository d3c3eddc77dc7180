/*
 * Checks through `User` how replies about price alerts are read, ordered, stored and matched to a
 * search. A spy replaces `Router.requestJSON`, so a test sets its reply with `answer` before it
 * makes the call. The alerts then pass through `LocalDataStorage`, which is emptied before each
 * test because it outlives them. The last group needs no reply: it puts alerts into storage
 * directly and searches there.
 */
import { Router } from '@/core/backend/Router';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from './User';

const requestJSON = jest.spyOn(Router, 'requestJSON');
const answer = (reply: object) => requestJSON.mockResolvedValue(reply);

/**
 * Leaves out `passengers`, so a test has to pass them in `fields` when they matter.
 */
const alert = (id: number, fields: object = {}) => ({
	id,
	src: 'JFK',
	dst: 'LAX',
	depart_date: '2025-05-01',
	return_date: null,
	enabled: true,
	filters: null,
	price: 100_00,
	price_diff: 0,
	src_city: null,
	dst_city: null,
	...fields,
});

beforeEach(() => LocalDataStorage.clearAllData());

test('are sorted by date and have their filters and cities', async () => {
	answer({
		success: true,
		alerts: [
			alert(3, { filters: '[]' }),
			alert(2, { filters: '{"price":300}', enabled: false }),
			alert(9, { depart_date: '2025-04-30', filters: '{' }),
		],
		airports: { JFK: 'New York' },
	});

	const all = await User.fetchFlightSearchAlerts({ includeDisabled: true });

	// Alert 9 has the earliest date; 2 and 3 share theirs, so the id decides. The broken JSON of 9
	// gives null filters instead of failing the whole list.
	expect(all.map(({ id, filters }) => [id, filters])).toEqual([
		[9, null],
		[2, { price: 300 }],
		[3, null],
	]);
	expect(all[0]).toMatchObject({ src_city: 'New York', dst_city: null });
	expect(LocalDataStorage.getFavorites(true)).toEqual(all);
	// Alert 2 is stored but disabled, so the default call returns two of the three.
	expect(await User.fetchFlightSearchAlerts()).toHaveLength(2);
});

// A price of 0 counts as no price, and its difference then becomes 0 too, whatever was sent:
// -32000 is dropped.
test.each([
	[{ enabled: '0' }, { enabled: false }],
	[{ enabled: 1 }, { enabled: true }],
	[{ price: null }, { price: undefined }],
	[
		{ price: 0, price_diff: -320_00 },
		{ price: undefined, price_diff: 0 },
	],
	[
		{ price: '32000', price_diff: '-500' },
		{ price: 32_000, price_diff: -500 },
	],
	[
		{ passengers: { adults: '2', infants_lap: 1 } },
		{ passengers: { adults: 2, children: 0, infantsLap: 1, infantsSeat: 0 } },
	],
])('%j is read as %j', async (sent, read) => {
	answer({ success: true, alerts: [alert(1, sent)] });
	expect(await User.fetchFlightSearchAlerts({ includeDisabled: true })).toMatchObject([read]);
});

// Only the values of the object are read, so the keys 1 and 4 give a list of two.
test.each([
	['no list', null, 0],
	['a list with gaps', { 1: alert(1), 4: alert(4) }, 2],
])('%s is read like any other', async (_, alerts, count) => {
	answer({ success: true, alerts, airports: null });
	expect(await User.fetchFlightSearchAlerts()).toHaveLength(count);
});

// `{}` has neither `success` nor `alerts`, so it is rejected like a refusal, before anything is
// stored.
test.each([
	['a refusal', { success: false, message: 'Busy' }],
	['an empty reply', {}],
])('%s doesn’t change the stored ones', async (_, reply) => {
	LocalDataStorage.setFavorites([alert(1)]);
	answer(reply);

	await expect(User.fetchFlightSearchAlerts()).rejects.toThrow();

	expect(User.hasFavorites()).toBe(true);
	jest.mocked(console.warn).mockClear();
});

// Only a literal `true` counts as saved.
test.each([
	[{ success: true }, true],
	[{ success: 0 }, false],
	[{}, false],
])('after the reply %j to a change, it counts as saved: %s', async (reply, isSaved) => {
	answer(reply);
	expect(await User.deleteFlightSearchAlert(1)).toBe(isSaved);
});

test('a late reply doesn’t replace a newer list', async () => {
	let reply = (_: object) => {};
	requestJSON.mockReturnValueOnce(
		new Promise((resolve) => {
			reply = resolve;
		}),
	);
	// Runs up to `requestJSON` at once, so this call takes the pending promise and the lower
	// request number.
	const late = User.fetchFlightSearchAlerts();
	answer({ alerts: [alert(1)] });
	await User.fetchFlightSearchAlerts();
	// The older request is answered last. Its empty list is not stored, and the late caller gets
	// the newer alert from storage.
	reply({ alerts: [] });
	expect(await late).toHaveLength(1);
	expect(LocalDataStorage.getFavorites()).toHaveLength(1);
});

describe('finding the alert of a search', () => {
	const search = {
		srcSuggestion: mapAirportCodeToSuggestion('JFK'),
		dstSuggestion: mapAirportCodeToSuggestion('LAX'),
		departureDate: '2025-05-01',
		returnDate: undefined,
	};
	const pair = { adults: 2, children: 0, infantsLap: 0, infantsSeat: 0 };

	// An empty return date equals a null one. For two travellers the split must match as well: one
	// adult with one child is not two adults.
	test.each([
		['one way', {}, { returnDate: '' }, true],
		['one way for a return', {}, { returnDate: '2025-05-03' }, false],
		['a return for one way', { return_date: '2025-05-03' }, {}, false],
		['a disabled one', { enabled: false }, {}, false],
		['any passengers for one', { passengers: pair }, { passengers: { ...pair, adults: 1 } }, true],
		['the same two', { passengers: pair }, { passengers: pair }, true],
		[
			'another two',
			{ passengers: { ...pair, adults: 1, children: 1 } },
			{ passengers: pair },
			false,
		],
		['unknown passengers for two', {}, { passengers: pair }, false],
	])('%s', (_, fields, wanted, isFound) => {
		LocalDataStorage.setFavorites([alert(1, fields)]);
		expect(User.hasFlightSearchAnAlert({ ...search, ...wanted })).toBe(isFound);
	});
});
