/*
 * Checks that unreadable filters are dropped, that undefined results if none remain, and that an
 * airline value of 1 becomes false.
 */
import { readFilterSet } from './FlightFilterSet';

test('invalid filters in a link are ignored', () => {
	expect(readFilterSet('x')).toBeUndefined();
	expect(
		readFilterSet({ departingTakeOff: null, types: 'x', price: '9', evil: 1 }),
	).toBeUndefined();
	expect(
		readFilterSet({ airlines: { AA: 1, DL: true }, flightDuration: { departing: { lower: 1 } } }),
	).toEqual({ airlines: { AA: false, DL: true } });
});
