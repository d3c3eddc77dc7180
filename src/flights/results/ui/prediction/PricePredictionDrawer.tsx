/*
 * Draws the advice as a sheet at the bottom edge that slides between a single line and its open
 * height. The sheet is laid out at its full height and only moved down by the part that should
 * stay hidden. The parent owns `isExpanded`: a press on the header asks for the opposite, and the
 * new value sets the target height, the background and whether the text and chart are rendered.
 */
import { useState } from 'react';
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { useAnimatedNumber } from '@/ui/motion/useAnimatedNumber';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { isBuyAdvice, type PricePrediction } from '../../model/PricePrediction';
import { ScrubbedChart } from './ScrubbedChart';

interface Props {
	prediction: PricePrediction;
	isExpanded: boolean;
	/**
	 * Receives the wanted state. Nothing moves until the parent passes it back as `isExpanded`.
	 */
	onExpandedChange: (isExpanded: boolean) => void;
}

/** Height that the list leaves free for the drawer's first line. */
export const COMPACT_HEIGHT = 35;
/**
 * Serves both as the height of the sheet in the styles and as the open height with a chart, so the
 * two can't drift apart.
 */
const EXPANDED_HEIGHT = 300;
/**
 * Leaves 85 below the header of 35: three lines of text at a line height of 20 take 60, and 25
 * remain for padding.
 */
const WITHOUT_CHART = 120;

/** A single past price makes no chart. */
function visibleHeight(isExpanded: boolean, points: number) {
	if (!isExpanded) return COMPACT_HEIGHT;
	return points > 1 ? EXPANDED_HEIGHT : WITHOUT_CHART;
}

/** Advises whether to buy now; when pulled up, shows past prices. */
export function PricePredictionDrawer({ prediction, isExpanded, onExpandedChange }: Props) {
	const theme = useTheme();
	const styles = getStyles(theme);
	const { accent } = Roles[theme];
	const { history } = prediction;
	// Chooses the title, the description and the way the chart picture faces: without buy advice
	// the same picture is mirrored top to bottom.
	const isBuy = isBuyAdvice(prediction);
	const texts = LocalizedStrings.flights.pricePrediction;

	// Less than `EXPANDED_HEIGHT` in low windows.
	const [fullHeight, setFullHeight] = useState(EXPANDED_HEIGHT);
	// If `maxHeight` cuts the sheet to 200, the open height is 200 instead of 300, and the sheet
	// isn't lifted off the bottom edge.
	const height = Math.min(visibleHeight(isExpanded, history.length), fullHeight);
	const shownHeight = useAnimatedNumber(height, { from: 0, duration: 250 });

	// With a full height of 300, the folded sheet is moved down by 300 - 35 = 265, and an open one
	// without a chart by 180. A transform doesn't alter the layout, so sliding never changes the
	// height that `onLayout` measures.
	return (
		<Animated.View
			// Covered by another screen, the drawer has no height.
			onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setFullHeight(layout.height)}
			style={[
				styles.drawer,
				isExpanded && styles.expanded,
				{ transform: [{ translateY: Animated.subtract(fullHeight, shownHeight) }] },
			]}
		>
			<Pressable
				accessibilityRole="button"
				aria-expanded={isExpanded}
				hitSlop={{ top: 9 }}
				onPress={() => onExpandedChange(!isExpanded)}
				style={styles.header}
			>
				<Picture
					size={20}
					source={Images.flights.predictions.chart}
					style={!isBuy && styles.falling}
					tint={accent}
				/>
				<Text style={styles.title}>{isBuy ? texts.titleBuy : texts.titleWatch}</Text>
				<Picture
					size={16}
					source={Images.flights.predictions.chevronUp}
					style={isExpanded && styles.upsideDown}
					tint={accent}
				/>
			</Pressable>
			{isExpanded && (
				<View style={styles.content}>
					<Text numberOfLines={3} style={styles.description}>
						{isBuy ? texts.descriptionBuy : texts.descriptionWatch}
					</Text>
					{history.length > 1 && <ScrubbedChart history={history} />}
				</View>
			)}
		</Animated.View>
	);
}

const palette = {
	light: { ...Roles.light, folded: Colors.whiteSeven },
	dark: { ...Roles.dark, folded: DarkColors.whiteTwo },
};

const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		drawer: {
			backgroundColor: colors.folded,
			bottom: 0,
			boxShadow: '0 -1px 6px rgba(0, 0, 0, 0.12)',
			height: EXPANDED_HEIGHT,
			left: 0,
			maxHeight: '100%',
			position: 'absolute',
			right: 0,
		},
		expanded: { backgroundColor: colors.surface },
		header: {
			alignItems: 'center',
			flexDirection: 'row',
			gap: Space.s,
			height: COMPACT_HEIGHT,
			paddingHorizontal: Space.l,
		},
		falling: { transform: [{ scaleY: -1 }] },
		upsideDown: { transform: [{ rotate: '180deg' }] },
		title: { ...Typography.body, color: colors.text, flex: 1 },
		content: { flex: 1, gap: 16, paddingHorizontal: Space.l, paddingVertical: Space.m },
		description: {
			...Typography.body2,
			color: colors.mutedText,
			lineHeight: 20,
			textAlign: DeviceProfile.isPad ? 'center' : 'left',
		},
	}),
);
