/*
 * Shows a hotel's price per night in two forms: a small one with its label above the amounts, and
 * a larger one with the label below them and the total of the stay. Both get their amounts from
 * convertRates and strike through the original price if it is visibly higher than the cost. The
 * total is read from the unconverted rates, and those same rates go to the callback that explains
 * it.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { HotelRates } from '@/core/prices/hotelPrices';
import { convertRates } from '@/core/prices/hotelPrices';
import { withSmallStart } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { buttonIf } from '../buttons/buttonIf';
import { PriceWithCurrencyText } from '../price/PriceWithCurrencyText';
import { keptForScreenReaders } from '../text/keptForScreenReaders';
import { Roles, Space, Typography, themedStyle, useTheme } from '../theme/theme';

interface Props {
	price: HotelRates;
	/**
	 * Not enough by itself: the percentage also needs a visibly reduced price and a discount that
	 * isn't undefined.
	 */
	showDiscountPercents?: boolean;
}

/** The price per night, for small cards. */
export function Price({ price, showDiscountPercents = false }: Props) {
	const styles = getStyles(useTheme());
	const { originalPrice, costPrice, discount } = convertRates(price);
	// Governs both the percentage and the struck-through price, so that a percentage doesn't
	// appear without the price it refers to. Amounts of 100.9 and 100.2 both round down to 100 and
	// count as equal; 101.1 and 100.9 give 101 and 100, a reduction.
	const isReduced = isReducedPrice(originalPrice, costPrice);
	return (
		<View {...keptForScreenReaders} style={styles.block}>
			<Text numberOfLines={1} style={styles.capitals}>
				{LocalizedStrings.hotel.pricePerNight}
			</Text>
			<View style={styles.amounts}>
				{isReduced && showDiscountPercents && discount !== undefined && (
					<Text style={styles.percents}>{LocalizedStrings.hotel.percentOff(discount)}</Text>
				)}
				{isReduced && (
					<PriceWithCurrencyText aria-hidden price={originalPrice} style={styles.original} />
				)}
				<PriceWithCurrencyText price={costPrice} style={styles.cost} />
			</View>
		</View>
	);
}

interface PriceNewProps {
	price: HotelRates;
	/** Opens the explanation of the total price; without it the total isn't a link. */
	onPriceInfoPress?: (price: HotelRates) => void;
	/** Aligned left, for a price beside buttons instead of a name. */
	isAtLeft?: boolean;
}

/** The price per night and the total of the stay. */
export function PriceNew({ price, onPriceInfoPress, isAtLeft }: PriceNewProps) {
	const styles = getStyles(useTheme());
	const { hotel } = LocalizedStrings;
	const { originalPrice, costPrice } = convertRates(price);
	// The own total comes first, and the other one replaces it just if it is null or undefined. A
	// result of 0 means that there is no total to show, so the line below is left out instead of
	// reading 0.
	const total = stayTotal(price);
	return (
		<View
			{...keptForScreenReaders}
			style={isAtLeft ? styles.atLeft : [styles.block, styles.besideName]}
		>
			<View style={[styles.amounts, isAtLeft && styles.amountsAtLeft]}>
				{isReducedPrice(originalPrice, costPrice) && (
					<PriceWithCurrencyText aria-hidden price={originalPrice} style={styles.original} />
				)}
				<PriceWithCurrencyText price={costPrice} style={[styles.cost, styles.bigCost]} />
			</View>
			<Text numberOfLines={1} style={styles.label}>
				{withSmallStart(hotel.perNight)}
			</Text>
			{total > 0 && (
				<Pressable
					{...buttonIf(!!onPriceInfoPress)}
					hitSlop={4}
					onPress={() => onPriceInfoPress?.(price)}
					style={({ pressed }) => [styles.totalLink, pressed && styles.pressed]}
				>
					<PriceWithCurrencyText
						price={total}
						style={[styles.total, onPriceInfoPress && styles.link]}
						transformPrice={hotel.priceTotal}
					/>
				</Pressable>
			)}
		</View>
	);
}

/** The total of the stay at the displayed rate; 0 if the backend sends none. */
export const stayTotal = ({ tarvolin_new_rate_total, ridevadir_low_rate_total }: HotelRates) =>
	tarvolin_new_rate_total ?? ridevadir_low_rate_total ?? 0;

/** Prices are shown in whole units: a saving below one unit wouldn't be visible. */
const isReducedPrice = (original: number, cost: number) => Math.floor(original) > Math.floor(cost);

/**
 * The cost stays at the edge to which the block is aligned. Normally the original price comes
 * first and the cost ends at the right. With isAtLeft the row is reversed, which puts the cost at
 * the left and the original after it; in a reversed row flex-end is the left side, in
 * left-to-right layouts. The limit of 55% keeps a long amount from squeezing out the name.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		block: { alignItems: 'flex-end' },
		besideName: { maxWidth: '55%' },
		atLeft: { alignItems: 'flex-start', flexShrink: 1 },
		label: { ...Typography.label, color: colors.mutedText },
		capitals: {
			...Typography.caption,
			color: colors.mutedText,
			fontSize: 10,
			letterSpacing: 0.4,
			textTransform: 'uppercase',
		},
		// Large amounts, as in rupiahs, wrap to two lines.
		amounts: {
			alignItems: 'baseline',
			columnGap: 6,
			flexDirection: 'row',
			flexWrap: 'wrap',
			justifyContent: 'flex-end',
		},
		amountsAtLeft: { flexDirection: 'row-reverse', justifyContent: 'flex-end' },
		percents: { ...Typography.caption, color: colors.success },
		original: {
			...Typography.body2,
			color: colors.mutedText,
			textDecorationLine: 'line-through',
		},
		cost: { ...Typography.price, color: colors.text, maxWidth: '100%' },
		bigCost: { fontSize: 24, lineHeight: 28 },
		totalLink: { marginTop: Space.xs },
		total: { ...Typography.caption, color: colors.mutedText },
		link: { color: colors.accent, textDecorationLine: 'underline' },
		pressed: { opacity: 0.8 },
	}),
);
