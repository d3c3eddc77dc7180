import type { Animated, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * For `onScroll`: the value is how far the view is scrolled down. Browsers tell it once more shortly after the last
 * move; a screen that another one covers by then has no size any more, and would seem to be at its top.
 */
export const followScroll =
	(offset: Animated.Value) =>
	({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
		const { contentOffset, layoutMeasurement } = nativeEvent;
		if (layoutMeasurement.height > 0) offset.setValue(contentOffset.y);
	};
