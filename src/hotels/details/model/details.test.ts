/*
 * Checks how a hotel reply is read and shown: which rooms are listed and in what order, their
 * prices, photos and rules, the address and the review counts. Most inputs are deliberately
 * incomplete or oddly typed, because the readers have to cope with such replies.
 */
import { fullAddress, readHotelDetails } from './HotelDetails';
import { displayRateOf, type RoomRate, roomDictToArray, roomPhotoOf, rulesOf } from './RoomRate';
import { getScoresDistribution } from './reviews';

/**
 * The display price is half the total, as for a stay of two nights. `more` is spread last, so a
 * test can override or remove a field.
 */
const rate = (ppn_bundle: string, display_total: number, more: Partial<RoomRate> = {}) => ({
	ppn_bundle,
	price_details: { display_price: display_total / 2, display_total },
	contract_page_url: '/sell?x=1',
	...more,
});

test('the rooms of all sellers are listed cheapest first, without those that cannot be booked', () => {
	// The damaged rates fail in different ways: null, a blank bundle, a total that is not a
	// number, and no page to book on. Two of them cost 1 and would head the list if they weren't
	// dropped.
	const inventory = {
		partner: {
			source: 'PARTNER',
			rate_data: { b: rate('dear', 300), a: rate('same', 200), 7: rate('number', 200) },
		},
		tarvolin: { source: 'TARVOLIN', rate_data: { a: rate('own', 200), b: rate('cheap', 100) } },
		closed: { source: 'CLOSED' },
		gone: null,
		damaged: {
			rate_data: {
				a: null,
				b: rate('', 1),
				c: rate('free?', Number.NaN),
				d: rate('nowhere', 1, { contract_page_url: undefined }),
			},
		},
	};
	// Three rooms cost 200 and keep the order in which they are found. JavaScript visits integer
	// keys first, so key 7 ("number") comes before "same" although it is written after it. The
	// second seller's "own" follows.
	expect(roomDictToArray(inventory).map((room) => [room.ppn_bundle, room.source])).toEqual([
		['cheap', 'TARVOLIN'],
		['number', 'PARTNER'],
		['same', 'PARTNER'],
		['own', 'TARVOLIN'],
		['dear', 'PARTNER'],
	]);
	expect(roomDictToArray(undefined)).toEqual([]);
});

test('our own price is shown with the price of the partner, if there is one', () => {
	// The helper halves 200, hence the nightly price of 100. Without a benchmark the partner's
	// price is 0, and with one it is 120. For a room that the partner sells, the benchmark is
	// ignored and the room's own price takes that place.
	const [own] = roomDictToArray({ a: { source: 'TARVOLIN', rate_data: { a: rate('a', 200) } } });
	if (!own) throw new Error('No room');
	const price = { total: 200, propertyFee: 0 };
	expect(displayRateOf(own)).toEqual({ ridevadir: 0, tarvolin: 100, ...price });
	expect(displayRateOf({ ...own, benchmark_price: 120 }).ridevadir).toBe(120);
	expect(displayRateOf({ ...own, source: 'PARTNER', benchmark_price: 120 })).toEqual({
		ridevadir: 100,
		tarvolin: undefined,
		...price,
	});
});

test('the total of a room includes the fee at the hotel', () => {
	// 212.8 + 48.1 = 260.9. The comparison is exact, so floating-point noise in the sum would fail
	// the test.
	const price_details = { display_price: 100, display_total: 212.8, display_property_fee: 48.1 };
	const [room] = roomDictToArray({ a: { rate_data: { a: { ...rate('a', 1), price_details } } } });
	expect(room && displayRateOf(room)).toMatchObject({ total: 260.9, propertyFee: 48.1 });
});

test('a room that can’t be cancelled isn’t refundable, even if the flag was sent as text', () => {
	// The text "0" is truthy in JavaScript, so a plain truth test would take this room for
	// cancellable.
	const details_summary = { is_cancellable: '0', free_cancellation: '1' };
	// JSON.parse returns `any`, which lets text stand where the types ask for booleans. The rates
	// come as a list here, not under keys as in the tests above.
	const [room] = readHotelDetails(
		JSON.parse(
			JSON.stringify({
				inventory_data: { a: { rate_data: [{ ...rate('a', 1), details_summary }] } },
			}),
		),
		1,
	).rooms;
	expect(room?.details_summary).toEqual({ is_cancellable: false, free_cancellation: true });
});

test.each([
	['a photo of the room', { photo_data: { photo_0: 'room' }, thumbnail: 'small' }, 'room'],
	['an empty list of photos', { photo_data: {}, thumbnail: 'small' }, 'small'],
	['nothing', {}, undefined],
])('with %s a card shows %j', (_, photos, shown) => {
	expect(roomPhotoOf({ ...rate('a', 1), title: '', ...photos })).toBe(shown);
});

test('the rules of a rate end where a title is missing', () => {
	// A title is paired with the paragraph of the next number: title_1 with paragraph_2, title_3
	// with paragraph_4. The missing paragraph_4 becomes an empty text, while the missing title_5
	// ends the list, so title_7 is not reached.
	const important_information = {
		title_1: 'Pets',
		paragraph_2: 'None.',
		title_3: 'Smoking',
		title_7: 'Lost',
	};
	expect(rulesOf({ ...rate('a', 1), title: '', important_information })).toEqual([
		{ title: 'Pets', paragraph: 'None.' },
		{ title: 'Smoking', paragraph: '' },
	]);
});

test('missing parts of a reply become empty values', () => {
	expect(readHotelDetails({}, 1)).toMatchObject({ id: 1, name: '', photos: [], rooms: [] });
});

// A city that already ends with the state doesn't get it twice, and blank parts leave no extra
// comma.
test.each([
	[{ address: '5 Elm St', city: 'Bath', state: '', country: 'UK' }, '5 Elm St, Bath, UK'],
	[{ city: 'New York, NY', state: 'NY', country: 'US' }, 'New York, NY, US'],
	[{}, ''],
])('the address of %j is %s', (hotel, address) => {
	expect(fullAddress(hotel, { withCountry: true })).toBe(address);
});

test('reviews are counted by rating word, best first', () => {
	const review = (average_rating: string | undefined, word: string) => ({
		average_rating,
		average_rating_description: word,
	});
	// A word takes the score of its first review, so "Good" counts as 7.5 and ties with "Fine".
	// Sorting upwards and then reversing puts the later word of a tie first. A missing rating
	// scores 0, and 10 beats 7.5 because scores are compared as numbers.
	const reviews = [
		review('7.5', 'Good'),
		review('7', 'Good'),
		review('7.5', 'Fine'),
		review(undefined, 'Odd'),
		review('10', 'Superb'),
	];
	expect(getScoresDistribution(reviews).map(({ word, count }) => `${word} ${count}`)).toEqual([
		'Superb 1',
		'Fine 1',
		'Good 2',
		'Odd 1',
	]);
});
