import { numberOf } from './sentValues';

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
