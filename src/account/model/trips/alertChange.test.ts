/*
 * Checks that a change to one alert shows up in a new list, and that it can be undone without
 * losing a later change to another alert.
 */
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { withAlertChange, withoutAlertChange } from './alertChange';

const alert = (id: number, enabled = true): FlightSearchAlert => ({
	id,
	src: 'JFK',
	dst: 'LAX',
	depart_date: '2030-01-01',
	return_date: null,
	enabled,
	filters: null,
	price: 100,
	price_diff: 0,
	src_city: null,
	dst_city: null,
});

const before = [alert(1), alert(2), alert(3)];

// Deleting the unknown id 9 is no error and leaves the list as it was.
test.each([
	[{ type: 'delete', id: 2 } as const, [1, 3]],
	[{ type: 'delete', id: 9 } as const, [1, 2, 3]],
	[{ type: 'disable', id: 2 } as const, [1, -2, 3]],
])('%j leaves %j', (change, expected) => {
	// The sign stands for the state: -2 is alert 2, disabled.
	const shown = withAlertChange(before, change).map(({ id, enabled }) => (enabled ? id : -id));
	expect(shown).toEqual(expected);
	// The original list must stay untouched, because undoing reads the former alert and its
	// position from it.
	expect(before.every(({ enabled }) => enabled)).toBe(true);
});

// Alert 2 returns between 1 and 3 from `before`, while alert 3 is taken from `now` and so stays
// disabled.
test('undoing a change restores the position of the alert and keeps other changes', () => {
	const deletion = { type: 'delete', id: 2 } as const;
	const now = withAlertChange(withAlertChange(before, deletion), { type: 'disable', id: 3 });
	expect(withoutAlertChange(now, deletion, before)).toEqual([alert(1), alert(2), alert(3, false)]);
});
