import { navigationRef } from '@/navigation/navigation';

/** Milliseconds and points within which two taps count as a double tap. */
const TIME = 400;
const DISTANCE = 20;

const screenOnShow = () => navigationRef.isReady() && navigationRef.getCurrentRoute()?.key;

/**
 * Ignores the second tap of a double tap if the first has changed the screen. Browsers switch
 * screens at once, so it would hit the new one. On phones the screen slides first. Of several quick
 * taps in a row, all after the first are ignored.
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
			last = { ...last, time };
		} else if (event.type === 'click') {
			last = { time, x, y, screen };
		}
	};
	// Fields and lists in browsers already open on `mousedown`.
	const events = ['mousedown', 'click'] as const;
	for (const event of events) window.addEventListener(event, look, true);
	return () => {
		for (const event of events) window.removeEventListener(event, look, true);
	};
}
