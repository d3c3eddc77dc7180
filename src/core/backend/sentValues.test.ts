/*
 * Pins down what `numberOf` and `flagOf` make of raw reply values.
 */
import { flagOf, numberOf } from './sentValues';

// `Number('')` and `Number(' ')` are 0, so blank texts have to be caught before the conversion.
test.each([
	[8.3, 8.3],
	[' 8.30 ', 8.3],
	['-4', -4],
	['1,234.50', undefined],
	['12 USD', undefined],
	['', undefined],
	[' ', undefined],
	['NaN', undefined],
	[true, undefined],
	[['5'], undefined],
])('%j is the number %s', (sent, number) => expect(numberOf(sent)).toBe(number));

// An empty list turns into the text '' and so counts as false.
test.each([
	[true, true],
	[1, true],
	['1', true],
	['true', true],
	['yes', true],
	[false, false],
	[0, false],
	['0', false],
	['False', false],
	['', false],
	[[], false],
	[null, undefined],
	[undefined, undefined],
])('%j is the flag %s', (sent, flag) => expect(flagOf(sent)).toBe(flag));
