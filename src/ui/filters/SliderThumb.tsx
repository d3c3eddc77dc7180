import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { asSlider } from '../buttons/spokenRoles';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';

interface SliderScale {
	min: number;
	max: number;
	step: number;
}

const within = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

/** The position of a value on the track, from 0 to 1. */
export const placeOf = (value: number, { min, max }: SliderScale) =>
	within((value - min) / (max - min), 0, 1);

/**
 * The step nearest to a position on the track. The right end is always `max`, even between two
 * steps.
 */
function valueAt(place: number, { min, max, step }: SliderScale) {
	if (place >= 1) return max;
	return within(min + Math.round((place * (max - min)) / step) * step, min, max);
}

interface Props {
	label: string;
	value: number;
	/** The value for screen readers. */
	text: string;
	scale: SliderScale;
	/** Keeps the thumb from passing the other one. */
	limits: { from: number; to: number };
	trackLength: number;
	disabled: boolean;
	isOnTop: boolean;
	onMove: (value: number) => void;
}

const TOUCH_SIZE = 44;

export function SliderThumb({
	label,
	value,
	text,
	scale,
	limits,
	trackLength,
	disabled,
	isOnTop,
	onMove,
}: Props) {
	const start = useRef({ pageX: 0, place: 0 });

	const moveTo = (wanted: number) => {
		const next = Math.min(limits.to, Math.max(limits.from, wanted));
		if (next !== value) onMove(next);
	};
	const drag = ({ nativeEvent }: GestureResponderEvent) => {
		const distance = nativeEvent.pageX - start.current.pageX;
		moveTo(valueAt(start.current.place + distance / trackLength, scale));
	};
	const moveBySteps = (steps: number) =>
		moveTo(valueAt(placeOf(value + steps * scale.step, scale), scale));

	// For browsers: React Native's types don't include keyboard events.
	const keys = {
		tabIndex: 0 as const,
		onKeyDown(event: { key: string; preventDefault: () => void }) {
			const steps = stepsOfKey[event.key];
			if (disabled || !steps) return;
			event.preventDefault();
			moveBySteps(steps);
		},
	};

	return (
		<View
			{...asSlider}
			accessible
			aria-disabled={disabled}
			aria-label={label}
			aria-valuemax={scale.max}
			aria-valuemin={scale.min}
			aria-valuenow={value}
			aria-valuetext={text}
			onAccessibilityAction={({ nativeEvent }) =>
				moveBySteps(nativeEvent.actionName === 'increment' ? 1 : -1)
			}
			onResponderGrant={({ nativeEvent }) => {
				start.current = { pageX: nativeEvent.pageX, place: placeOf(value, scale) };
				// Otherwise Android's scroll views take over the gesture without asking.
				return true;
			}}
			onResponderMove={drag}
			// Keeps the surrounding list from taking over the gesture.
			onResponderTerminationRequest={() => false}
			onStartShouldSetResponder={() => !disabled}
			style={[
				styles.touchArea,
				browserTouches,
				{ left: `${placeOf(value, scale) * 100}%`, zIndex: isOnTop ? 1 : 0 },
			]}
			{...keys}
		>
			<Picture size={28} source={Images.filters.sliderKnob} />
		</View>
	);
}

const stepsOfKey: Partial<Record<string, number>> = {
	ArrowRight: 1,
	ArrowUp: 1,
	PageUp: 10,
	End: Number.POSITIVE_INFINITY,
	ArrowLeft: -1,
	ArrowDown: -1,
	PageDown: -10,
	Home: Number.NEGATIVE_INFINITY,
};

/** Horizontal moves belong to the slider, vertical ones scroll the page. */
const browserTouches = { cursor: 'pointer' as const, touchAction: 'pan-y' };

const styles = StyleSheet.create({
	touchArea: {
		alignItems: 'center',
		borderRadius: TOUCH_SIZE / 2,
		height: TOUCH_SIZE,
		justifyContent: 'center',
		marginLeft: -TOUCH_SIZE / 2,
		position: 'absolute',
		userSelect: 'none',
		width: TOUCH_SIZE,
	},
});
