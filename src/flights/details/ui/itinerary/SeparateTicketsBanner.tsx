/*
 * Shows a tinted note with an info icon and a text about separate tickets. The whole note is one
 * link that opens the FAQ page in the in-app browser, and it fades while pressed. Its colours come
 * from a palette of its own, resolved for the current theme.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';

/** Why the two ways are booked one by one. */
export function SeparateTicketsBanner() {
	const styles = getStyles(useTheme());
	const { separateTicketsInfoPrefix, separateTicketsInfo } = LocalizedStrings.flights;
	// The bold prefix is nested in the outer Text so that both parts wrap as one paragraph. JSX
	// drops the line break between them, so a space there has to come from the strings.
	return (
		<Pressable
			accessibilityRole="link"
			onPress={() => InAppBrowser.open(Constants.SEPARATE_TICKETS_FAQ_URL)}
			style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
		>
			<Picture size={20} source={Images.flights.info} />
			<Text style={styles.text}>
				<Text style={styles.prefix}>{separateTicketsInfoPrefix}</Text>
				{separateTicketsInfo}
			</Text>
		</Pressable>
	);
}

const palette = {
	light: { background: Colors.iceBlue, text: Colors.marine },
	dark: { background: DarkColors.darkSlateBlue, text: DarkColors.marine },
};

const getStyles = themedStyle(palette, ({ background, text }) =>
	StyleSheet.create({
		banner: {
			alignItems: 'center',
			backgroundColor: background,
			flexDirection: 'row',
			gap: 12,
			paddingHorizontal: 20,
			paddingVertical: 14,
		},
		pressed: { opacity: 0.75 },
		text: { color: text, flex: 1, fontFamily: Fonts.light, fontSize: 14, lineHeight: 20 },
		prefix: { fontFamily: Fonts.bold },
	}),
);
