/*
 * Keeps a boolean in step with the system's screen reader by asking once on mount and listening
 * for changes until unmount.
 */
import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether a screen reader runs. */
export function useScreenReader(): boolean {
	const [isOn, setOn] = useState(false);
	useEffect(() => {
		AccessibilityInfo.isScreenReaderEnabled().then(setOn);
		const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setOn);
		return () => subscription.remove();
	}, []);
	return isOn;
}
