/*
 * Provides the round, titled button of the stories row and a placeholder with the same
 * measurements. The caller supplies the content of the circle and sizes it with innerCircleSize,
 * while the ring, the title and the entrance animation are handled here. Each button plays its
 * entrance when it mounts.
 */
import type { ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { AnimatedTouchableOpacity } from '@/ui/buttons/AnimatedTouchableOpacity';
import { useAnimatedNumber } from '@/ui/motion/useAnimatedNumber';
import { Shimmer } from '@/ui/screen/Shimmer';
import { FittedText } from '@/ui/text/FittedText';
import { Fonts, Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';

/** Size of the picture; a ring surrounds it. */
export const innerCircleSize = 56;

/**
 * The border takes 2 points on each side, which leaves 60 inside. A picture of 56 therefore has a
 * gap of 2 points all around.
 */
const ringSize = 64;

interface Props {
	title: string;
	onPress: () => void;
	/** Should fill the circle. */
	children: ReactNode;
}

/** The round button of a story group or the newsletter. */
export function AvatarCircle({ title, onPress, children }: Props) {
	const styles = getStyles(useTheme());
	const style = useEntrance();
	return (
		<Animated.View style={[styles.column, style]}>
			<AnimatedTouchableOpacity accessibilityLabel={title} onPress={onPress} style={styles.button}>
				<View style={styles.ring}>{children}</View>
				<FittedText numberOfLines={2} style={styles.title}>
					{title}
				</FittedText>
			</AnimatedTouchableOpacity>
		</Animated.View>
	);
}

/** Shown while a story group loads. */
export function AvatarPlaceholder() {
	// The empty title view keeps its minimum height, so the row is as high as with real buttons
	// and the content below doesn't jump when they replace it.
	const styles = getStyles(useTheme());
	return (
		<View style={styles.column}>
			<View style={styles.button}>
				<View style={styles.place}>
					<Shimmer />
				</View>
				<View style={styles.title} />
			</View>
		</View>
	);
}

/** Slides in from the right while growing. */
function useEntrance() {
	// One number runs from 0 to 1 in 300 ms and drives opacity, position and size together.
	const progress = useAnimatedNumber(1, {
		from: 0,
		duration: 300,
		easing: Easing.out(Easing.ease),
	});
	// Maps the progress to a range of its own: halfway, from(40, 0) gives 20 and from(0.4, 1)
	// gives 0.7.
	const from = (start: number, end: number) =>
		progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
	// The shift comes before the scale. In the opposite order it would be scaled too, and start at
	// 16 points instead of 40.
	return { opacity: progress, transform: [{ translateX: from(40, 0) }, { scale: from(0.4, 1) }] };
}

/**
 * The title's minimum height of 26 is two lines of 13, so titles of one and two lines take the
 * same space.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		column: { marginLeft: 15, width: ringSize },
		button: { alignItems: 'center', gap: Space.xs },
		ring: {
			alignItems: 'center',
			borderColor: colors.accent,
			borderRadius: ringSize / 2,
			borderWidth: 2,
			height: ringSize,
			justifyContent: 'center',
			width: ringSize,
		},
		place: {
			borderRadius: ringSize / 2,
			height: ringSize,
			opacity: 0.5,
			overflow: 'hidden',
			width: ringSize,
		},
		title: {
			color: colors.text,
			fontFamily: Fonts.medium,
			fontSize: 10,
			lineHeight: 13,
			minHeight: 26,
			textAlign: 'center',
		},
	}),
);
