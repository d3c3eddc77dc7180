import { useState } from 'react';
import {
	Animated,
	Pressable,
	type PressableProps,
	type StyleProp,
	type ViewStyle,
} from 'react-native';
import { onUILayer } from '../theme/onUILayer';

type Props = Omit<PressableProps, 'style' | 'onPressIn' | 'onPressOut'> & {
	style?: StyleProp<ViewStyle>;
	/** Opacity while pressed. */
	activeOpacity?: number;
};

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** A tap target that shrinks slightly and dims while it is pressed. */
export function AnimatedTouchableOpacity({ style, activeOpacity = 0.85, ...touchable }: Props) {
	const [pressed] = useState(() => new Animated.Value(0));
	const move = (from: number, to: number) => () => {
		pressed.setValue(from);
		Animated.timing(pressed, { toValue: to, duration: 100, ...onUILayer }).start();
	};
	const between = (rest: number, full: number) =>
		pressed.interpolate({ inputRange: [0, 1], outputRange: [rest, full] });
	return (
		<AnimatedPressable
			accessibilityRole="button"
			{...touchable}
			onPressIn={move(0, 1)}
			onPressOut={move(1, 0)}
			style={[
				style,
				{ transform: [{ scale: between(1, 0.97) }] },
				activeOpacity < 1 && { opacity: between(1, activeOpacity) },
			]}
		/>
	);
}
