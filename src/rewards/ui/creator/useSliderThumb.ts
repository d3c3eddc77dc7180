/*
 * Turns touches and direct moves into the chosen stop of a slider. Drag, tap and `moveTo` all
 * write `thumbIndex`, and a reaction then animates `thumb` to the place of that stop, also when
 * the width or count of stops changes.
 */
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
	placeOfStop,
	type Stops,
	stopAt,
	THUMB_IMAGE_WIDTH,
} from '../../model/creator/sliderStops';

export const timingConfig = { duration: 100 };

/** The position of the thumb and the gestures that move it, without rendering. */
export function useSliderThumb(stops: Stops, value: number, onChoose: (index: number) => void) {
	// `value` only sets the first stop, as a shared value ignores later arguments; `moveTo`
	// changes it afterwards.
	const thumbIndex = useSharedValue(value);
	const thumb = useSharedValue(0);
	const isTouchInThumbRange = useSharedValue(false);
	useAnimatedReaction(
		() => placeOfStop(thumbIndex.get(), stops),
		(place) => thumb.set(withTiming(place, timingConfig)),
		[stops.width, stops.count],
	);

	const onActiveSlider = (x: number) => {
		'worklet';
		const next = stopAt(x, stops);
		// A drag reports many positions within one stop, so `onChoose` runs only when the stop
		// changes.
		if (next === thumbIndex.get()) return;
		thumbIndex.set(next);
		scheduleOnRN(onChoose, next);
	};
	const drag = Gesture.Pan()
		.activeOffsetX([-4, 4])
		.failOffsetY([-12, 12])
		.onBegin(({ x }) => {
			const distance = Math.abs(x - placeOfStop(thumbIndex.get(), stops));
			// Decided once per drag: one that begins further than a thumb's width from the thumb's
			// place never moves it.
			isTouchInThumbRange.set(distance <= THUMB_IMAGE_WIDTH);
		})
		.onUpdate(({ x }) => {
			if (isTouchInThumbRange.get()) onActiveSlider(x);
		});
	const tap = Gesture.Tap().onEnd(({ x }, isDone) => {
		if (isDone) onActiveSlider(x);
	});
	return {
		thumb,
		gesture: Gesture.Race(drag, tap),
		moveTo(index: number) {
			thumbIndex.set(index);
			onChoose(index);
		},
	};
}
