import { StyleSheet, Text, View } from 'react-native';
import type { HotelRates } from '@/core/prices/hotelPrices';
import { convertRates } from '@/core/prices/hotelPrices';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { PriceWithCurrencyText } from '../price/PriceWithCurrencyText';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';

interface Props {
	price: HotelRates;
	showDiscountPercents?: boolean;
}

/** What a night costs, in little room. */
export function Price({ price, showDiscountPercents = false }: Props) {
	const styles = getStyles(useTheme());
	const { originalPrice, costPrice, discount } = convertRates(price);
	// A saving that the shown whole amounts don't show is none.
	const isReduced = Math.floor(originalPrice) > Math.floor(costPrice);
	return (
		<View style={styles.block}>
			<Text numberOfLines={1} style={styles.label}>
				{LocalizedStrings.hotel.pricePerNight}
			</Text>
			<View style={styles.amounts}>
				{isReduced && showDiscountPercents && (
					<Text style={styles.percents}>{LocalizedStrings.hotel.percentOff(discount)}</Text>
				)}
				{isReduced && <PriceWithCurrencyText price={originalPrice} style={styles.original} />}
				<PriceWithCurrencyText price={costPrice} style={styles.cost} />
			</View>
		</View>
	);
}

const palette = {
	light: { text: Colors.marine, label: Colors.battleshipGrey, percents: Colors.green },
	dark: {
		text: DarkColors.marine,
		label: DarkColors.battleshipGrey,
		percents: Colors.greenishTeal,
	},
};

const getStyles = themedStyle(palette, ({ text, label, percents }) =>
	StyleSheet.create({
		block: { alignItems: 'flex-end' },
		label: {
			color: label,
			fontFamily: Fonts.medium,
			fontSize: 10,
			letterSpacing: 0.4,
			textTransform: 'uppercase',
		},
		amounts: { alignItems: 'baseline', flexDirection: 'row', gap: 6 },
		percents: { color: percents, fontFamily: Fonts.medium, fontSize: 12 },
		original: {
			color: label,
			fontFamily: Fonts.light,
			fontSize: 14,
			textDecorationLine: 'line-through',
		},
		cost: { color: text, fontFamily: Fonts.bold, fontSize: 20, lineHeight: 26 },
	}),
);
