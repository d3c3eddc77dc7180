/*
 * Draws a card for the booking guarantee, with a column of texts and a button beside a picture.
 * The button is the one part that reacts to a tap: it records the event, then opens the landing
 * page in the inner modal.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { Button } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { FittedText } from '@/ui/text/FittedText';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

const { guarantee: texts } = LocalizedStrings.dashboard;

/** Links to the booking guarantee. */
export function GuaranteeDashboardBanner() {
	const styles = getStyles(useTheme());
	const navigation = useAppNavigation();
	// Passes no parameters, so the landing page shows its default layout from the top, unlike a
	// link that names a mode or a location.
	const open = () => {
		AnalyticsHelper.addTapButtonEvent('learn_more', 'GuaranteeDashboardBanner');
		navigation.navigate('InnerModal', { screen: 'GuaranteeLanding' });
	};
	// The tagline may shrink to 0.7 of its size to fit three lines, from 11 points to 7.7.
	return (
		<View style={styles.banner}>
			<View style={styles.texts}>
				<FittedText style={styles.intro}>{texts.intro}</FittedText>
				<FittedText accessibilityRole="header" style={styles.name}>
					{texts.name}
				</FittedText>
				<Button onPress={open} style={styles.button} text={texts.cta} />
				<FittedText minimumFontScale={0.7} numberOfLines={3} style={styles.tagline}>
					{texts.tagline}
				</FittedText>
			</View>
			<Picture fit="cover" source={Images.guarantee.hero3} style={styles.picture} />
		</View>
	);
}

/**
 * The picture keeps 120 points and the texts take the rest. Its automatic height lets the row
 * stretch it from top to bottom, and the hidden overflow rounds its outer corners.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		banner: {
			backgroundColor: colors.guarantee,
			borderRadius: Radius.large,
			flexDirection: 'row',
			// As high as the cards beside it.
			flexGrow: 1,
			marginHorizontal: Space.l,
			marginTop: Space.l,
			minHeight: 172,
			overflow: 'hidden',
		},
		texts: { alignItems: 'flex-start', flex: 1, justifyContent: 'center', padding: Space.m },
		intro: { ...Typography.caption, color: colors.mutedText, textTransform: 'uppercase' },
		name: { ...Typography.title, color: colors.text },
		button: {
			borderRadius: Radius.medium,
			marginVertical: Space.m,
			minHeight: 36,
			paddingVertical: Space.xs,
		},
		tagline: { ...Typography.label, color: colors.text, fontSize: 11, textTransform: 'uppercase' },
		picture: { height: 'auto', width: 120 },
	}),
);
