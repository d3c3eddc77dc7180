/*
 * Holds the height that the last shown keyboard reported, and returns to 0 when it has hidden; it
 * starts at 0 until an event arrives.
 */
import { useEffect, useState } from 'react';
import { keyboard } from '@/platform/keyboard';

/** What an open keyboard covers of the screen. */
export function useKeyboardHeight() {
	const [height, setHeight] = useState(0);
	useEffect(() => {
		const stopShown = keyboard.subscribe('didShow', (frame) => setHeight(frame.height));
		const stopHidden = keyboard.subscribe('didHide', () => setHeight(0));
		return () => {
			stopShown();
			stopHidden();
		};
	}, []);
	return height;
}
