/*
 * Shows the quick actions in the browser's device frame, and takes presses from a device signal.
 */
import { deviceEvents } from '../browser/deviceEvents';
import { deviceFrame } from '../browser/deviceFrame';
import type { QuickActions } from '../contracts/QuickActions';
import { journal } from '../journal';

export const quickActions: QuickActions = {
	async setItems(items) {
		journal.write('quickActions', 'setItems', { items });
		// Replaces the whole list, so items left out disappear.
		deviceFrame.setState({ quickActions: items });
	},
	onPressed: deviceEvents.quickActionPressed.subscribe,
};
