/*
 * Draws a plane badge, a title and, if there is anything to say, a box of notes about booking
 * outside the app. Props and one config switch decide which notes apply; these are collected in a
 * fixed order and then drawn one below the other. The price note also carries a support address
 * that starts an e-mail when it is tapped.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useSwitch } from '@/contexts/useSwitch';
import { Constants } from '@/core/constants/Constants';
import type { Direction } from '@/core/trip/Direction';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { links } from '@/platform/links/links';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Highlighter } from '@/ui/text/Highlighter';
import { Colors } from '@/ui/theme/Colors';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	title: string;
	/**
	 * Off unless passed. The page of booking steps does not pass it, so the price note does not
	 * appear there.
	 */
	shouldShowPriceDiscrepancyNotice?: boolean;
	showBookOtherFlightReminder?: Direction;
	style?: StyleProp<ViewStyle>;
}

/** Notes about booking outside the app. */
export function PartnerLinksHeader({
	title,
	shouldShowPriceDiscrepancyNotice = false,
	showBookOtherFlightReminder,
	style,
}: Props) {
	const styles = getStyles(useTheme());
	const { booking, bookOtherFlightReminder } = LocalizedStrings.flights;
	const hasGuarantee = useSwitch('isGuaranteeBannerEnabled');
	// An entry is either its text or false, and the filter drops the false ones, so the order here
	// is the order on the page. The two reminders exclude each other, because the prop has one
	// value. With 'departing', the price notice and the switch on, three notes remain; with
	// everything off the array is empty and the box is not drawn.
	const notes = [
		showBookOtherFlightReminder === 'returning' && bookOtherFlightReminder.titleReturning,
		showBookOtherFlightReminder === 'departing' && bookOtherFlightReminder.titleDeparting,
		shouldShowPriceDiscrepancyNotice && booking.priceDisclaimerHeader,
		hasGuarantee && booking.guaranteeDisclaimer,
	].filter((note) => note !== false);
	// A note's text is its key and also tells which note gets the support address, so the notes
	// must differ from one another. The search word and the longer text are built from the same
	// address, because the word has to occur in the text to be highlighted.
	return (
		<View style={[styles.header, style]}>
			<View style={styles.badge}>
				<Picture source={Images.flightsBook.linksPlaneSymbol} style={{ height: 10, width: 21 }} />
			</View>
			<Text accessibilityRole="header" style={styles.title}>
				{title}
			</Text>
			{notes.length > 0 && (
				<View style={styles.notes}>
					<Picture size={20} source={Images.flights.info} style={styles.info} />
					{notes.map((note) => (
						<View key={note} style={styles.note}>
							<Text style={styles.bullet}>●</Text>
							<View style={styles.texts}>
								<Text style={styles.text}>{note}</Text>
								{note === booking.priceDisclaimerHeader && (
									<Highlighter
										accessibilityRole="link"
										highlightStyle={styles.link}
										onPress={writeToSupport}
										searchWords={[booking.priceDisclaimerSupportEmail(Constants.SUPPORT_EMAIL)]}
										style={styles.detail}
										suppressHighlighting
										textToHighlight={booking.priceDisclaimerText(Constants.SUPPORT_EMAIL)}
									/>
								)}
							</View>
						</View>
					))}
				</View>
			)}
		</View>
	);
}

/**
 * Asks first whether the device can open mailto: addresses and does nothing if it cannot, for
 * example without a mail app. A failure while opening is ignored, so the tap then has no effect.
 */
async function writeToSupport() {
	const letter = `mailto:${Constants.SUPPORT_EMAIL}`;
	if (await links.canOpen(letter)) links.open(letter).catch(() => {});
}

/**
 * The box of notes has no top padding because the icon brings that space as its own margin. The
 * bullet is small but has the text's line height of 20, which keeps it level with the first line
 * of its note. With flex 1 the texts wrap beside the bullet instead of running out of the row.
 */
const getStyles = themedStyle(Roles, ({ text, note, line, accent }) =>
	StyleSheet.create({
		header: { alignItems: 'center', paddingTop: Space.l },
		badge: {
			alignItems: 'center',
			backgroundColor: Colors.ultramarineBlue,
			borderRadius: 20,
			height: 40,
			justifyContent: 'center',
			width: 40,
		},
		title: { ...Typography.heading, color: text, marginVertical: Space.m, textAlign: 'center' },
		notes: {
			alignSelf: 'stretch',
			backgroundColor: note,
			borderColor: line,
			borderRadius: Radius.small,
			borderWidth: 1,
			gap: Space.m,
			paddingBottom: Space.l,
			paddingHorizontal: Space.l,
		},
		info: { alignSelf: 'center', marginBottom: Space.s, marginTop: Space.l },
		note: { flexDirection: 'row', gap: Space.s },
		bullet: { color: text, fontSize: 8, lineHeight: 20 },
		texts: { flex: 1, gap: Space.xs },
		text: { ...Typography.body, color: text, lineHeight: 20 },
		detail: { ...Typography.body2, color: text, lineHeight: 20 },
		link: { color: accent },
	}),
);
