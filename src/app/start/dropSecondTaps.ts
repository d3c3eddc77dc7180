import { navigationRef } from '@/navigation/navigation';

/** Milliseconds and points between two taps that are meant as one. */
const TIME = 400;
const DISTANCE = 20;

const screenOnShow = () => navigationRef.isReady() && navigationRef.getCurrentRoute()?.key;

/**
 * Browsers open and close a screen at once, and the second of two quick taps on a button would hit whatever
 * stands there now. On phones a screen slides first.
 */
export function dropSecondTaps(): () => void {
	let last = { time: Number.NEGATIVE_INFINITY, x: 0, y: 0, screen: screenOnShow() };
	const look = (event: MouseEvent) => {
		const { timeStamp: time, clientX: x, clientY: y } = event;
		const screen = screenOnShow();
		const isSecond = time - last.time < TIME && Math.hypot(x - last.x, y - last.y) < DISTANCE;
		if (isSecond && screen !== last.screen) {
			event.preventDefault();
			event.stopImmediatePropagation();
		} else if (event.type === 'click') {
			last = { time, x, y, screen };
		}
	};
	// Fields and lists of browsers open with the first half of a tap.
	const events = ['mousedown', 'click'] as const;
	for (const event of events) window.addEventListener(event, look, true);
	return () => {
		for (const event of events) window.removeEventListener(event, look, true);
	};
}
