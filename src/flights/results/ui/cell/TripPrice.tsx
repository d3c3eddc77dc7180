/*
 * Draws a right-aligned column with a price and, above it, an optional higher or earlier amount
 * that is struck through. The presence of that amount also switches the price to the colour for
 * reductions.
 */
import { StyleSheet, View } from 'react-native';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	/** US dollars, as the other. */
	price?: number;
	/**
	 * Passed as a finished amount, not as a saving to add. Zero still counts as present, since the
	 * check is for undefined.
	 */
	struckPrice?: number;
}

/**
 * Without either amount the column stays, empty and at its minimum width, so the content beside it
 * keeps its place.
 */
export function TripPrice({ price, struckPrice }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.column}>
			{struckPrice !== undefined && (
				<PriceWithCurrencyText price={struckPrice} style={styles.struck} />
			)}
			{price !== undefined && (
				<PriceWithCurrencyText
					price={price}
					style={[styles.price, struckPrice !== undefined && styles.reduced]}
				/>
			)}
		</View>
	);
}

const palette = {
	light: { price: Colors.marine, struck: Colors.battleshipGrey, reduced: Colors.green },
	dark: {
		price: DarkColors.marine,
		struck: DarkColors.battleshipGrey,
		reduced: Colors.greenishTeal,
	},
};

/**
 * `reduced` holds just a colour and comes after `price` in the style list, so font and size stay
 * the same.
 */
const getStyles = themedStyle(palette, ({ price, struck, reduced }) =>
	StyleSheet.create({
		column: { alignItems: 'flex-end', minWidth: 72 },
		struck: {
			color: struck,
			fontFamily: Fonts.light,
			fontSize: 12,
			lineHeight: 14,
			textDecorationLine: 'line-through',
		},
		price: { color: price, fontFamily: Fonts.medium, fontSize: 20, lineHeight: 22 },
		reduced: { color: reduced },
	}),
);
