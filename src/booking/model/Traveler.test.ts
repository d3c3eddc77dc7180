/*
 * Checks which names may go on a ticket and how travellers are ordered.
 */
import { Traveler, travelersSorting } from './Traveler';

test.each([
	['Mary Ann', '', 'Lee', true],
	[' Al ', 'B', ' Li ', true],
	['A', '', 'Lee', false],
	['José', 'B.', 'O’Neil', true],
	['Ann', '李', 'Lee', false],
	['Ann', '', '李', false],
])('%s %s %s on a ticket: %s', (name_first, name_middle, name_last, isValid) => {
	const traveler = { name_first, name_middle, name_last, birthday: '1990-01-01', gender: 'X' };
	expect(Traveler.isValid(traveler)).toBe(isValid);
	// A missing gender fails even beside valid names, since `isValid` needs each checked field.
	expect(Traveler.isValid({ ...traveler, gender: undefined })).toBe(false);
});

test('travellers are sorted by name, then by birthday', () => {
	const order = [
		{ name_first: 'ann', name_last: 'Lee', birthday: '1980-05-01' },
		{ name_first: 'Ann', name_last: 'lee', birthday: '1990-05-01' },
		{ name_first: 'Ann', name_last: 'Stone' },
		{ name_first: 'Bob', name_last: 'Abel' },
	];
	// Reversed input shows that the sort itself restores the order, ignoring capitals. Bob Abel
	// stays last because first names are compared first.
	expect([...order].reverse().sort(travelersSorting)).toEqual(order);
});
