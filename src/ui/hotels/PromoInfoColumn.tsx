import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { convertRates, type HotelRates } from '@/core/prices/hotelPrices';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { PriceWithCurrencyText } from '../price/PriceWithCurrencyText';
import { UserRating } from '../rating/UserRating';
import { FittedText } from '../text/FittedText';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '../theme/theme';

interface Props {
	name: string;
	price?: HotelRates | null;
	/** What guests think, out of 10. */
	rating?: number | null;
	/** The hotel's class. */
	stars?: number | null;
	/** A small line under the price. */
	bottomText?: string;
	titleNumberOfLines?: number;
	/** White, whatever the theme. */
	isOnPicture?: boolean;
}

/** An offer in a few words: what it is, and what it costs. A deal needs the room beside its name for its prices. */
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
	const isDeal = !!price && convertRates(price).isTarvolinRate;
	const title = (
		<Text numberOfLines={titleNumberOfLines} style={styles.title}>
			{name}
		</Text>
	);
	return (
		<View style={styles.box}>
			{!isDeal && title}
			<View style={styles.row}>
				<View style={styles.facts}>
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
	isBig?: boolean;
	style?: StyleProp<ViewStyle>;
}

/** What a night costs; for a rate of our own also what the partner asks, and how much is saved. */
export function PromoPriceColumn({
	price,
	bottomText,
	isOnPicture,
	isBig,
	style,
}: PriceColumnProps) {
	const styles = getStyles(useTheme(), isOnPicture);
	const { originalPrice, costPrice, discount, isTarvolinRate } = convertRates(price);
	const isCompared = isTarvolinRate && discount !== undefined;
	return (
		<View style={style}>
			{isCompared && (
				<FittedText style={[styles.percents, isBig && styles.bigPercents]}>
					{LocalizedStrings.hotel.percentOff(discount)}
				</FittedText>
			)}
			<View style={[styles.amounts, isBig && styles.centered]}>
				{isCompared && <PriceWithCurrencyText price={originalPrice} style={styles.original} />}
				<PriceWithCurrencyText price={costPrice} style={[styles.cost, isBig && styles.bigCost]} />
			</View>
			{!!bottomText && <FittedText style={styles.bottomText}>{bottomText}</FittedText>}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors, isOnPicture?: boolean) => {
	const text = isOnPicture ? colors.textOnColor : colors.text;
	const mutedText = isOnPicture ? colors.textOnColor : colors.mutedText;
	return StyleSheet.create({
		box: { flexGrow: 1, justifyContent: 'space-between', padding: 10 },
		title: { ...Typography.heading, color: text, fontFamily: Fonts.bold },
		row: { alignItems: 'flex-end', flexDirection: 'row', flexGrow: 1, gap: Space.s },
		facts: { alignSelf: 'stretch', flex: 1, gap: Space.xs },
		price: { alignItems: 'flex-end', maxWidth: '55%' },
		percents: { ...Typography.body, color: colors.deal },
		bigPercents: { fontSize: 18, lineHeight: 24 },
		// Large amounts, as of rupiahs, stand below each other.
		amounts: {
			alignItems: 'baseline',
			columnGap: 6,
			flexDirection: 'row',
			flexWrap: 'wrap',
			justifyContent: 'flex-end',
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
