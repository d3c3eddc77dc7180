/*
 * Checks how filters select and sort hotels, and how the price range, the slider's steps and the
 * chips follow from the hotels. Three hotels, `grand`, `inn` and `unknown`, sit just on either
 * side of the limits, so one table can cover the rules. The tests compare names, which makes a
 * wrong order or a missing hotel readable in the failure. The hotels are shared and must not be
 * changed by a test.
 */
import { type HotelResult, readHotel } from '@/core/hotels/HotelResult';
import { applyFilters, priceInForce, sortHotels } from './applyFilters';
import { filterChips, modifiedFilters, offeredSorts } from './filterKeys';
import { type HotelFiltersState, initialFilters } from './HotelFiltersState';
import {
	findHotelPriceRange,
	localizedRoundedPriceStep,
	localizedRoundedValue,
} from './priceRange';

let id = 0;
/**
 * The id, name and location come after `facts` and therefore win over them.
 */
function hotel(name: string, facts: Partial<HotelResult> = {}): HotelResult {
	const made = readHotel({ ...facts, id: id++, name, location: { lat: 0, lng: 0 } });
	if (!made) throw new Error('No hotel');
	return made;
}

/**
 * The price is also the name, so expected orders read as prices; without a price the name is
 * 'undefined'.
 */
const priced = (dollars?: number) =>
	hotel(`${dollars}`, { rates: { ridevadir_low_rate: dollars } });
const names = (hotels: readonly HotelResult[]) => hotels.map(({ name }) => name);

/**
 * Its price of 99.9 counts as 99, and its rating of 5 just meets the minimum. A `tarvolin_rate` of
 * 0 is still a best deal for the filter, which only asks whether there is a rate.
 */
const grand = hotel('Grand Hotel', {
	chain_name: 'Grand',
	amenity_codes: [5, 7],
	rates: { tarvolin_new_rate: 99.9, ridevadir_low_rate: 120, tarvolin_rate: 0 },
	ratings: { star_rating: 3.5, review_rating: 5 },
});
const inn = hotel('inn', {
	amenity_codes: [5],
	rates: { ridevadir_low_rate: 400 },
	ratings: { star_rating: 2.5, review_rating: 4.9 },
});
const unknown = hotel('Unknown');
const priceRange = { lower: 40, upper: 150 };

// A bound at or beyond `priceRange` is open: `upper: 150` keeps even the inn at 400 and the hotel
// without a price, while 149 hides both. A name drops the minimum rating and stars only at their
// lowest values, so 'n' with two stars finds the inn despite its 4.9, but not the unrated hotel.
test.each<[HotelFiltersState, string]>([
	[{}, 'Grand Hotel, inn, Unknown'],
	[{ userRating: 5 }, 'Grand Hotel'],
	[{ stars: '3' }, 'Grand Hotel'],
	[{ stars: '1' }, 'Grand Hotel, inn'],
	[{ bestDealsOnly: true }, 'Grand Hotel'],
	[{ hotelName: 'IN' }, 'inn'],
	[{ hotelName: 'İN' }, 'inn'],
	[{ ...initialFilters, hotelName: ' unknown ' }, 'Unknown'],
	[{ ...initialFilters, hotelName: 'n', stars: '2' }, 'Grand Hotel, inn'],
	[{ hotelName: ' ' }, 'Grand Hotel, inn, Unknown'],
	[{ amenities: { 5: true, 7: false } }, 'Grand Hotel, inn'],
	[{ amenities: { 5: true, 7: true } }, 'Grand Hotel'],
	[{ chains: { Grand: false } }, 'Grand Hotel, inn, Unknown'],
	[{ chains: { '': true } }, 'inn, Unknown'],
	[{ price: { upper: 99 }, priceRange }, 'Grand Hotel'],
	[{ price: { upper: 149 }, priceRange }, 'Grand Hotel'],
	[{ price: { upper: 150 }, priceRange }, 'Grand Hotel, inn, Unknown'],
	[{ price: { lower: 35, upper: 200 }, priceRange }, 'Grand Hotel, inn, Unknown'],
	[{ price: { lower: 100 }, priceRange }, 'inn'],
])('%j keeps %s', (filters, kept) => {
	// None of the three has a value rating, so they tie and keep the order given here.
	expect(names(applyFilters([grand, inn, unknown], filters)).join(', ')).toBe(kept);
});

const deal = (name: string, own: number, rate: number, partner: number, value = 0) =>
	hotel(name, {
		rates: { tarvolin_new_rate: own, tarvolin_rate: rate, ridevadir_low_rate: partner },
		ratings: { value_rating: value },
	});

