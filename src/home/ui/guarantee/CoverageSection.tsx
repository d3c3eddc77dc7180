/*
 * Stacks a subtitle, swipeable cards with one covered case each, and two buttons. The first button
 * leaves its action to the parent, while the second opens the terms in the in-app browser. The
 * texts are read once, when the module loads.
 */
import { StyleSheet, Text, View } from 'react-native';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { CardPager } from './CardPager';

const { landing } = LocalizedStrings.guarantee;
/**
 * The cards follow the order of the entries in the localized object. The array is built outside
 * the component, so it stays the same between renders.
 */
const cases = Object.values(landing.coverage);

/** A summary of what the guarantee covers. */
export function CoverageSection({ onCtaPress }: { onCtaPress: () => void }) {
	const styles = getStyles(useTheme());
	// Each text is its own key in the pager, so two cases with identical words would clash.
	return (
		<View style={styles.section}>
			<Text style={styles.subtitle}>{landing.coverageSubtitle}</Text>
			<CardPager
				cardWidth={300}
				gap={24}
				items={cases}
				keyOf={(text) => text}
				renderCard={(text) => (
					<View style={styles.card}>
						<Picture size={50} source={Images.guarantee.checkmark} />
						<Text style={styles.text}>{text}</Text>
					</View>
				)}
			/>
			<Button
				onPress={onCtaPress}
				style={[ButtonShape.normal, styles.button]}
				text={landing.seeWhatsCovered}
			/>
			<TextButton
				onPress={() => InAppBrowser.openBackendUrl(Constants.URLS_GUARANTEE_TERMS)}
				style={styles.button}
				textStyle={styles.terms}
				title={landing.terms}
			/>
		</View>
	);
}

/**
 * `flexGrow` lets a card with a short text fill the height of its page, and `justifyContent` then
 * centres its content. `alignSelf` keeps the buttons at their own width, as a column would
 * otherwise stretch them.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		section: { gap: Space.m },
		subtitle: {
			...Typography.body2,
			color: colors.mutedText,
			lineHeight: 20,
			paddingHorizontal: Space.l,
			textAlign: 'center',
		},
		card: {
			alignItems: 'center',
			backgroundColor: colors.note,
			borderRadius: Radius.large,
			flexGrow: 1,
			gap: Space.m,
			justifyContent: 'center',
			padding: Space.l,
		},
		text: { ...Typography.heading, color: colors.text, textAlign: 'center' },
		button: { alignSelf: 'center' },
		terms: { ...Typography.label, color: colors.mutedText },
	}),
);
