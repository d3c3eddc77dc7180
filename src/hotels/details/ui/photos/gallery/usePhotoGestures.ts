/*
 * Combines double tap, pinch, moving and pulling down for one photo, and adds the mouse wheel.
 * They all work on the same scale and offsets, from which the returned style is built. The scale
 * decides which drag applies: a zoomed photo is moved, an unzoomed one can be pulled down, and
 * other drags fail so that the pager can take them.
 */
import { Gesture, State } from 'react-native-gesture-handler';
import {
	type SharedValue,
	useAnimatedReaction,
	useAnimatedStyle,
	useSharedValue,
	withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { closesGallery, isZoomed, judgeDrag, limitScale, MIN_SCALE } from '../../../model/gallery';
import { useWheel } from './useWheel';

const DOUBLE_TAP_SCALE = 2;
const DOUBLE_TAP_SPRING_CONFIG = { damping: 28, mass: 1, stiffness: 260 };

/** Points that the finger may drift sideways while pulling a photo down. */
const PULL_DRIFT = 60;

interface Props {
	isActive: boolean;
	/**
	 * Shared by all photos of the gallery, so only the active one may add it to its position.
	 */
	pull: SharedValue<number>;
	onRequestClose: () => void;
	onZoom: (isZoomed: boolean) => void;
}

/** The gestures on a photo and the style that follows them. All of it runs on the UI thread. */
export function usePhotoGestures({ isActive, pull, onRequestClose, onZoom }: Props) {
	const scale = useSharedValue(MIN_SCALE);
	// The scale when a pinch begins. Each pinch reports its factor starting from 1, so a factor of
	// 1.5 on a photo at 2 asks for 3, which `limitScale` then bounds.
	const baseScale = useSharedValue(MIN_SCALE);
	const x = useSharedValue(0);
	const y = useSharedValue(0);
	const start = useSharedValue({ x: 0, y: 0 });
	const touch = useSharedValue<{ x: number; y: number } | undefined>(undefined);

	const centre = () => {
		'worklet';
		x.set(withSpring(0, DOUBLE_TAP_SPRING_CONFIG));
		y.set(withSpring(0, DOUBLE_TAP_SPRING_CONFIG));
	};
	useAnimatedReaction(
		() => isZoomed(scale.get()),
		(isLarge, wasLarge) => {
			// The first run has no earlier value and must not report a zoom. Later only a change
			// counts, not each step of the scale.
			if (wasLarge === null || isLarge === wasLarge) return;
			if (!isLarge) centre();
			// `onZoom` sets React state, so it has to leave the UI thread.
			scheduleOnRN(onZoom, isLarge);
		},
	);

	const doubleTap = Gesture.Tap()
		.enabled(isActive)
		.maxDistance(20)
		.numberOfTaps(2)
		.onEnd((_, isDone) => {
			if (!isDone) return;
			const isLarge = scale.get() > MIN_SCALE;
			scale.set(withSpring(isLarge ? MIN_SCALE : DOUBLE_TAP_SCALE, DOUBLE_TAP_SPRING_CONFIG));
			// Starts together with the shrinking, before the reaction above notices that the photo
			// is no longer zoomed.
			if (isLarge) centre();
		});

	const pinch = Gesture.Pinch()
		.enabled(isActive)
		.onStart(() => baseScale.set(scale.get()))
		.onUpdate((fingers) => scale.set(limitScale(baseScale.get() * fingers.scale)));

	const move = Gesture.Pan()
		.enabled(isActive)
		.manualActivation(true)
		.onTouchesMove((_, decide) => {
			if (isZoomed(scale.get())) decide.activate();
			else decide.fail();
		})
		.onStart(() => start.set({ x: x.get(), y: y.get() }))
		.onUpdate(({ translationX, translationY }) => {
			if (!isZoomed(scale.get())) return;
			x.set(start.get().x + translationX);
			y.set(start.get().y + translationY);
		});

	const pullDown = Gesture.Pan()
		.enabled(isActive)
		.manualActivation(true)
		.maxPointers(1)
		.onTouchesDown(({ allTouches: [finger] }) => {
			touch.set(finger && { x: finger.x, y: finger.y });
		})
		.onTouchesMove(({ allTouches: [finger], state }, decide) => {
			// Once it has started, the pull may leave the straight line.
			if (state === State.ACTIVE) return;
			const from = touch.get();
			// A zoomed photo fails at once and is left to `move`. Results other than `pull` and
			// `other` decide nothing yet, and the next movement is judged again from the same
			// starting point.
			const way =
				finger && from && !isZoomed(scale.get())
					? judgeDrag(finger.x - from.x, finger.y - from.y)
					: 'other';
			if (way === 'pull') decide.activate();
			if (way === 'other') decide.fail();
		})
		.onUpdate(({ translationX, translationY }) => {
			if (!isZoomed(scale.get()) && translationY > 0 && Math.abs(translationX) < PULL_DRIFT) {
				pull.set(translationY);
			}
		})
		.onFinalize(({ velocityY }, isDone) => {
			// On closing, `pull` keeps its value, so the photo does not jump back first. A pull
			// that was too weak or was interrupted springs back to 0.
			if (isDone && !isZoomed(scale.get()) && closesGallery(pull.get(), velocityY)) {
				scheduleOnRN(onRequestClose);
			} else if (pull.get() > 0) {
				pull.set(withSpring(0));
			}
		});

	return {
		gesture: Gesture.Simultaneous(doubleTap, pinch, move, pullDown),
		style: useAnimatedStyle(() => ({
			transform: [
				{ translateX: x.get() },
				{ translateY: y.get() + (isActive ? pull.get() / 2 : 0) },
				{ scale: scale.get() },
			],
		})),
		wheel: useWheel((factor) => scale.set(limitScale(scale.get() * factor))),
	};
}
