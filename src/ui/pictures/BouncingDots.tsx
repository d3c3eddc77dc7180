/*
 * Draws three dots in a row that grow and shrink endlessly, each 160 ms behind the one before it.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

type Props = { width: number; color: string };

/** Something is loading. */
export function BouncingDots({ width, color }: Props) {
	// A width of 50 gives dots of 10 with two gaps of 10, in a row 25 high.
	const side = width / 5;
	const dot = { backgroundColor: color, borderRadius: side / 2, height: side, width: side };
	return (
		<View style={[styles.row, { height: width / 2, width }]}>
			{[0, 160, 320].map((animationDelay) => (
				<Animated.View key={animationDelay} style={[dot, motion.bounce, { animationDelay }]} />
			))}
		</View>
	);
}

const styles = StyleSheet.create({
	row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
});

/**
 * From 80% on the scale stays at 0.4: a rest of 240 ms in each round.
 */
const motion = css.create({
	bounce: {
		animationDuration: 1200,
		animationIterationCount: 'infinite',
		animationName: {
			'0%': { transform: [{ scale: 0.4 }] },
			'40%': { transform: [{ scale: 1 }] },
			'80%': { transform: [{ scale: 0.4 }] },
			'100%': { transform: [{ scale: 0.4 }] },
		},
	},
});
