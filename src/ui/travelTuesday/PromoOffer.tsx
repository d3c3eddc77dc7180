/*
 * Renders the texts of the promotion as one block: title, badge, discount and rates. Only the
 * title depends on the state, while isSmall picks the compact, left-aligned sizes. The component
 * keeps no state of its own, so the parent has to pass a new one when the promotion moves on.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { FittedText } from '../text/FittedText';
import { Colors } from '../theme/Colors';
import { Fonts, Roles, themedStyle, useTheme } from '../theme/theme';
import type { TravelTuesdayPromoState } from './travelTuesdaySchedule';

interface Props {
	state: TravelTuesdayPromoState;
	/** For the card in the news; otherwise it is centred in a column. */
	isSmall?: boolean;
}

/** The title of the promotion and its discount. */
export function PromoOffer({ state, isSmall = false }: Props) {
	const styles = getStyles(useTheme(), isSmall);
	return (
		<View style={styles.offer}>
			<Text accessibilityRole="header" style={styles.title}>
				{promoTitle(state)}
			</Text>
			<View style={styles.badge}>
				<FittedText style={styles.badgeText}>{texts.subtitle}</FittedText>
			</View>
			<Text style={styles.discount}>{texts.extraOff}</Text>
			<Text style={styles.rates}>{texts.tarvolinRates}</Text>
		</View>
	);
}

const texts = LocalizedStrings.travelTuesday;

/**
 * Everything except 'countdown' and 'active' gets the last-chance title. That includes 'inactive',
 * so a block still on screen when the promotion ends keeps that title.
 */
function promoTitle(state: TravelTuesdayPromoState) {
	if (state === 'countdown') return texts.countdownTitle;
	return state === 'active' ? texts.activeTitle : texts.lastChanceTitle;
}

const getStyles = themedStyle(Roles, ({ text }, isSmall?: boolean) => {
	// Shared by the title, discount and rates. Without `as const`, textAlign would widen to string
	// and no longer fit the style type.
	const line = { color: text, textAlign: isSmall ? 'left' : 'center' } as const;
	return StyleSheet.create({
		offer: { alignItems: isSmall ? 'flex-start' : 'center', alignSelf: 'stretch' },
		title: { ...line, fontFamily: Fonts.medium, fontSize: isSmall ? 15 : 24 },
		badge: {
			backgroundColor: Colors.dingyDungeon,
			borderRadius: 12,
			marginTop: isSmall ? 6 : 10,
			maxWidth: '100%',
			paddingHorizontal: isSmall ? 8 : 12,
			paddingVertical: isSmall ? 2 : 4,
		},
		badgeText: { color: Colors.white, fontFamily: Fonts.medium, fontSize: isSmall ? 11 : 13 },
		discount: {
			...line,
			fontFamily: Fonts.black,
			fontSize: isSmall ? 18 : 32,
			marginTop: isSmall ? 6 : 18,
			textTransform: 'uppercase',
		},
		rates: {
			...line,
			fontFamily: Fonts.medium,
			fontSize: isSmall ? 11 : 14,
			letterSpacing: isSmall ? 0 : 1,
			textTransform: 'uppercase',
		},
	});
});
