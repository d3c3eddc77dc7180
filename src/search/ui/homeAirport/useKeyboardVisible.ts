import { useEffect, useState } from 'react';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { keyboard } from '@/platform/keyboard';

/** Whether the keyboard is there, or on its way where the platform says so before. */
export function useKeyboardVisible(): boolean {
	const [isVisible, setIsVisible] = useState(false);
	useEffect(() => {
		const stops = [
			keyboard.subscribe(DeviceProfile.isIOS ? 'willShow' : 'didShow', () => setIsVisible(true)),
			keyboard.subscribe(DeviceProfile.isIOS ? 'willHide' : 'didHide', () => setIsVisible(false)),
		];
		return () => {
			for (const stop of stops) stop();
		};
	}, []);
	return isVisible;
}
