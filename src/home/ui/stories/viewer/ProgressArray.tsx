import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { onUILayer } from '@/ui/motion/onUILayer';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { Space } from '@/ui/theme/theme';
import { storiesProgressbarHeight } from './storyLayout';

/** Milliseconds until a paused story continues by itself. */
const LONGEST_HOLD = 50_000;

export interface Play {
	/** Milliseconds for each story. */
	duration: number;
	/** A finger holds the story, or it waits for the first touch. */
	isPaused: boolean;
	/** Another screen, a link or another app covers the stories, or a screen reader reads them. */
	isAway: boolean;
	onEnd: () => void;
}

interface Props extends Play {
	count: number;
	index: number;
	/** The story's picture is visible. */
	hasBegun: boolean;
}

/** One progress bar for each story of a group. */
export function ProgressArray({ count, index, hasBegun, ...play }: Props) {
	const opacity = useHiddenWhile(play.isPaused);
	return (
		<Animated.View
			style={[styles.row, { opacity }]}
			testID={TestIDGenerator.Stories.container.progressArray.container}
		>
			{[...Array(count).keys()].map((place) => (
				<View key={place} style={styles.track}>
					{place < index && <View style={styles.fill} />}
					{place === index && hasBegun && <ProgressBar {...play} />}
				</View>
			))}
		</Animated.View>
	);
}

/** Hides the bars while the story is held, to show the whole picture. They reappear at once. */
function useHiddenWhile(isPaused: boolean) {
	const [opacity] = useState(() => new Animated.Value(1));
	useEffect(() => {
		if (!isPaused) return;
		const fade = Animated.timing(opacity, { toValue: 0, delay: 500, duration: 300, ...onUILayer });
		fade.start();
		return () => {
			fade.stop();
			opacity.setValue(1);
		};
	}, [isPaused, opacity]);
	return opacity;
}

/** Fills up while the story plays. Each story mounts a new one. */
function ProgressBar({ duration, isPaused, isAway, onEnd }: Play) {
	const [scaleX] = useState(() => new Animated.Value(0));
	/** Milliseconds played so far. */
	const played = useRef(0);
	const end = useEffectEvent(onEnd);
	useEffect(() => {
		if (isAway) return;
		const left = Math.max(0, duration - played.current);
		const timer = setTimeout(() => end(), isPaused ? LONGEST_HOLD : left);
		if (isPaused) return () => clearTimeout(timer);
		const start = Date.now();
		const run = Animated.timing(scaleX, {
			toValue: 1,
			duration: left,
			easing: Easing.linear,
			...onUILayer,
		});
		run.start();
		return () => {
			clearTimeout(timer);
			run.stop();
			played.current += Date.now() - start;
		};
	}, [duration, isPaused, isAway, scaleX]);
	return <Animated.View style={[styles.fill, { transform: [{ scaleX }] }]} />;
}

const styles = StyleSheet.create({
	row: {
		alignItems: 'center',
		flexDirection: 'row',
		gap: Space.xs,
		height: storiesProgressbarHeight,
		paddingHorizontal: Space.s,
	},
	track: {
		backgroundColor: Colors.white30,
		borderRadius: 1,
		flex: 1,
		height: 2,
		overflow: 'hidden',
	},
	fill: { backgroundColor: Colors.white, height: 2, transformOrigin: 'left' },
});
