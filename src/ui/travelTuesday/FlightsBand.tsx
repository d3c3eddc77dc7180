/*
 * Draws the offer's texts beside the promotion code. The `state` from the parent chooses the
 * wording and colour of the timeframe here, then goes on to `PromoCode`, which decides between the
 * code and a countdown. The styles follow the current theme.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TestIDGenerator } from '../testIds/TestIDGenerator';
import { FittedText } from '../text/FittedText';
import { Colors } from '../theme/Colors';
import { Fonts, Roles, Space, themedStyle, useTheme } from '../theme/theme';
import { PromoCode } from './PromoCode';
import type { TravelTuesdayPromoState } from './travelTuesdaySchedule';

const texts = LocalizedStrings.travelTuesday;

/** The promotion in the row above the flight results. */
export function FlightsBand({ state }: { state: TravelTuesdayPromoState }) {
	const styles = getStyles(useTheme());
	// The other states share the first text and the normal colour.
	const isLastChance = state === 'last_chance';
	return (
		<View style={styles.band} testID={TestIDGenerator.TravelTuesday.Promo.Flights}>
			<View style={styles.offer}>
				<Text numberOfLines={3} style={[styles.timeframe, isLastChance && styles.urgent]}>
					{isLastChance ? texts.bannerTimeframe2 : texts.bannerTimeframe1}
				</Text>
				<FittedText style={styles.discount}>{texts.extraOff}</FittedText>
				<FittedText style={styles.rates}>{texts.tarvolinRates}</FittedText>
			</View>
			<View style={styles.code}>
				<PromoCode state={state} viewType="flights" />
			</View>
		</View>
	);
}

/**
 * Adds to the shared roles one colour that only this band needs. Both themes must define it, as
 * the builder below reads it from either.
 */
const palette = {
	light: { ...Roles.light, urgent: Colors.dingyDungeon },
	dark: { ...Roles.dark, urgent: Colors.salmonTwo },
};

/**
 * The builder runs on the first render in a theme, and later renders reuse its sheet.
 */
const getStyles = themedStyle(palette, ({ note, text, urgent }) => {
	const capitals = { color: text, textTransform: 'uppercase' as const };
	// The code takes at most 52% of the width and `offer` fills what is left.
	return StyleSheet.create({
		band: {
			alignItems: 'center',
			backgroundColor: note,
			flexDirection: 'row',
			gap: Space.m,
			minHeight: 76,
			paddingHorizontal: 16,
			paddingVertical: 6,
		},
		offer: { flex: 1 },
		timeframe: { color: text, fontFamily: Fonts.light, fontSize: 12 },
		urgent: { color: urgent },
		discount: { ...capitals, fontFamily: Fonts.black, fontSize: 18 },
		code: { maxWidth: '52%' },
		rates: { ...capitals, fontFamily: Fonts.medium, fontSize: 11 },
	});
});
