/*
 * Checks how bookings sent by the backend become a list with sections, and which screen opens for
 * each. Raw objects pass through `readBookings`; `rowsOf` and `whereToShow` work on its results.
 */
import { readBookings, rowsOf, whereToShow } from './Booking';

/**
 * Complete samples of the three types. The tests override single fields to make them incomplete.
 */
const flight = { type: 0, email: 'a@b.co', locator: 'ABC123', infoMain: 'Rome - Oslo - Bergen' };
const hotel = { type: 1, email: 'a@b.co', reference: 812, infoMain: 'Linden Lane', hotel_id: 7 };
const car = { type: 2, email: 'a@b.co', reference: 'C-9', infoMain: 'Kestrel', infoSub1: 'Oslo' };

test('lists bookings with enough data, latest first and those without a date last', () => {
	const sent = [
		{ ...flight, locator: 'old', create_at: '2030-01-01' },
		null,
		{ ...flight, locator: undefined },
		{ ...hotel, infoMain: null },
		{ ...car, reference: undefined },
		{ ...car, type: 3 },
		{ ...flight, locator: 'undated' },
		{ ...hotel, create_at: '2031-01-01T10:00:00Z' },
	];
	// Five of the eight entries are dropped: the null, those lacking a locator, a title or a
	// reference, and the one of type 3. The numeric reference 812 becomes the text "812".
	expect(readBookings(sent).map(({ code }) => code)).toEqual(['812', 'old', 'undated']);
	expect(readBookings(undefined)).toEqual([]);
});

test('only the backend decides which trips are over', () => {
	// The flight is past because of `urlExpired`, despite its date in 2099. The text "0" and a
	// missing value both count as current.
	const rows = rowsOf(
		readBookings([
			{ ...flight, urlExpired: 1, when: '2099-01-01' },
			{ ...hotel, urlExpired: '0' },
			car,
		]),
	);
	expect(rows.map((row) => ('section' in row ? row : row.code))).toEqual([
		{ section: 'current', count: 2 },
		'812',
		'C-9',
		{ section: 'past', count: 1 },
		'ABC123',
	]);
	expect(rowsOf([])).toEqual([]);
});

const url = 'https://example.com/trip';

// An entry that lacks data for its own screen, or has an unknown type, falls back to its `url`.
// The hotel reference "H-123" isn't a number, so it goes there too.
test.each([
	[flight, 'FlightConfirmation', { locator: 'ABC123', headerTitle: 'Bergen' }],
	[{ ...flight, locator: '', url }, 'web', undefined],
	[{ ...flight, locator: null, url }, 'web', undefined],
	[{ ...hotel, hotel_id: null, url }, 'web', undefined],
	[{ type: 3, url }, 'web', undefined],
	[hotel, 'HotelBookConfirmation', { booking_id: 812, hotelName: 'Linden Lane' }],
	[{ ...hotel, reference: 'H-123', url }, 'web', undefined],
	[car, 'CarsBookConfirmation', { reference: 'C-9', subtitle: 'Car in Oslo' }],
	[{ ...car, infoSub1: '' }, 'CarsBookConfirmation', { subtitle: 'Kestrel' }],
	[{ ...flight, locator: '' }, undefined, undefined],
])('%j is shown by %s', (sent, name, params) => {
	// If the entry is dropped, `booking` and `place` are both undefined.
	const [booking] = readBookings([sent]);
	const place = booking && whereToShow(booking);
	expect(place?.name).toBe(name);
	if (params) expect(place).toMatchObject({ params });
});
