/*
 * Checks the list and record helpers on small inputs, including an index outside the list and
 * handlers that differ.
 */
import { isEqualWithObject, swapInArray, unionBy } from './collections';

test('a union keeps the first item of each key, in order', () => {
	const first = [{ id: 1, from: 'first' }];
	const second = [
		{ id: 1, from: 'second' },
		{ id: 2, from: 'second' },
	];
	expect(unionBy(first, second, ({ id }) => id)).toEqual([first[0], second[1]]);
});

test('moving an item keeps the order of the others', () => {
	const list = ['a', 'b', 'c'];
	// Taking out 'a' leaves b, c; inserting it at 2 then puts it last.
	swapInArray(list, 0, 2);
	// Index 7 isn't in the list, so nothing moves.
	swapInArray(list, 7, 0);
	expect(list).toEqual(['b', 'c', 'a']);
});

test('functions don’t count when records are compared', () => {
	const record = (onPress: () => void, place: string) => ({ onPress, at: { place } });
	const handler = () => {};
	expect(
		isEqualWithObject(
			record(handler, 'x'),
			record(() => {}, 'x'),
		),
	).toBe(true);
	expect(isEqualWithObject(record(handler, 'x'), record(handler, 'y'))).toBe(false);
});
