import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { pageAfterDrag } from '../../../model/stories/StoriesState';

/**
 * Points until the direction of a swipe is certain; also the minimum for closing the stories or
 * opening a link.
 */
const CLEAR = 80;

const spring = { mass: 0.2, stiffness: 60, damping: 10 };

interface Options {
	page: number;
	count: number;
	onPage: (page: number) => void;
	onSwipeUp: () => void;
	onSwipeDown: () => void;
}

/** Swiping sideways changes the page, down closes the stories, and up opens the story's link. */
export function useSwipes({ page, count, onPage, onSwipeUp, onSwipeDown }: Options) {
	const { width, height } = useWindowDimensions();
	const offset = useSharedValue(-page * width);
	const pull = useSharedValue(0);
	const start = useSharedValue({ x: 0, y: 0 });

	useEffect(() => {
		offset.set(withSpring(-page * width, spring));
	}, [offset, page, width]);

	// The gesture's translation only starts once the direction is certain, so keep the first touch as
	// well.
	const sideways = Gesture.Pan()
		.activeOffsetX([-CLEAR, CLEAR])
		.failOffsetY([-CLEAR, CLEAR])
		.onBegin(({ absoluteX: x, absoluteY: y }) => start.set({ x, y }))
		.onUpdate(({ translationX }) => offset.set(-page * width + translationX))
		.onEnd(({ absoluteX }) => {
			const next = pageAfterDrag(page, absoluteX - start.get().x, width, count);
			offset.set(withSpring(-next * width, spring));
			scheduleOnRN(onPage, next);
		});
	const upAndDown = Gesture.Pan()
		.activeOffsetY([-CLEAR, CLEAR])
		.failOffsetX([-CLEAR, CLEAR])
		.onBegin(({ absoluteX: x, absoluteY: y }) => start.set({ x, y }))
		.onUpdate(({ translationY }) => pull.set(Math.max(0, translationY)))
		.onEnd(({ absoluteY }) => {
			const way = absoluteY - start.get().y;
			if (way > CLEAR) return scheduleOnRN(onSwipeDown);
			pull.set(withTiming(0));
			if (way < -CLEAR) scheduleOnRN(onSwipeUp);
		});

	const shrunk = (points: number) => {
		'worklet';
		return 1 - (0.2 * points) / height;
	};
	return {
		width,
		gesture: Gesture.Race(sideways, upAndDown),
		ground: useAnimatedStyle(() => ({ opacity: shrunk(pull.get()) })),
		content: useAnimatedStyle(() => ({
			opacity: shrunk(pull.get()),
			transform: [{ translateY: pull.get() }, { scaleX: shrunk(pull.get()) }],
		})),
		strip: useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] })),
	};
}
