/*
 * Draws the checkout panel that states what a booking saves, over a confetti picture. The
 * component takes the savings and the hidden-city flag out of its props and passes the rest as one
 * money object to `savingsBannerTexts`, which chooses and formats the wording. What remains here
 * is layout and themed colours.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Images } from '../images/Images';
import { behindContent, Picture } from '../images/Picture';
import { Highlighter } from '../text/Highlighter';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '../theme/theme';
import { type BookingMoney, savingsBannerTexts } from './bannerTexts';

type Props = BookingMoney & {
	/** How much less the booking costs than elsewhere; above 0. */
	savings: number;
	isHiddenCity?: boolean;
};

/** Tells the traveller in a checkout how much the booking saves. */
export function SavingsBanner({ savings, isHiddenCity = false, ...money }: Props) {
	const styles = getStyles(useTheme());
	// Savings of 50 on a total of 450 are 50 / (50 + 450), so a subtitle without earnings names
	// 10%. `highlights` holds the same formatted amount that the title is built from, so the two
	// can't drift apart.
	const { title, highlights, subtitle } = savingsBannerTexts(money, savings, isHiddenCity);
	return (
		<View style={styles.banner}>
			<Picture fit="fill" source={Images.flightsBook.bgConfetti} style={styles.confetti} />
			<Highlighter
				highlightStyle={styles.amount}
				searchWords={highlights}
				style={styles.title}
				textToHighlight={title}
			/>
			<Text style={styles.subtitle}>{subtitle}</Text>
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		banner: {
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			gap: Space.s,
			marginBottom: Space.m,
			overflow: 'hidden',
			paddingHorizontal: 40,
			paddingVertical: 36,
		},
		confetti: behindContent,
		title: { ...Typography.heading, color: colors.text, textAlign: 'center' },
		amount: { color: colors.accent, fontFamily: Fonts.bold, fontSize: 20 },
		subtitle: { ...Typography.body2, color: colors.text, textAlign: 'center' },
	}),
);
