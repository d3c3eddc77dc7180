import { useEffect, useState } from 'react';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import type { KeyboardFrame } from '@/platform/contracts/Input';
import { keyboard } from '@/platform/screen/keyboard';

/** The keyboard's frame, on iOS already before it slides in; undefined while it is hidden. */
export function useKeyboardFrame(): KeyboardFrame | undefined {
	const [frame, setFrame] = useState<KeyboardFrame>();
	useEffect(() => {
		const [shown, hidden] = DeviceProfile.isIOS
			? (['willShow', 'willHide'] as const)
			: (['didShow', 'didHide'] as const);
		const stopShown = keyboard.subscribe(shown, setFrame);
		const stopHidden = keyboard.subscribe(hidden, () => setFrame(undefined));
		return () => {
			stopShown();
			stopHidden();
		};
	}, []);
	return frame;
}
