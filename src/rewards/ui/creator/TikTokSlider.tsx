/*
 * Slider with one stop per tier, a credit bubble above it and the view counts below. The parent
 * owns the chosen index and passes it as value; useSliderThumb takes it with the measured width,
 * the number of stops and onChange, and gives back the thumb's offset, the gesture and moveTo.
 * Thumb, fill, bubble and pointer derive their translation from that one shared offset in animated
 * styles, so they move together without a render per frame, while the texts follow value.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
	type SharedValue,
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from 'react-native-reanimated';
import { customCompactFormat } from '@/core/text/numbers';
import { creditText, type SponsoredTier } from '@/core/user/SponsoredProgram';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { pointSlider } from '@/ui/charts/pointSlider';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { THUMB_IMAGE_WIDTH } from '../../model/creator/sliderStops';
import { timingConfig, useSliderThumb } from './useSliderThumb';

const TRIANGLE_HEIGHT = 5;
const TRIANGLE_WIDTH = 6;
/**
 * Wider than the thumb, and offset by negative margins. If the thumb were 30 wide, each side would
 * get (30 - 60) / 2 = -15, so a label would take 30 in the row while its text had 60.
 */
const LABEL_WIDTH = 60;

interface Props {
	tiers: readonly SponsoredTier[];
	/** Index of the chosen tier. */
	value: number;
	onChange: (index: number) => void;
}

/** Shows what a number of views would earn. */
export function TikTokSlider({ tiers, value, onChange }: Props) {
	const styles = getStyles(useTheme());
	// Stays 0 until the first layout, so the thumb, the fill and the bubble must cope with a
	// slider that has no width yet.
	const [width, setWidth] = useState(0);
	// Undefined when the list is empty or the index lies outside it; the uses below therefore read
	// it with ?. and show 0 views.
	const tier = tiers[value];
	const stops = { width, count: tiers.length };
	const { thumb, gesture, moveTo } = useSliderThumb(stops, value, onChange);
	const thumbStyle = useAnimatedStyle(() => ({ transform: [{ translateX: thumb.get() }] }));
	// The fill is as wide as the track and is shifted left until its right end sits under the
	// middle of the thumb; the track clips the rest. For example, with a width of 300, a thumb of
	// 30 and an offset of 100, the shift is 100 + 15 - 300 = -185, which leaves 115 visible.
	const fillStyle = useAnimatedStyle(() => ({
		transform: [{ translateX: thumb.get() + THUMB_IMAGE_WIDTH / 2 - width }],
	}));

	return (
		<View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
			<CreditBubble text={creditText(tier?.credits)} thumb={thumb} width={width} />
			<GestureDetector gesture={gesture} touchAction="pan-y">
				<View
					{...pointSlider({
						count: tiers.length,
						index: value,
						text: `${customCompactFormat(tier?.tier ?? 0)}, ${creditText(tier?.credits)}`,
						onStep: moveTo,
					})}
					aria-label={LocalizedStrings.flights.booking.confirmation.tiktok.landing.simulateHeader}
					style={styles.touchArea}
				>
					<View style={styles.track}>
						<Animated.View style={[styles.fill, fillStyle]} />
					</View>
					<Animated.View style={[styles.thumb, thumbStyle]} />
				</View>
			</GestureDetector>
			<SliderLabels tiers={tiers} />
		</View>
	);
}

interface BubbleProps {
	text: string;
	thumb: SharedValue<number>;
	/** Width of the slider, within which the bubble stays. */
	width: number;
}

/** The credit of the chosen tier, above the thumb. */
function CreditBubble({ text, thumb, width }: BubbleProps) {
	const styles = getStyles(useTheme());
	// Measured after layout and then animated, so the bubble glides to its new place when a longer
	// or shorter credit changes its width.
	const bubbleTextContainerWidth = useSharedValue(0);
	const boxStyle = useAnimatedStyle(() => {
		// Centres the bubble on the thumb, then keeps it within the slider. With a thumb of 30, a
		// bubble of 80 and a width of 300, offset 100 gives 75; offset 0 gives -25, raised to 0;
		// offset 270 gives 245, lowered to the room of 220.
		const centred = thumb.get() + (THUMB_IMAGE_WIDTH - bubbleTextContainerWidth.get()) / 2;
		// Not below 0, which would otherwise happen before the slider is measured or when the
		// bubble is wider than it.
		const room = Math.max(0, width - bubbleTextContainerWidth.get());
		return { transform: [{ translateX: Math.max(0, Math.min(centred, room)) }] };
	});
	// Not clamped like the box, so the pointer still marks the middle of the thumb when the bubble
	// has stopped at an edge.
	const pointerStyle = useAnimatedStyle(() => ({
		transform: [{ translateX: thumb.get() + (THUMB_IMAGE_WIDTH - TRIANGLE_WIDTH) / 2 }],
	}));
	// Hidden from screen readers, because the text handed to pointSlider already includes this
	// credit.
	return (
		<View aria-hidden style={styles.bubble}>
			<Animated.View
				onLayout={({ nativeEvent }) =>
					bubbleTextContainerWidth.set(withTiming(nativeEvent.layout.width, timingConfig))
				}
				style={[styles.box, boxStyle]}
			>
				<Text style={styles.credit}>{text}</Text>
			</Animated.View>
			<Animated.View style={[styles.pointer, pointerStyle]} />
		</View>
	);
}

/** The views of each tier, below its stop. */
function SliderLabels({ tiers }: Pick<Props, 'tiers'>) {
	// The view count serves as the key of a label, so no two tiers may share one.
	const styles = getStyles(useTheme());
	return (
		<View aria-hidden style={styles.labels}>
			{tiers.map(({ tier }) => (
				<View key={tier} style={styles.label}>
					<Text numberOfLines={1} style={styles.labelText}>
						{customCompactFormat(tier)}
					</Text>
				</View>
			))}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		bubble: { alignItems: 'flex-start', marginBottom: 12 },
		box: {
			backgroundColor: colors.action,
			borderRadius: Radius.medium,
			paddingHorizontal: Space.m,
			paddingVertical: Space.xs,
		},
		credit: { color: colors.textOnColor, fontFamily: Fonts.bold, fontSize: 16, lineHeight: 22 },
		pointer: {
			borderColor: 'transparent',
			borderLeftWidth: TRIANGLE_WIDTH / 2,
			borderRightWidth: TRIANGLE_WIDTH / 2,
			borderTopColor: colors.action,
			borderTopWidth: TRIANGLE_HEIGHT,
			height: 0,
			width: 0,
		},
		/** The track, with room around it for touches. */
		touchArea: { cursor: 'pointer', height: 34, justifyContent: 'center' },
		track: {
			backgroundColor: colors.unselected,
			borderRadius: 5,
			height: 10,
			overflow: 'hidden',
		},
		fill: { backgroundColor: colors.action, height: 10, width: '100%' },
		thumb: {
			backgroundColor: colors.surface,
			borderColor: colors.action,
			borderRadius: THUMB_IMAGE_WIDTH / 2,
			borderWidth: 3,
			height: THUMB_IMAGE_WIDTH,
			position: 'absolute',
			width: THUMB_IMAGE_WIDTH,
		},
		labels: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 20 },
		/** As wide as the thumb, so that each label is centred below its stop. */
		label: {
			alignItems: 'center',
			marginHorizontal: (THUMB_IMAGE_WIDTH - LABEL_WIDTH) / 2,
			transform: [{ rotate: '-60deg' }],
			width: LABEL_WIDTH,
		},
		labelText: { ...Typography.label, color: colors.mutedText },
	}),
);
