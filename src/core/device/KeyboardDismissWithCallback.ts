import { keyboard } from '@/platform/screen/keyboard';
import { DeviceProfile } from './DeviceProfile';

/** Closes the keyboard and calls back when it is gone, or at once when it wasn't open. */
export function KeyboardDismissWithCallback(callback: () => void) {
	if (!keyboard.isVisible()) {
		callback();
		return;
	}
	// Android only has an event for after the keyboard has closed.
	const end = keyboard.subscribe(DeviceProfile.isIOS ? 'willHide' : 'didHide', () => {
		end();
		callback();
	});
	keyboard.dismiss();
}
