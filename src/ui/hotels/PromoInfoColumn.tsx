/*
 * Arranges the texts of an offer: name and rating at the left, the price column at the lower
 * right. The price column is exported too, so that a card with its own layout can use it alone and
 * in larger type. Both components ask convertRates about the kind of rate, one to place the name
 * and the other to decide whether to compare two prices. They share a style getter that takes the
 * theme and whether the texts lie on a picture.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { convertRates, type HotelRates } from '@/core/prices/hotelPrices';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { PriceWithCurrencyText } from '../price/PriceWithCurrencyText';
import { UserRating } from '../rating/UserRating';
import { FittedText } from '../text/FittedText';
import { keptForScreenReaders } from '../text/keptForScreenReaders';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '../theme/theme';

interface Props {
	name: string;
	price?: HotelRates | null;
	/** Guest rating, out of 10. */
	rating?: number | null;
	/** The hotel's class. */
	stars?: number | null;
	/** A small line under the price. */
	bottomText?: string;
	titleNumberOfLines?: number;
	/** White in both themes. */
	isOnPicture?: boolean;
}

/** Name, rating and price of an offer. A deal has a narrower name, as it shows two prices. */
export function PromoInfoColumn({
	name,
	price,
	rating,
	stars,
	bottomText,
	titleNumberOfLines = 1,
	isOnPicture,
}: Props) {
	const styles = getStyles(useTheme(), isOnPicture);
	// A missing price counts as no deal, which gives the name the full width.
	const isDeal = !!price && convertRates(price).isTarvolinRate;
	// Created once and put in one of two places: above the row, or for a deal inside the left
	// column, beside the price. The two conditions below exclude each other, so the name appears
	// exactly once.
	const title = (
		<Text accessibilityRole="header" numberOfLines={titleNumberOfLines} style={styles.title}>
			{name}
		</Text>
	);
	return (
		<View style={styles.box}>
			{!isDeal && title}
			<View style={styles.row}>
				<View {...keptForScreenReaders} style={styles.facts}>
					{isDeal && title}
					<UserRating rating={rating} stars={stars} />
				</View>
				{price && (
					<PromoPriceColumn
						bottomText={bottomText}
						isOnPicture={isOnPicture}
						price={price}
						style={styles.price}
					/>
				)}
			</View>
		</View>
	);
}

interface PriceColumnProps extends Pick<Props, 'bottomText' | 'isOnPicture'> {
	price: HotelRates;
	/**
	 * Larger type and centered amounts, for a column that stands by itself.
	 */
	isBig?: boolean;
	style?: StyleProp<ViewStyle>;
}

/** The price per night; for an exclusive rate also the partner's price and the saving. */
export function PromoPriceColumn({
	price,
	bottomText,
	isOnPicture,
	isBig,
	style,
}: PriceColumnProps) {
	const styles = getStyles(useTheme(), isOnPicture);
	const { originalPrice, costPrice, discount, isTarvolinRate } = convertRates(price);
	// The comparison needs both an exclusive rate and a known discount; otherwise just the cost is
	// shown. The check for undefined also lets TypeScript treat the discount as a number wherever
	// isCompared holds.
	const isCompared = isTarvolinRate && discount !== undefined;
	return (
		<View {...keptForScreenReaders} style={style}>
			{isCompared && (
				<FittedText style={[styles.percents, isBig && styles.bigPercents]}>
					{LocalizedStrings.hotel.percentOff(discount)}
				</FittedText>
			)}
			<View style={[styles.amounts, isBig && styles.centered]}>
				{isCompared && (
					<PriceWithCurrencyText aria-hidden price={originalPrice} style={styles.original} />
				)}
				<PriceWithCurrencyText price={costPrice} style={[styles.cost, isBig && styles.bigCost]} />
			</View>
			{!!bottomText && <FittedText style={styles.bottomText}>{bottomText}</FittedText>}
		</View>
	);
}

/**
 * Each component has to pass isOnPicture to this getter itself. PromoInfoColumn therefore also
 * hands it to the price column, whose amounts would otherwise keep the theme's text color on top
 * of a picture.
 */
const getStyles = themedStyle(Roles, (colors, isOnPicture?: boolean) => {
	// On a picture, normal and muted texts get the same color and differ just in size and weight.
	// The percentage keeps the deal color in both cases.
	const text = isOnPicture ? colors.textOnColor : colors.text;
	const mutedText = isOnPicture ? colors.textOnColor : colors.mutedText;
	// The row aligns its children at the bottom, but the facts stretch to its full height. So a
	// deal's name starts at the top while the price stays at the lower edge.
	return StyleSheet.create({
		box: { flexGrow: 1, justifyContent: 'space-between', padding: 10 },
		title: { ...Typography.heading, color: text, fontFamily: Fonts.bold },
		row: { alignItems: 'flex-end', flexDirection: 'row', flexGrow: 1, gap: Space.s },
		facts: { alignSelf: 'stretch', flex: 1, gap: Space.xs },
		price: { alignItems: 'flex-end', maxWidth: '55%' },
		percents: { ...Typography.body, color: colors.deal },
		bigPercents: { fontSize: 18, lineHeight: 24 },
		// Large amounts, as in rupiahs, wrap to two lines.
		amounts: {
			alignItems: 'baseline',
			columnGap: 6,
			flexDirection: 'row',
			flexWrap: 'wrap',
			justifyContent: 'flex-end',
			maxWidth: '100%',
		},
		centered: { justifyContent: 'center' },
		original: {
			...Typography.label,
			color: mutedText,
			textDecorationLine: 'line-through',
		},
		cost: { ...Typography.price, color: text, maxWidth: '100%' },
		bigCost: { fontSize: 28, lineHeight: 34 },
		bottomText: {
			...Typography.label,
			color: mutedText,
			fontSize: 10,
			textTransform: 'uppercase',
		},
	});
});
