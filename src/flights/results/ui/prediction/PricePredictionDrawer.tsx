import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { onUILayer } from '@/ui/motion/onUILayer';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import { isBuyAdvice, type PricePrediction } from '../../model/PricePrediction';
import { COMPACT_HEIGHT, EXPANDED_HEIGHT, visibleHeight } from './drawerHeights';
import { ScrubbedChart } from './ScrubbedChart';

interface Props {
	prediction: PricePrediction;
	width: number;
	isExpanded: boolean;
	onExpandedChange: (isExpanded: boolean) => void;
}

const PADDING = 20;
const CHART_HEIGHT = 160;

/** Whether to buy now, along the bottom edge; pulled up, how the price went. */
export function PricePredictionDrawer({ prediction, width, isExpanded, onExpandedChange }: Props) {
	const theme = useTheme();
	const styles = getStyles(theme);
	const { history } = prediction;
	const isBuy = isBuyAdvice(prediction);
	const texts = LocalizedStrings.flights.pricePrediction;

	const height = visibleHeight(isExpanded, history.length);
	const [shownHeight] = useState(() => new Animated.Value(0));
	useEffect(() => {
		Animated.timing(shownHeight, { toValue: height, duration: 250, ...onUILayer }).start();
	}, [height, shownHeight]);

	return (
		<Animated.View
			style={[
				styles.drawer,
				isExpanded && styles.expanded,
				{ transform: [{ translateY: Animated.subtract(EXPANDED_HEIGHT, shownHeight) }] },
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
					tint={Colors.clearBlueTwo}
				/>
				<Text style={styles.title}>{isBuy ? texts.titleBuy : texts.titleWatch}</Text>
				<Picture
					size={16}
					source={Images.flights.predictions.chevronUp}
					style={isExpanded && styles.upsideDown}
					tint={Colors.clearBlueTwo}
				/>
			</Pressable>
			{isExpanded && (
				<View style={styles.content}>
					<Text numberOfLines={3} style={styles.description}>
						{isBuy ? texts.descriptionBuy : texts.descriptionWatch}
					</Text>
					{history.length > 1 && (
						<ScrubbedChart height={CHART_HEIGHT} history={history} width={width - 2 * PADDING} />
					)}
				</View>
			)}
		</Animated.View>
	);
}

const palette = {
	light: {
		collapsed: Colors.whiteSeven,
		expanded: Colors.white,
		title: Colors.marine,
		text: Colors.slate,
	},
	dark: {
		collapsed: DarkColors.whiteTwo,
		expanded: DarkColors.white,
		title: DarkColors.marine,
		text: DarkColors.battleshipGrey,
	},
};

const getStyles = themedStyle(palette, ({ collapsed, expanded, title, text }) =>
	StyleSheet.create({
		drawer: {
			backgroundColor: collapsed,
			bottom: 0,
			boxShadow: '0 -1px 6px rgba(0, 0, 0, 0.12)',
			height: EXPANDED_HEIGHT,
			left: 0,
			position: 'absolute',
			right: 0,
		},
		expanded: { backgroundColor: expanded },
		header: {
			alignItems: 'center',
			flexDirection: 'row',
			gap: 10,
			height: COMPACT_HEIGHT,
			paddingHorizontal: PADDING,
		},
		falling: { transform: [{ scaleY: -1 }] },
		upsideDown: { transform: [{ rotate: '180deg' }] },
		title: { color: title, flex: 1, fontFamily: Fonts.medium, fontSize: 14 },
		content: { gap: 16, paddingHorizontal: PADDING, paddingTop: 12 },
		description: {
			color: text,
			fontFamily: Fonts.light,
			fontSize: 14,
			lineHeight: 20,
			textAlign: DeviceProfile.isPad ? 'center' : 'left',
		},
	}),
);
