import type { GestureResponderEvent } from 'react-native';

interface Drag {
	/** Told the distance in points from the view's left edge, from the first touch on. */
	onDrag: (x: number) => void;
	onRelease: (x: number) => void;
	/** The system has taken the finger away, for example for a call. */
	onCancel: () => void;
}

/** For a chart that follows a finger: the page around takes it over neither on phones nor in browsers. */
export const followFinger = ({ onDrag, onRelease, onCancel }: Drag) => ({
	onStartShouldSetResponder: () => true,
	onResponderGrant({ nativeEvent }: GestureResponderEvent) {
		onDrag(nativeEvent.locationX);
		// Else Android's scroll views take the finger away without asking.
		return true;
	},
	onResponderMove: ({ nativeEvent }: GestureResponderEvent) => onDrag(nativeEvent.locationX),
	onResponderRelease: ({ nativeEvent }: GestureResponderEvent) => onRelease(nativeEvent.locationX),
	onResponderTerminate: onCancel,
	onResponderTerminationRequest: () => false,
});

/** Belongs to the style of such a chart. */
export const browserTouches = { cursor: 'pointer' as const, touchAction: 'none' };

interface Points {
	count: number;
	/** The point that is shown; -1 for none. */
	index: number;
	/** What a screen reader reads of it. */
	text: string | undefined;
	onStep: (index: number) => void;
}

/** Lets the arrow keys and screen readers go through the points of a chart, one by one. */
export function pointSlider({ count, index, text, onStep }: Points) {
	const step = (steps: number) => {
		const next = Math.max(0, index + steps);
		if (next < count) onStep(next);
	};
	return {
		accessible: true,
		accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
		'aria-valuemax': count - 1,
		'aria-valuemin': 0,
		'aria-valuenow': Math.max(0, index),
		'aria-valuetext': text,
		onAccessibilityAction: ({ nativeEvent }: { nativeEvent: { actionName: string } }) =>
			step(nativeEvent.actionName === 'increment' ? 1 : -1),
		onKeyDown(event: { key: string; preventDefault: () => void }) {
			const steps = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 }[event.key];
			if (!steps) return;
			event.preventDefault();
			step(steps);
		},
		role: 'slider' as const,
		tabIndex: 0 as const,
	};
}
