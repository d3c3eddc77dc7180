/*
 * Provides the two text parts of a trip cell: the column with the price and the line with
 * duration, stops and airline. Both take ready values or ask the trip for them, and both leave out
 * what is missing instead of drawing a placeholder. They share one set of themed styles.
 */
import { StyleSheet, View } from 'react-native';
import type { Trip } from '@/core/trip/Trip';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { FittedText } from '@/ui/text/FittedText';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Roles, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface PriceProps {
	/** US dollars, like `saving`. */
	price?: number;
	/** Shows the price before it, struck through. */
	saving?: number;
}

/**
 * The struck line gets the same price plus the saving as an option, and the sum is left to the
 * price text: 200 with a saving of 45 reads $245. It is hidden from screen readers, which would
 * otherwise read two prices without saying which one applies.
 */
export function TripPrice({ price, saving }: PriceProps) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.column}>
			{saving !== undefined && (
				<PriceWithCurrencyText
					aria-hidden
					options={{ saving }}
					price={price}
					style={styles.struck}
				/>
			)}
			{price !== undefined && (
				<PriceWithCurrencyText
					price={price}
					style={[styles.price, saving !== undefined && styles.reduced]}
				/>
			)}
		</View>
	);
}

interface SummaryProps {
	trip: Trip;
	/** False when the row shows the airline's logo. */
	namesAirline: boolean;
}

/** "5h30m | 1 stop | Delta" */
export function TripSummary({ trip, namesAirline }: SummaryProps) {
	const { numberOfStops, multipleAirlines } = LocalizedStrings.flights;
	// An entry can be false or empty. Filtering before joining avoids a dangling separator: "4h",
	// "nonstop" and false become "4h | nonstop".
	const parts = [
		trip.getFormattedDuration(),
		numberOfStops(trip.getNumStops()),
		namesAirline && trip.getAirlinesLabel(multipleAirlines),
	];
	return (
		<FittedText style={getStyles(useTheme()).summary}>
			{parts.filter(Boolean).join(' | ')}
		</FittedText>
	);
}

const palette = {
	light: { ...Roles.light, reduced: Colors.green },
	dark: { ...Roles.dark, reduced: Colors.greenishTeal },
};

/**
 * The minimum width keeps the price column at 72 points even when it is empty, as for a chosen
 * departure. `reduced` overrides nothing but the colour of `price`.
 */
const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		column: { alignItems: 'flex-end', minWidth: 72 },
		struck: {
			...Typography.label,
			color: colors.mutedText,
			lineHeight: 14,
			textDecorationLine: 'line-through',
		},
		price: { ...Typography.price, color: colors.text, fontFamily: Fonts.medium, lineHeight: 22 },
		reduced: { color: colors.reduced },
		summary: { ...Typography.body2, color: colors.mutedText, fontSize: 13, lineHeight: 18 },
	}),
);
