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
