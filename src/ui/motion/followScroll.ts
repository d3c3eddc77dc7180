import type { Animated, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * An `onScroll` handler that writes the vertical scroll position to an animated value. Browsers
 * send a last event shortly after the scrolling ends. If another screen covers this one by then, it
 * has no size and would report 0.
 */
export const followScroll =
	(offset: Animated.Value) =>
	({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
		const { contentOffset, layoutMeasurement } = nativeEvent;
		if (layoutMeasurement.height > 0) offset.setValue(contentOffset.y);
	};
