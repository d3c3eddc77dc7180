/*
 * Draws a small two-line tag: an optional saving above the name of the rate, which has a colored
 * ground of its own.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Colors } from '../theme/Colors';
import { Radius, Typography } from '../theme/theme';

interface Props {
	/** The saving, shown above the name. */
	percentOff?: number;
	/**
	 * Changes the ground of the name only; the saving keeps the tag's own color.
	 */
	backgroundType?: 'light' | 'dark';
	style?: StyleProp<ViewStyle>;
}

/** The tag on the photo of a hotel or room with an exclusive rate. */
export const DealNameTag = ({ percentOff, backgroundType = 'light', style }: Props) => (
	<View style={[styles.tag, style]}>
		{percentOff !== undefined && (
			<Text style={[styles.line, styles.percents]}>
				{LocalizedStrings.hotel.percentOff(percentOff)}
			</Text>
		)}
		<Text style={[styles.line, backgroundType === 'dark' ? styles.dark : styles.light]}>
			{LocalizedStrings.deals.tarvolinRate}
		</Text>
	</View>
);

/**
 * `overflow` clips the colored line to the tag's round corners. `percents` follows `line` in the
 * style list, so its font size wins.
 */
const styles = StyleSheet.create({
	tag: { backgroundColor: Colors.marine, borderRadius: Radius.small, overflow: 'hidden' },
	line: {
		...Typography.caption,
		color: Colors.white,
		paddingHorizontal: 10,
		paddingVertical: 4,
		textAlign: 'center',
	},
	percents: { fontSize: 14 },
	light: { backgroundColor: Colors.darkishPink },
	dark: { backgroundColor: Colors.dingyDungeon },
});
