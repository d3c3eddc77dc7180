/*
 * Draws the top of the guarantee page in two sizes. The large one has a highlighted title, a
 * search button that hands its press to the caller, and a wide picture; the small one has just a
 * badge, a title and a disclaimer, and takes no callback. Both share one themed style sheet.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Highlighter } from '@/ui/text/Highlighter';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

const { dashboard, guarantee } = LocalizedStrings;
const { landing, productName } = guarantee;

/** Introduces the guarantee. */
export function HeaderSection({ onSearch }: { onSearch: () => void }) {
	const styles = getStyles(useTheme());
	// The product name is appended to the intro and also passed as the search word, so that part
	// of the title gets the medium font.
	return (
		<View style={styles.header}>
			<Picture source={Images.guarantee.shieldBadge} />
			<Highlighter
				accessibilityRole="header"
				highlightStyle={styles.name}
				searchWords={[productName]}
				style={styles.title}
				textToHighlight={`${dashboard.guarantee.intro} ${productName}`}
			/>
			<Text style={styles.text}>{landing.explainer1}</Text>
			<Button onPress={onSearch} style={ButtonShape.big} text={landing.searchFlights} />
			<Picture fit="cover" source={Images.guarantee.hero3} style={styles.picture} />
		</View>
	);
}

/** For travellers who are about to pay the service fee. */
export function HeaderSectionSmall() {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.header}>
			<Picture size={30} source={Images.guarantee.shieldBadge} />
			<Text accessibilityRole="header" style={styles.smallTitle}>
				{landing.flightGuaranteed}
			</Text>
			<Text style={styles.text}>{landing.serviceFeeDisclaimer}</Text>
		</View>
	);
}

/**
 * The large picture fills the width and gets its height from the ratio, for example 220 points at
 * a width of 335. The automatic height leaves that calculation to the ratio.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		header: { alignItems: 'center', gap: Space.l },
		title: {
			color: colors.text,
			fontFamily: Fonts.light,
			fontSize: 28,
			lineHeight: 34,
			textAlign: 'center',
		},
		name: { fontFamily: Fonts.medium },
		smallTitle: { ...Typography.title, color: colors.text, textAlign: 'center' },
		text: { ...Typography.body2, color: colors.text, lineHeight: 22, textAlign: 'center' },
		picture: {
			aspectRatio: 335 / 220,
			borderRadius: Radius.large,
			height: 'auto',
			marginTop: Space.s,
			width: '100%',
		},
	}),
);
