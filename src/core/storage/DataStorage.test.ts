/*
 * Checks the lifetime of stored hotels, which lasts ten minutes from their first storing, and how
 * unreadable or full storage is handled.
 */
import { DataStorage } from './DataStorage';

const at = (time: string) => jest.setSystemTime(new Date(`2030-01-01T${time}Z`));
const names = (includeExpired?: boolean) =>
	DataStorage.getHotels<{ hotel_id: number; name: string }>('trip', includeExpired).map(
		({ name }) => name,
	);

beforeEach(() => {
	localStorage.clear();
	jest.useFakeTimers();
});

test('a stored hotel isn’t replaced until it is pruned', () => {
	at('12:00:00');
	DataStorage.appendHotels('trip', [{ hotel_id: 7, name: 'old' }]);
	at('12:05:00');
	DataStorage.appendHotels('trip', [
		{ hotel_id: 7, name: 'new' },
		{ hotel_id: 8, name: 'other' },
	]);
	at('12:10:00');
	expect(names()).toEqual(['old', 'other']);

	at('12:10:01');
	// The old hotel has expired but still holds its ID, so the new one is not stored, and without
	// expired hotels neither shows.
	DataStorage.appendHotels('trip', [{ hotel_id: 7, name: 'new' }]);
	expect(names()).toEqual(['other']);
	expect(names(true)).toEqual(['old', 'other']);

	// The second hotel, stored at 12:05, is over by now too, and the emptied list loses its key.
	at('12:20:00');
	DataStorage.pruneExpiredHotels();
	expect(DataStorage.getAllHotelsKeys()).toEqual([]);
});

// 5 and {} are valid JSON but no lists, so parsing alone wouldn't reject them.
test.each(['no JSON', '5', '{}'])('hotels stored as %s read as none', (text) => {
	localStorage.setItem('fast:HOTELStrip', text);

	expect(names()).toEqual([]);
	expect(names(true)).toEqual([]);
});

test('when the store is full, all hotels are removed', () => {
	DataStorage.appendHotels('trip', [{ hotel_id: 7 }]);
	const setItem = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
		throw new DOMException('Full', 'QuotaExceededError');
	});
	DataStorage.appendHotels('other trip', [{ hotel_id: 8 }]);
	setItem.mockRestore();
	// The hotels of the earlier trip are gone as well, not just those that didn't fit.
	expect(DataStorage.getAllHotelsKeys()).toEqual([]);
});
