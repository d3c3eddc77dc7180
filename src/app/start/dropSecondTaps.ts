import { isScreenOpen, navigationRef } from '@/navigation/navigation';

/** Milliseconds and points between two taps that are meant as one. */
const TIME = 400;
const DISTANCE = 20;

/**
 * Browsers take a closed screen away at once, and the second of two quick taps on its button would hit
 * whatever lies below. Phones let it slide away first.
 */
export function dropSecondTaps(): () => void {
	let last = { time: Number.NEGATIVE_INFINITY, x: 0, y: 0, screen: '' };
	const look = (event: MouseEvent) => {
		const { timeStamp: time, clientX: x, clientY: y } = event;
		const isSecond = time - last.time < TIME && Math.hypot(x - last.x, y - last.y) < DISTANCE;
		if (isSecond && !isScreenOpen(last.screen)) {
			event.preventDefault();
			event.stopImmediatePropagation();
		} else if (event.type === 'click') {
			const screen = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;
			last = { time, x, y, screen: screen ?? '' };
		}
	};
	// Fields and lists of browsers open with the first half of a tap.
	const events = ['mousedown', 'click'] as const;
	for (const event of events) window.addEventListener(event, look, true);
	return () => {
		for (const event of events) window.removeEventListener(event, look, true);
	};
}