test('each sort order puts hotels without its value last', () => {
	expect(names(sortHotels([priced(200), priced(), priced(100)], 'price'))).toEqual([
		'100',
		'200',
		'undefined',
	]);
	// The savings come first: 20 for 'dear' and 'cheap', 5 for 'small'. The tie goes to the lower
	// share of the partner's price, 80/200 before 80/100. A rate of 0 is no deal here, so 'no
	// deal' and 'dull' follow by value rating, 8 before 1. Without rates, even a value of 9 comes
	// last.
	const deals = [
		hotel('no rates', { ratings: { value_rating: 9 } }),
		hotel('dull', { rates: { ridevadir_low_rate: 70 }, ratings: { value_rating: 1 } }),
		deal('no deal', 50, 0, 60, 8),
		deal('small', 100, 95, 200),
		deal('dear', 100, 80, 100),
		deal('cheap', 100, 80, 200),
	];
	expect(names(sortHotels(deals, 'discount'))).toEqual([
		'cheap',
		'dear',
		'small',
		'no deal',
		'dull',
		'no rates',
	]);
	const rated = [
		hotel('c', { ratings: {} }),
		hotel('a', { ratings: { custom_rating: 2, value_rating: 1 } }),
		hotel('b', { ratings: { custom_rating: 1, value_rating: 2 } }),
	];
	// As long as no hotel has a ranking, `custom_rating` decides.
	expect(names(sortHotels(rated, 'ranking'))).toEqual(['a', 'b', 'c']);
	expect(names(sortHotels(rated))).toEqual(['b', 'a', 'c']);
	// A single ranked hotel switches the whole list to `ranking`, where the other three tie at 0.
	const ranked = [...rated, hotel('d', { ratings: { ranking: 1 } })];
	expect(names(sortHotels(ranked, 'ranking'))[0]).toBe('d');
});

test('the price range is rounded outwards and leaves out the dearest hotels of a long list', () => {
	// Without prices the upper end is 100 plus one step of 5.
	expect(findHotelPriceRange([])).toEqual({ lower: 0, upper: 105 });
	expect(findHotelPriceRange([priced(57.3), priced(212)])).toEqual({ lower: 55, upper: 215 });
	// The prices run from 100 to 430. Of 34 hotels, 3% is 1.02, so the dearest is left out and 420
	// gives 425. Of 33 it is 0.99, so none is left out and 430 gives 435.
	const many = Array.from({ length: 34 }, (_, index) => priced(100 + index * 10));
	expect(findHotelPriceRange(many).upper).toBe(425);
	expect(findHotelPriceRange(many.slice(1)).upper).toBe(435);
});

test('the price slider stops on round amounts of the user’s currency', () => {
	// Five dollars are 5, 10, 35 and 415 in these currencies. The first three go up to the next
	// step in the table; 415 lies beyond its end and stays.
	expect([1, 2, 7, 83].map((rate) => localizedRoundedPriceStep(rate) * rate)).toEqual([
		5, 25, 50, 415,
	]);
	// 55 dollars are 49.5, rounded down to 45 in the currency, which is 50 dollars.
	expect(localizedRoundedValue(55, 0.9)).toBeCloseTo(50);
});

test('only what hides hotels counts as modified', () => {
	expect(modifiedFilters({})).toEqual([]);
	expect(modifiedFilters({ ...initialFilters, sort: 'price', amenities: { 5: false } })).toEqual(
		[],
	);
	const open = { price: { lower: 40, upper: 160 }, priceRange };
	expect([priceInForce(open), modifiedFilters(open)]).toEqual([undefined, []]);
	// Without a `priceRange`, each given bound is in force. The keys come in the order of the
	// chips, not of the object.
	expect(
		modifiedFilters({ chains: { Grand: true }, price: { upper: 90 }, stars: '4', userRating: 7 }),
	).toEqual(['price', 'userRating', 'stars', 'chains']);
});

test('chips name the order in force and are disabled where there is no choice', () => {
	const found = { hotels: [grand, inn], amenities: { 5: 'Free internet' }, isMap: false };
	const chips = filterChips(found, { sort: 'ranking', stars: '3' });
	expect(chips[0]?.text).toBe('Sort: Ranking');
	// One deal is fewer than the twelve needed, and one amenity is no choice. The chains are
	// enabled because the independent inn counts as a second one.
	expect(chips.filter(({ disabled }) => disabled).map(({ key }) => key)).toEqual([
		'bestDealsOnly',
		'amenities',
	]);
	expect(chips.filter(({ isSelected }) => isSelected).map(({ key }) => key)).toEqual(['stars']);
	// A discount alone doesn't make it the default order; that would also need a ranked hotel.
	expect(filterChips(found, {})[0]?.text).toBe('Sort: Value');
	expect(filterChips({ ...found, isMap: true }, {})[0]?.key).toBe('bestDealsOnly');
	expect(offeredSorts([inn]).map(({ value }) => value)).toEqual(['Price', 'Value', 'Ranking']);
	expect(offeredSorts([grand]).map(({ key }) => key)).toContain(initialFilters.sort);
});
