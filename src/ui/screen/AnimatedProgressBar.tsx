/*
 * Draws a one-point-high strip in which a gradient travels from left to right and starts again
 * with each loop. The loop's progress drives a transform, so the strip's own size stays the same
 * while the gleam moves.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useLoop } from '../motion/useLoop';
import { Colors, DarkColors } from '../theme/Colors';
import { useTheme } from '../theme/theme';

/** A gleam along the lower edge of a header while more results load. */
export function AnimatedProgressBar() {
	const theme = useTheme();
	const window = useWindowDimensions();
	const width = Math.floor((window.width * 4) / 5);
	const progress = useLoop(900);
	// At 0 the gleam ends where the window begins, and at 1 it starts where the window ends, so
	// the jump back is out of sight. A window 400 wide gives a gleam of 320 that moves from -320
	// to 400.
	const translateX = progress.interpolate({
		inputRange: [0, 1],
		outputRange: [-width, window.width],
	});
	const background = theme === 'dark' ? DarkColors.whiteTwo : Colors.whiteTwo;
	return (
		<View aria-label={LocalizedStrings.hotel.loading} role="progressbar" style={styles.edge}>
			<Animated.View style={{ transform: [{ translateX }], width }}>
				<LinearGradient
					colors={[background, Colors.clearBlue]}
					end={{ x: 1, y: 0 }}
					start={{ x: 0, y: 0 }}
					style={styles.gleam}
				/>
			</Animated.View>
		</View>
	);
}

const styles = StyleSheet.create({
	edge: { height: 1, overflow: 'hidden' },
	gleam: { height: 1 },
});
