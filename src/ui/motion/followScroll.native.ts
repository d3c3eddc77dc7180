import { Animated } from 'react-native';
import { onUILayer } from './onUILayer';

/** For `onScroll`: the value is how far the view is scrolled down. */
export const followScroll = (offset: Animated.Value) =>
	Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], onUILayer);
