import { keyboard } from '@/platform/keyboard';
import { DeviceProfile } from './DeviceProfile';

/** Goes on once the keyboard is out of the way: at once when there is none. */
export function KeyboardDismissWithCallback(callback: () => void) {
	if (!keyboard.isVisible()) {
		callback();
		return;
	}
	// Android tells only afterwards that the keyboard is gone.
	const end = keyboard.subscribe(DeviceProfile.isIOS ? 'willHide' : 'didHide', () => {
		end();
		callback();
	});
	keyboard.dismiss();
}
