/*
 * Draws a level's clock: a number inside a ring that empties steadily. The two are independent,
 * since the number is whatever the caller passes as `time`, while the ring follows its own
 * animation from the moment `isRunning` is true. A full ring needs a new instance, which the
 * caller gets by changing the key.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import {
	Animated,
	Easing,
	type StyleProp,
	StyleSheet,
	Text,
	View,
	type ViewStyle,
} from 'react-native';
import Svg, { Circle, LinearGradient, Stop } from 'react-native-svg';
import { onUILayer } from '@/ui/motion/onUILayer';
import { Colors } from '@/ui/theme/Colors';
import { Fonts } from '@/ui/theme/theme';
import { levelTimeout } from '../../model/gameRules';

export const timerSize = 46;
const strokeWidth = 4;
/**
 * The stroke is centred on the radius, so half of it lies outside: (46 - 4) / 2 = 21, plus 2 of
 * the stroke, reaches exactly 23, the edge of the drawing. A larger radius would be clipped.
 */
const radius = (timerSize - strokeWidth) / 2;
const circumference = 2 * Math.PI * radius;
const center = timerSize / 2;
const ring = { cx: center, cy: center, fill: 'none', r: radius, strokeWidth };

// `Animated` adds `collapsable`, which the circle would hand on to the page.
const AnimatedCircle = Animated.createAnimatedComponent(
	({ collapsable, ...circle }: ComponentProps<typeof Circle> & { collapsable?: boolean }) => (
		<Circle {...circle} />
	),
);

interface Props {
	/** Seconds. */
	time: number;
	isRunning: boolean;
	style?: StyleProp<ViewStyle>;
}

/**
 * The remaining time of a level. The ring is empty only shortly after the level's end, and doesn't
 * restart.
 */
export function LevelCountdown({ time, isRunning, style }: Props) {
	const [progress] = useState(() => new Animated.Value(0));
	// Stopping leaves the value where it is, so the ring freezes when the level is no longer
	// running. A later run goes on from that value and takes the whole duration for the rest.
	useEffect(() => {
		if (!isRunning) return;
		// Two seconds longer than the level: if the timeout were 10, the run would take 12, and a
		// sixth of the ring would be left when the time is up.
		const run = Animated.timing(progress, {
			toValue: 1,
			duration: (levelTimeout + 2) * 1000,
			easing: Easing.linear,
			...onUILayer,
		});
		run.start();
		return () => run.stop();
	}, [progress, isRunning]);
	// One dash covers the whole ring and is followed by a gap of the same length. Shifting them
	// uncovers the gap: at 0 the ring is full, at 0.5 the offset is about 66 of 132 and half is
	// left, at 1 it is empty.
	const strokeDashoffset = progress.interpolate({
		inputRange: [0, 1],
		outputRange: [0, circumference],
	});
	return (
		<View role="timer" style={[styles.circle, style]}>
			<View style={styles.ring}>
				<Svg height={timerSize} width={timerSize}>
					<LinearGradient id="time" x1="0" x2="1" y1="0" y2="0">
						<Stop offset="0" stopColor="#27BED2" />
						<Stop offset="1" stopColor="#188088" />
					</LinearGradient>
					<Circle {...ring} stroke="#24214F" />
					<AnimatedCircle
						{...ring}
						stroke="url(#time)"
						strokeDasharray={[circumference, circumference]}
						strokeDashoffset={strokeDashoffset}
						strokeLinecap="round"
					/>
				</Svg>
			</View>
			<Text style={styles.time}>{time}</Text>
		</View>
	);
}

const styles = StyleSheet.create({
	circle: {
		alignItems: 'center',
		backgroundColor: Colors.black60,
		borderRadius: timerSize / 2,
		height: timerSize,
		justifyContent: 'center',
		width: timerSize,
	},
	/** Starts the ring at the top. */
	ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
	time: { color: Colors.white, fontFamily: Fonts.bold, fontSize: 18 },
});
