/*
 * Draws the wait between two flights in two forms, a bordered card and a full-width band. Both get
 * a Layover that is already worked out, choose the wording from LocalizedStrings and hand it to
 * the same LayoverTime line, then add their notices below it. Each component looks up the theme
 * for itself and takes its styles from getStyles, so a change to a common style such as `cell` or
 * `struck` shows in both forms.
 */
import { StyleSheet, Text, View } from 'react-native';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '../../images/Images';
import { Picture } from '../../images/Picture';
import { Fonts, Radius, Roles, themedStyle, useTheme } from '../../theme/theme';
import type { Layover } from './layoverAfter';
import { noticeColors } from './SegmentMark';

/** The waiting time between two flights, with advice on what to do meanwhile. */
export function LayoverCellNew({ layover }: { layover: Layover }) {
	const theme = useTheme();
	const styles = getStyles(theme);
	// These colours come from noticeColors, while the style sheet is built from Roles, so they are
	// set inline. They stand last in their style arrays, where they win over a colour from the
	// sheet.
	const { warning, selfTransfer } = noticeColors[theme];
	// The two notices don't depend on each other: with both `nextAirport` and `isSelfTransfer`
	// set, both are shown. With neither, their wrapper is left out too, because an empty one would
	// still add the cell's gap of 8 below the time.
	const { duration, nextAirport, isSelfTransfer, isUnflown } = layover;
	const texts = LocalizedStrings.flights;
	return (
		<View style={[styles.cell, styles.card]}>
			<LayoverTime layover={layover} text={texts.layover(duration)} />
			{(nextAirport || isSelfTransfer) && (
				<View style={styles.notices}>
					{nextAirport && (
						<View style={styles.notice}>
							<Picture size={18} source={Images.flights.warning} tint={warning} />
							<Text
								aria-hidden={isUnflown}
								style={[styles.text, isUnflown && styles.struck, { color: warning }]}
							>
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
			)}
		</View>
	);
}

/** The older form of this row: it names the city, and doesn't mention self-transfers. */
export function LayoverCell({ layover }: { layover: Layover }) {
	const theme = useTheme();
	const styles = getStyles(theme);
	const { warning } = noticeColors[theme];
	// `city` and `airportCode` belong to the airport of arrival, `nextAirport` to that of
	// departure. For a landing at DEN and a start from APA, the time line names DEN and the notice
	// names APA.
	const { duration, city, airportCode, nextAirport, isUnflown } = layover;
	const { layoverIn, changeAirport } = LocalizedStrings.flights;
	return (
		<View style={[styles.cell, styles.band]}>
			<LayoverTime layover={layover} text={layoverIn(duration, city, airportCode)} />
			{nextAirport && (
				<View style={[styles.change, { borderColor: warning }]}>
					<Picture size={15} source={Images.flights.warning} tint={warning} />
					<Text
						aria-hidden={isUnflown}
						numberOfLines={1}
						style={[styles.time, isUnflown && styles.struck, { color: warning }]}
					>
						{changeAirport(nextAirport.city, nextAirport.code)}
					</Text>
				</View>
			)}
		</View>
	);
}

/**
 * The caller words the text because the two forms say it differently. Only `isShort` and
 * `isUnflown` are read from the layover, so a duration that is missing from `text` isn't shown at
 * all.
 */
interface LayoverTimeProps {
	layover: Layover;
	/** The formatted duration. */
	text: string;
}

/** "1h5m Layover - Short Layover" */
function LayoverTime({ layover: { isShort, isUnflown }, text }: LayoverTimeProps) {
	const theme = useTheme();
	const styles = getStyles(theme);
	// The clock and the text share this colour; only the remark about a short layover has the
	// warning colour. That remark is nested in the outer Text, so it keeps its size and is struck
	// through with it.
	const { mutedText } = Roles[theme];
	return (
		<View style={styles.row}>
			<Picture size={16} source={Images.flights.clock} tint={mutedText} />
			<Text
				aria-hidden={isUnflown}
				style={[styles.time, isUnflown && styles.struck, { color: mutedText }]}
			>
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
 * `cell` holds what both forms share, and `card` or `band` follows it in the style array.
 * `flexShrink` lets a long text give way beside its icon, and `maxWidth` keeps the centred notices
 * within the cell.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		cell: { backgroundColor: colors.page, gap: 8, paddingVertical: 12 },
		card: {
			borderColor: colors.line,
			borderRadius: Radius.medium,
			borderWidth: 1,
			marginHorizontal: 20,
			paddingHorizontal: 14,
		},
		band: {
			alignItems: 'center',
			borderBottomColor: colors.line,
			borderBottomWidth: 1,
			paddingHorizontal: 20,
		},
		row: { alignItems: 'center', flexDirection: 'row', gap: 6, justifyContent: 'center' },
		time: { flexShrink: 1, fontFamily: Fonts.medium, fontSize: 13, lineHeight: 18 },
		short: { fontFamily: Fonts.bold },
		notices: { alignSelf: 'center', gap: 8, maxWidth: '100%' },
		notice: { alignItems: 'center', flexDirection: 'row', gap: 8 },
		text: { flexShrink: 1, fontFamily: Fonts.light, fontSize: 13, lineHeight: 19 },
		link: { color: colors.accent, fontFamily: Fonts.medium },
		change: {
			alignItems: 'center',
			borderRadius: Radius.small,
			borderWidth: 1,
			flexDirection: 'row',
			gap: 6,
			maxWidth: '100%',
			paddingHorizontal: 10,
			paddingVertical: 6,
		},
		struck: { textDecorationLine: 'line-through' },
	}),
);
