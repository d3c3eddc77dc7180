/*
 * Draws a square card for a flight deal: a picture, a bar with the route and dates, and a price
 * tag laid over the top right corner. A press hands the deal back to the parent, which decides
 * what to open. The placeholder shares the card's styles but has no picture address, texts or
 * price. Amounts stay in cents until `PriceTag` divides them for display.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { CityImageURL } from '@/core/links/CityImageURL';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { AnimatedTouchableOpacity } from '@/ui/buttons/AnimatedTouchableOpacity';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { FittedText } from '@/ui/text/FittedText';
import { Colors } from '@/ui/theme/Colors';
import { raisedCard } from '@/ui/theme/raisedCard';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { OfferedDeal } from '../../model/deals/FlightDeal';
import { DestinationPicture } from '../DestinationPicture';

/** Also the card's height. */
export const dealWidth = 280;

interface Props {
	deal: OfferedDeal;
	/**
	 * Gets the deal itself, so that one function can serve all cards of a list.
	 */
	onPress: (deal: OfferedDeal) => void;
}

/** A cheap flight on a picture of its destination. */
export function Deal({ deal, onPress }: Props) {
	const styles = getStyles(useTheme());
	// `price` is what the user pays now, and `savings` is added to it to get the former price. A
	// price of 19900 with savings of 5000 shows 249 struck through and 199 next to it; missing
	// savings count as 0.
	const { source, destination, depart_date, return_date, price, savings } = deal;
	return (
		<AnimatedTouchableOpacity onPress={() => onPress(deal)} style={styles.card}>
			<DestinationPicture style={styles.picture} url={CityImageURL(destination.code, 640)} />
			<View style={styles.texts}>
				<FittedText minimumFontScale={0.8} style={styles.route}>
					{LocalizedStrings.deals.fromToLabel(source.city, destination.city)}
				</FittedText>
				<FittedText style={styles.dates}>
					{DateFormatter.dealsFormat(depart_date, return_date)}
				</FittedText>
			</View>
			<PriceTag newPrice={price} oldPrice={price + (savings ?? 0)} />
		</AnimatedTouchableOpacity>
	);
}

/** Shown while a deal loads. */
export function DealPlaceholder() {
	// The card's size and the minimum height of its text bar are the same as in `Deal`, so the
	// layout around it keeps its place when the deal arrives.
	const styles = getStyles(useTheme());
	return (
		<View style={[styles.card, styles.coming]}>
			<DestinationPicture style={styles.picture} />
			<View style={styles.texts} />
		</View>
	);
}

/** Prices in US cents. */
function PriceTag({ newPrice, oldPrice }: { newPrice: number; oldPrice: number }) {
	// The former price is hidden from screen readers, which can't convey the line through it: two
	// prices in a row would leave unclear which one applies.
	const styles = getStyles(useTheme());
	return (
		<View style={styles.tag}>
			<View style={styles.prices}>
				<PriceWithCurrencyText aria-hidden price={oldPrice / 100} style={styles.oldPrice} />
				<PriceWithCurrencyText price={newPrice / 100} style={styles.newPrice} />
			</View>
			<Text style={styles.kind}>{LocalizedStrings.flights.tarvolinRate}</Text>
		</View>
	);
}

/**
 * The picture takes the height that the texts leave, at most 220 of the card's 280. The tag is
 * positioned absolutely, so it takes no room from either. Its widest size is 280 - 20 = 260, which
 * keeps the 10 of space on its right free on its left as well. `overflow: 'hidden'` clips the
 * coloured strip of `kind` to the tag's rounded corners.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: {
			...raisedCard(colors),
			height: dealWidth,
			width: dealWidth,
		},
		coming: { opacity: 0.5 },
		picture: { flex: 1 },
		texts: { gap: 2, justifyContent: 'center', minHeight: 60, paddingHorizontal: Space.m },
		route: { ...Typography.heading, color: colors.text },
		dates: { ...Typography.label, color: colors.mutedText },
		tag: {
			backgroundColor: Colors.marine,
			borderRadius: Radius.small,
			maxWidth: dealWidth - 20,
			overflow: 'hidden',
			position: 'absolute',
			right: 10,
			top: 10,
		},
		prices: {
			alignItems: 'baseline',
			flexDirection: 'row',
			gap: 6,
			justifyContent: 'center',
			paddingHorizontal: 10,
			paddingVertical: 4,
		},
		oldPrice: {
			color: Colors.white,
			fontFamily: Fonts.light,
			fontSize: 13,
			opacity: 0.8,
			textDecorationLine: 'line-through',
		},
		newPrice: { ...Typography.price, color: Colors.white },
		kind: {
			...Typography.caption,
			backgroundColor: colors.deal,
			color: colors.textOnColor,
			paddingVertical: 2,
			textAlign: 'center',
		},
	}),
);
