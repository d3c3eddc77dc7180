/*
 * Draws the wait between two flights as a bordered card, with the time on top and advice about
 * airports or baggage below. The Layover arrives worked out, so this code only chooses texts,
 * icons and colours. The time line is left to LayoverTime, which reads the same layover for its
 * own remarks.
 */
import { StyleSheet, Text, View } from 'react-native';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '../../images/Images';
import { Picture } from '../../images/Picture';
import { Colors, DarkColors } from '../../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../../theme/theme';
import { LayoverTime } from './LayoverTime';
import type { Layover } from './layoverAfter';
import { noticeColors } from './SegmentMark';

/** How long the traveller waits between two flights, and what there is to do meanwhile. */
export function LayoverCellNew({ layover }: { layover: Layover }) {
	const theme = useTheme();
	const styles = getStyles(theme);
	const { warning, selfTransfer } = noticeColors[theme];
	// `duration` is a finished label such as "1h30m", so the text function only puts words around
	// it, as in "1h30m Layover".
	const { duration, nextAirport, isSelfTransfer, isUnflown } = layover;
	const texts = LocalizedStrings.flights;
	return (
		<View style={styles.cell}>
			<LayoverTime layover={layover} text={texts.layover(duration)} />
			{nextAirport && !isSelfTransfer && (
				<View style={styles.notice}>
					<Picture size={16} source={Images.flights.warning} tint={warning} />
					<Text style={[styles.text, isUnflown && styles.struck, { color: warning }]}>
						{texts.changeAirport(nextAirport.name, nextAirport.code)}
					</Text>
				</View>
			)}
			{isSelfTransfer && (
				<View style={styles.notice}>
					<Picture size={18} source={Images.flights.tourist} tint={selfTransfer} />
					<Text style={[styles.text, { color: selfTransfer }]}>
						{texts.baggageRecheck}
						<Text
							accessibilityRole="link"
							onPress={() => InAppBrowser.open(Constants.SELF_TRANSFER_FAQ_URL)}
							style={styles.link}
						>
							{texts.moreInfo}
						</Text>
					</Text>
				</View>
			)}
		</View>
	);
}

/**
 * Both themes need the same keys, because getStyles takes `background` and `border` from whichever
 * is in use. The link colour isn't among them and so is the same in both themes.
 */
const palette = {
	light: { background: Colors.aquaHaze, border: Colors.border },
	dark: { background: DarkColors.whiteTwo, border: DarkColors.pinkishGreySeven },
};

/**
 * The gap only shows when a notice follows the time, since a condition that is false renders
 * nothing. `flexShrink` lets a long notice wrap beside its icon instead of pushing past the
 * padding of the card.
 */
const getStyles = themedStyle(palette, ({ background, border }) =>
	StyleSheet.create({
		cell: {
			backgroundColor: background,
			borderColor: border,
			borderRadius: 8,
			borderWidth: 1,
			gap: 8,
			marginHorizontal: 20,
			paddingHorizontal: 14,
			paddingVertical: 12,
		},
		notice: { alignItems: 'center', flexDirection: 'row', gap: 8, justifyContent: 'center' },
		text: { flexShrink: 1, fontFamily: Fonts.light, fontSize: 13, lineHeight: 19 },
		link: { color: Colors.clearBlueTwo, fontFamily: Fonts.medium },
		struck: { textDecorationLine: 'line-through' },
	}),
);
