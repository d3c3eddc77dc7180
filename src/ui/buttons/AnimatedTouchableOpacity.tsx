import { useState } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

type Props = Omit<PressableProps, 'style' | 'onPressIn' | 'onPressOut'> & {
	style?: StyleProp<ViewStyle>;
	/** Opacity while pressed. */
	activeOpacity?: number;
};

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** A tap target that shrinks slightly and dims while it is pressed. */
export function AnimatedTouchableOpacity({ style, activeOpacity = 0.85, ...touchable }: Props) {
	const [isPressed, setIsPressed] = useState(false);
	return (
		<AnimatedPressable
			accessibilityRole="button"
			{...touchable}
			onPressIn={() => setIsPressed(true)}
			onPressOut={() => setIsPressed(false)}
			style={[
				style,
				{
					transform: [{ scale: isPressed ? 0.97 : 1 }],
					transitionProperty: ['transform', 'opacity'],
					transitionDuration: 100,
				},
				isPressed && activeOpacity < 1 && { opacity: activeOpacity },
			]}
		/>
	);
}
