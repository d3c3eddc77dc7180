import { Animated } from 'react-native';
import { onUILayer } from './onUILayer';

/** An `onScroll` handler that writes the vertical scroll position to an animated value. */
export const followScroll = (offset: Animated.Value) =>
	Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], onUILayer);
