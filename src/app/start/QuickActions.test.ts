/*
 * Covers what the menu holds, what a press on an item does, and that devices without the menu are
 * left alone. Presses come in through the simulated `deviceEvents`, and results are read from
 * spies and the journal. The tests share the spy on `setItems`.
 */
import { DeviceProfile } from '@/core/device/DeviceProfile';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { deviceEvents } from '@/platform/browser/deviceEvents';
import { journal } from '@/platform/journal';
import { links } from '@/platform/links/links';
import { quickActions } from '@/platform/links/quickActions';
import { feedbackItem, QuickActions } from './QuickActions';

/**
 * An enabled round trip; `change` is spread last, so it overrides single fields.
 */
const alert = (id: number, change: Partial<FlightSearchAlert> = {}): FlightSearchAlert => ({
	id,
	src: 'JFK',
	dst: 'LHR',
	src_city: 'New York',
	dst_city: 'London',
	depart_date: '2030-05-01',
	return_date: '2030-05-08',
	enabled: true,
	filters: null,
	price: 0,
	price_diff: 0,
	...change,
});

const setItems = jest.spyOn(quickActions, 'setItems');
const shownItems = () => setItems.mock.lastCall?.[0];

test('the menu offers feedback and the first two enabled alerts', () => {
	const disabled = { enabled: false };
	QuickActions.addQuickActionItemsFavorites([
		alert(1, disabled),
		alert(2, { src_city: null, return_date: null }),
		alert(3, disabled),
		alert(4),
		alert(5),
	]);
	// Also pins order and length. Alerts 1 and 3 are disabled, which leaves 2, 4 and 5, and the
	// limit of two drops 5. Without a departure city the title begins with a space.
	expect(shownItems()).toEqual([
		feedbackItem,
		expect.objectContaining({
			title: ' to London',
			subtitle: 'Wed, May 1st',
			data: { url: 'tarvolin://flights/JFK/LHR/2030-05-01' },
		}),
		expect.objectContaining({
			type: expect.stringMatching(/\.action\.flight_search_alert\.4$/),
			title: 'New York to London',
			data: { url: 'tarvolin://flights/JFK/LHR/2030-05-01/2030-05-08' },
		}),
	]);
});

test('a selected action is reported and opens its link', () => {
	const open = jest.spyOn(links, 'open').mockResolvedValue();
	const stop = QuickActions.addQuickActionsListener();
	deviceEvents.quickActionPressed.emit(feedbackItem);
	// An empty link is neither reported nor opened.
	deviceEvents.quickActionPressed.emit({ ...feedbackItem, data: { url: '' } });
	stop();
	deviceEvents.quickActionPressed.emit(feedbackItem);

	const url = 'tarvolin://feedback/quick_action';
	// Three presses, one opening: the second had no link and the third came after `stop`.
	expect(open.mock.calls).toEqual([[url]]);
	expect(journal.read('analytics', 'logEvent').at(-1)?.args).toMatchObject({
		name: 'ev__quick_action0',
		params: { value: url },
	});
});

test('does nothing on phones without such a menu', () => {
	// One below the lowest level that has the menu.
	jest.spyOn(DeviceProfile, 'getApiLevel').mockReturnValue(24);
	const listen = jest.spyOn(quickActions, 'onPressed');
	// Calls kept from an earlier test would break the expectation that there are none.
	setItems.mockClear();
	QuickActions.addQuickActionItems();
	QuickActions.addQuickActionsListener();
	expect(setItems).not.toHaveBeenCalled();
	expect(listen).not.toHaveBeenCalled();
});
