/*
 * Checks what happens to a filled-in traveller while the first name is being edited. Each typed
 * state goes through `keepOwnData` together with the unchanged saved traveller, so data that went
 * can return once the names match again. Values that differ from the saved ones count as the
 * user's own.
 */
import { keepOwnData } from './keepOwnData';
import type { Traveler } from './Traveler';

const [oldNumber, otherNumber] = [
	{ code: 'AA', number: '1' },
	{ code: 'BB', number: '2' },
];
const saved: Traveler = {
	hash: 'r1',
	name_first: 'José',
	name_middle: 'Kim',
	name_last: 'Lee',
	birthday: '1990-05-01',
	ff_numbers: [oldNumber, otherNumber],
};

const change = (traveler: Traveler, fields: Traveler) =>
	keepOwnData(traveler, { ...traveler, ...fields }, saved);

/** Types the names one after another. */
const retype = (names: string[], traveler = saved) =>
	names.reduce((now, name_first) => change(now, { name_first }), traveler);

// "Jos" drops the saved fields, as it isn't a whole name of "José". "Jose" matches the ticket
// spelling and brings them back.
test.each([
	['as tickets have it', ['Jos', 'Jose'], true],
	['in capitals', ['JOSE'], true],
	['with a second one, as in the passport', ['José L', 'José Luis'], true],
	['with a second one after two blanks', ['José  Luis'], true],
	['again after deleting it', ['Jos', '', 'J', 'José'], true],
	['with a typing error', ['Josw'], false],
	['with a typing error and then right', ['Josw', 'Jos', 'José'], true],
	['of somebody else, whose name is shorter', ['Jos'], false],
	['not at all', [''], false],
	['of somebody else', ['', 'G', 'Greta'], false],
	['of somebody else, pasted', ['Greta'], false],
	['of somebody else, with the same beginning', ['Josefa'], false],
])('a first name typed %s', (_, names, isSame) => {
	const name_first = names.at(-1);
	expect(retype(names)).toEqual(
		isSame ? { ...saved, name_first } : { name_first, name_last: 'Lee' },
	);
});

test.each(['Oyvind', 'Oeyvind'])('Øyvind may also be typed as %s', (name_first) => {
	const oyvind = { name_first: 'Øyvind', birthday: '1990-05-01' };
	expect(keepOwnData(oyvind, { ...oyvind, name_first }, oyvind)).toEqual({ ...oyvind, name_first });
});

test('what the user has entered stays', () => {
	const newNumber = { code: 'AA', number: '3' };
	const own = { birthday: '2001-02-03', ff_numbers: [newNumber, otherNumber] };
	// The changed list differs from the saved one as a whole, so it is kept at first, then loses
	// its BB entry, which equals a saved one.
	expect(retype(['Greta'], change(saved, own))).toEqual({
		name_first: 'Greta',
		name_last: 'Lee',
		birthday: '2001-02-03',
		ff_numbers: [newNumber],
	});
	// The saved birthday is entered while the name is "G", which no longer matches, so it counts
	// as the user's own and survives the next change.
	const twin = change(retype(['G']), { birthday: saved.birthday });
	expect(retype(['Greta'], twin)).toHaveProperty('birthday', saved.birthday);
});
