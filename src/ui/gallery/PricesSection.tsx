/*
 * Shows prices, a price curve and hotel ratings with fixed sample values. The curve's places are
 * worked out once while the module loads, then handed to the chart on each render. The price texts
 * and the narrow box take their colors from the palette of the current theme; the curve's color is
 * the same in both.
 */
import { StyleSheet, View } from 'react-native';
import { PriceCurve } from '../charts/PriceCurve';
import { placesOf } from '../charts/placesOf';
import {
	DefaultPriceTextOptionsWithCents,
	PriceWithCurrencyText,
} from '../price/PriceWithCurrencyText';
import { UserRating } from '../rating/UserRating';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';
import { Sample, Section } from './Section';

/**
 * Used for working out the places and for drawing them: with two different sizes the curve
 * wouldn't fit its chart.
 */
const chart = { height: 100, width: 280 };
/**
 * The index serves as time, so the seven prices run from 0 to 6. The cheapest, 240, stays above
 * `lowest`.
 */
const week = placesOf(
	[320, 290, 340, 310, 250, 260, 240].map((price, time) => ({ price, time })),
	{ ...chart, lowest: 200, sides: 8, top: 8 },
);

export function PricesSection() {
	const styles = getStyles(useTheme());
	return (
		<Section title="Prices and ratings">
			<Sample name="Price">
				<PriceWithCurrencyText price={1249} style={styles.price} />
				<PriceWithCurrencyText
					price={1249.5}
					options={DefaultPriceTextOptionsWithCents}
					style={styles.price}
				/>
			</Sample>
			<Sample name="In a narrow box">
				<View style={styles.narrow}>
					<PriceWithCurrencyText
						price={12490000}
						currencyCode="IDR"
						currencyRate={1}
						style={styles.price}
					/>
				</View>
			</Sample>
			<Sample name="Over a week">
				<PriceCurve
					{...chart}
					color={Colors.lightblueTwo}
					isFilled
					marked={week.at(-1)}
					places={week}
				/>
			</Sample>
			<Sample name="Hotel in a list">
				<UserRating rating={9.1} stars={4.5} reviews={1873} showReviewsNumber />
				<UserRating rating={7.4} stars={2} />
			</Sample>
			<Sample name="Hotel details">
				<UserRating rating={8.6} reviews={1873} forHotelDetails />
			</Sample>
		</Section>
	);
}

const palette = {
	light: { text: Colors.marine, box: Colors.border },
	dark: { text: DarkColors.marine, box: DarkColors.border },
};

/**
 * The narrow box leaves 110 - 2 × 8 - 2 × 1 = 92 for the long price.
 */
const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		price: { color: colors.text, fontFamily: Fonts.bold, fontSize: 22 },
		narrow: { borderColor: colors.box, borderRadius: 4, borderWidth: 1, padding: 8, width: 110 },
	}),
);
