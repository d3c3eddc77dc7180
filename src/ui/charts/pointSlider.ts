import type { GestureResponderEvent } from 'react-native';
import { asSlider } from '../buttons/spokenRoles';

interface Drag {
	/** Gets the finger's distance in points from the view's left edge, from the first touch on. */
	onDrag: (x: number) => void;
	onRelease: (x: number) => void;
	/** The system has interrupted the gesture, for example for a call. */
	onCancel: () => void;
}

/** Touch handlers for a chart that follows a finger. They keep the page from scrolling. */
export const followFinger = ({ onDrag, onRelease, onCancel }: Drag) => ({
	onStartShouldSetResponder: () => true,
	onResponderGrant({ nativeEvent }: GestureResponderEvent) {
		onDrag(nativeEvent.locationX);
		// Otherwise Android's scroll views take over the gesture without asking.
		return true;
	},
	onResponderMove: ({ nativeEvent }: GestureResponderEvent) => onDrag(nativeEvent.locationX),
	onResponderRelease: ({ nativeEvent }: GestureResponderEvent) => onRelease(nativeEvent.locationX),
	onResponderTerminate: onCancel,
	onResponderTerminationRequest: () => false,
});

/** For the style of a chart with `followFinger`, which needs it in browsers. */
export const browserTouches = { cursor: 'pointer' as const, touchAction: 'none' };

interface Points {
	count: number;
	/** The selected point; -1 for none. */
	index: number;
	/** What a screen reader says for the selected point. */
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
		...asSlider,
		accessible: true,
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
		tabIndex: 0 as const,
	};
}
