/*
 * Draws the centred clock line of a layover from a text that the caller has worded, adds a remark
 * if the stop is short, and strikes the line through if the traveller doesn't fly on from there.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '../../images/Images';
import { Picture } from '../../images/Picture';
import { Colors, DarkColors } from '../../theme/Colors';
import { Fonts, useTheme } from '../../theme/theme';
import type { Layover } from './layoverAfter';
import { noticeColors } from './SegmentMark';

/**
 * The duration isn't read from `layover` here, so `text` must already contain it.
 */
interface Props {
	layover: Layover;
	/** How long it lasts, in words. */
	text: string;
}

/** "1h5m Layover - Short Layover" */
export function LayoverTime({ layover: { isShort, isUnflown }, text }: Props) {
	const theme = useTheme();
	// Chosen at each render, because the style sheet below is built once, when the module loads,
	// and can't follow the theme.
	const color = theme === 'dark' ? DarkColors.battleshipGrey : Colors.battleshipGrey;
	return (
		<View style={styles.row}>
			<Picture size={16} source={Images.flights.clock} tint={color} />
			<Text style={[styles.text, isUnflown && styles.struck, { color }]}>
				{text}
				{isShort && ' - '}
				{isShort && (
					<Text style={[styles.short, { color: noticeColors[theme].warning }]}>
						{LocalizedStrings.flights.shortLayover}
					</Text>
				)}
			</Text>
		</View>
	);
}

/**
 * `short` only changes the font: the size and the line through the text come from the Text around
 * it.
 */
const styles = StyleSheet.create({
	row: { alignItems: 'center', flexDirection: 'row', gap: 6, justifyContent: 'center' },
	text: { flexShrink: 1, fontFamily: Fonts.medium, fontSize: 13, lineHeight: 18 },
	short: { fontFamily: Fonts.bold },
	struck: { textDecorationLine: 'line-through' },
});
