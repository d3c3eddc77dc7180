/*
 * Checks that a change to the saved travellers shows in the list and can be taken back. The undo
 * gets the changed list, the same change and the list from before it.
 */
import type { Traveler } from '@/booking/model/Traveler';
import { type TravelerChange, withoutTravelerChange, withTravelerChange } from './travelerChange';

const ann: Traveler = { hash: 'a', name_first: 'Ann', name_last: 'Lee', birthday: '1990-01-01' };
/**
 * The lower-case name must still sort between Ann and Cleo.
 */
const bob: Traveler = { hash: 'b', name_first: 'bob', name_last: 'Lee', birthday: '1991-01-01' };
const cleo: Traveler = { name_first: 'Cleo', name_last: 'Lee', birthday: '1992-01-01' };
const saved = { travelers: [ann, bob], ff_map: [{ code: 'AA', name: 'American' }] };

/**
 * Each change comes with the hashes expected after it. The edited Ann loses her hash and, as Zoe,
 * moves behind bob.
 */
const changes: [TravelerChange, (string | undefined)[]][] = [
	[{ type: 'add', traveler: cleo }, ['a', 'b', undefined]],
	[{ type: 'delete', hash: 'a' }, ['b']],
	[{ type: 'edit', hash: 'a', traveler: { ...ann, name_first: 'Zoe' } }, ['b', undefined]],
];

test.each(changes)(
	'%j shows at once, in the order of the names, and can be undone',
	(change, hashes) => {
		const changed = withTravelerChange(saved, change);
		expect(changed.travelers?.map(({ hash }) => hash)).toEqual(hashes);
		expect(changed.ff_map).toBe(saved.ff_map);
		expect(withoutTravelerChange(changed, change, saved)).toEqual(saved);
	},
);

test('undoing a deletion keeps other changes and adds no duplicates', () => {
	const deletion: TravelerChange = { type: 'delete', hash: 'a' };
	const now = withTravelerChange(withTravelerChange(saved, deletion), {
		type: 'add',
		traveler: cleo,
	});
	// Ann returns from the earlier list, and Cleo, who was added in the meantime, stays.
	expect(withoutTravelerChange(now, deletion, saved).travelers).toEqual([ann, bob, cleo]);
	// The list already holds Ann, as after a refetch, so she isn't added twice.
	expect(withoutTravelerChange(saved, deletion, saved)).toEqual(saved);
});
