/*
 * Covers the way from a stored rate to a price on screen: formatting, size classes, deals and the
 * fallback to room prices. Formatting depends on the user's currency, which the tests replace
 * through a spy on `LocalDataStorage`.
 */
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { PriceFormatOptions } from './convertPrice';
import { convertPrice, measureCurrencySize } from './convertPrice';
import { convertRates, getHotelPrice, getHotelPriceDrop } from './hotelPrices';

/**
 * `currency_rate` multiplies amounts: 10 at 0.5 reads €5. Spying again on the same method just
 * replaces the value it returns.
 */
const use = (currency_code: string, currency_rate: number) =>
	jest.spyOn(LocalDataStorage, 'getUserCurrency').mockReturnValue({ currency_code, currency_rate });

// Tests that switch the currency don't switch it back.
beforeEach(() => use('USD', 1));

// Whole amounts are rounded down by default, so -1.2 reads -$2. Cents are cut off instead,
// whatever the rounding type, and -0.001 loses its sign. A saving is added after rounding: 378 +
// 206 = 584, though the exact sum is 585.1.
test.each<[number | string | undefined, PriceFormatOptions, string]>([
	[1234.56, {}, '$1,234'],
	[1234.56, { showCents: true }, '$1,234.56'],
	[1234.56, { hideCurrency: true }, '1,234'],
	['1234.56', {}, '$1,234'],
	[10.999, {}, '$10'],
	[10.01, { roundingType: 'ceil' }, '$11'],
	[10.5, { roundingType: 'round' }, '$11'],
	[-1.2, {}, '-$2'],
	[0.29, { showCents: true }, '$0.29'],
	[12.349, { showCents: true, roundingType: 'ceil' }, '$12.34'],
	[-0.001, { showCents: true }, '$0.00'],
	[5, { showPlusSign: true }, '+$5'],
	[0, { showPlusSign: true }, '$0'],
	[-5, { showPlusSign: true }, '-$5'],
	[378.6, { saving: 206.5 }, '$584'],
	[0.19, { saving: 0.1, showCents: true }, '$0.29'],
	[undefined, {}, ''],
	['n/a', {}, ''],
])('%s with %j reads %s', (amount, options, text) => {
	expect(convertPrice(amount, options)).toBe(text);
});

test('floating-point errors don’t change an amount', () => {
	// In floating point, 100 * 1.15 is just below 115 and 100 * 1.1 just above 110, so plain
	// rounding down or up would be off by one.
	expect(convertPrice(100, {}, 1.15)).toBe('$115');
	expect(convertPrice(100, { roundingType: 'ceil' }, 1.1)).toBe('$110');
});

test('the currency is read at each call, unless a checkout fixes its own', () => {
	use('EUR', 0.5);
	expect(convertPrice(10)).toBe('€5');
	// 5.5 and 2.5 become 5 and 2 before they are added; rounding the sum would give €8.
	expect(convertPrice(11, { saving: 5 })).toBe('€7');
	expect(convertPrice(10, {}, 1, 'USD')).toBe('$10');
	expect(convertPrice(10, {}, 1, 'U$')).toBe('U$\u00A010');
});

test('a price counts as big earlier in a currency with a long symbol', () => {
	// The pairs follow the order of the fields in the returned object.
	const sizes = (amount?: number) => Object.values(measureCurrencySize(amount));
	expect([1000, 1000.01, 10_000.5, undefined].map(sizes)).toEqual([
		[false, false],
		[true, false],
		[true, true],
		[false, false],
	]);
	use('CHF', 1);
	expect([10, 11, 101].map(sizes)).toEqual([
		[false, false],
		[true, false],
		[true, true],
	]);
});

test('only a rate of our own makes a deal', () => {
	// The discount is a percentage of the partner's price: (150 - 99) / 150 = 34%.
	expect(convertRates({ ridevadir_low_rate: 150, tarvolin_new_rate: 99 })).toMatchObject({
		originalPrice: 150,
		costPrice: 99,
		discount: 34,
		isTarvolinRate: true,
	});
	// 0.58 * 100 is slightly less than 58 in floating point, so rounding it down would give 57.
	expect(convertRates({ ridevadir_low_rate: 100, tarvolin_new_rate: 42 }).discount).toBe(58);
	const regular = { costPrice: 150, discount: 0, isTarvolinRate: false };
	expect(convertRates({ ridevadir_low_rate: 150 })).toMatchObject(regular);
	expect(convertRates({ ridevadir_low_rate: 150, tarvolin_new_rate: null })).toMatchObject(regular);
	expect(convertRates({ ridevadir_low_rate: 99, tarvolin_new_rate: 99 }).discount).toBe(0);
	// A discount of 0 means equal prices or no rate of our own; undefined means that ours is
	// dearer or has nothing to compare with.
	expect(convertRates({ ridevadir_low_rate: 90, tarvolin_new_rate: 99 }).discount).toBeUndefined();
	expect(convertRates({ tarvolin_new_rate: 99 }).discount).toBeUndefined();
});

test('a hotel without a rate costs what its cheapest room does', () => {
	const rooms = {
		a: { rate_data: { x: { benchmark_price: 90 }, y: { benchmark_price: 80 } } },
		b: { rate_data: { z: {} } },
	};
	// A rate of 0 counts as missing, so the partner's price applies.
	expect(getHotelPrice({ rates: { tarvolin_new_rate: 0, ridevadir_low_rate: 120 } })).toBe(120);
	expect(getHotelPrice({ inventory_data: rooms })).toBe(80);
	expect(getHotelPrice({})).toBeUndefined();
	expect(getHotelPriceDrop({ rates: { tarvolin_new_rate: 90, ridevadir_low_rate: 120 } })).toBe(25);
	expect(getHotelPriceDrop({ rates: { tarvolin_new_rate: 90 } })).toBe(0);
});
