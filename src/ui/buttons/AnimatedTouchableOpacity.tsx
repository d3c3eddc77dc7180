import { useState } from 'react';
import {
	Animated,
	Pressable,
	type PressableProps,
	type StyleProp,
	StyleSheet,
	type ViewStyle,
} from 'react-native';
import { onUILayer } from '../motion/onUILayer';

type Props = Omit<PressableProps, 'style' | 'onPressIn' | 'onPressOut'> & {
	style?: StyleProp<ViewStyle>;
	/** The opacity while pressed. */
	activeOpacity?: number;
};

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** A tap target that shrinks slightly and dims while it is pressed. */
export function AnimatedTouchableOpacity({ style, activeOpacity = 0.85, ...touchable }: Props) {
	const [pressed] = useState(() => new Animated.Value(0));
	// A quick tap ends before the view has shrunk. Start growing back from the pressed look, so that
	// the tap can be seen.
	const move = (from: number, to: number) => () => {
		pressed.setValue(from);
		Animated.timing(pressed, { toValue: to, duration: 100, ...onUILayer }).start();
	};
	const between = (atRest: number, whilePressed: number) =>
		pressed.interpolate({ inputRange: [0, 1], outputRange: [atRest, whilePressed] });
	const { opacity = 1 } = StyleSheet.flatten(style) ?? {};
	return (
		<AnimatedPressable
			accessibilityRole="button"
			{...touchable}
			onPressIn={move(0, 1)}
			onPressOut={move(1, 0)}
			style={[
				style,
				{ transform: [{ scale: between(1, 0.97) }] },
				typeof opacity === 'number' && { opacity: between(opacity, opacity * activeOpacity) },
			]}
		/>
	);
}
