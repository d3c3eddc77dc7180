/*
 * Draws a destination as a card: the picture on the left, the city's name and the price on the
 * right. Card and picture share one height, which follows the user's font size, while the
 * picture's width is fixed. Colors come from a light and a dark palette, and a tap hands the whole
 * trip back to the parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CityImageURL } from '@/core/links/CityImageURL';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { AnimatedTouchableOpacity } from '@/ui/buttons/AnimatedTouchableOpacity';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';
import { Shimmer } from '@/ui/screen/Shimmer';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import type { Destination } from '../../../model/anywhere/Destination';
import { imageSize, useCardHeight } from './useCardHeight';

interface Props {
	trip: Destination;
	onPress: (trip: Destination) => void;
}

/** A destination with its picture and price. */
export function Wildcard({ trip, onPress }: Props) {
	const styles = getStyles(useTheme());
	// At a font scale of 1.5 the card is 120 × 1.5 = 180 high; at 0.85 it stays at 120. The
	// picture needs the same number, or it would not fill the card from top to bottom.
	const height = useCardHeight();
	const { tarvolinRate, wildcard } = LocalizedStrings.flights;
	// The cost is in hundredths, so 12900 is shown as a price of 129. The badge appears for
	// hidden-city trips only, and the plane over the shimmer is there while the picture loads.
	return (
		<AnimatedTouchableOpacity
			onPress={() => onPress(trip)}
			style={[styles.card, { height }]}
			testID={TestIDGenerator.WildcardFlights.cell}
		>
			<RemoteImage
				animated
				defaultImage={Images.shared.noResultsBig}
				defaultImageResizeMode="contain"
				height={height}
				loader={
					<>
						<Shimmer />
						<Picture source={Images.dashboard.plane} style={styles.coming} />
					</>
				}
				style={styles.picture}
				url={CityImageURL(trip.city, 640)}
				width={imageSize}
			/>
			<View style={styles.texts}>
				<Text numberOfLines={2} style={styles.name}>
					{trip.cityName}
				</Text>
				<View style={styles.priceBox}>
					{trip.hidden_city && <Text style={styles.badge}>{tarvolinRate}</Text>}
					<PriceWithCurrencyText
						numberOfLines={1}
						price={trip.cost / 100}
						style={styles.price}
						transformPrice={wildcard.price}
					/>
				</View>
			</View>
		</AnimatedTouchableOpacity>
	);
}

/**
 * Both themes must define the same keys, because the styles below read them by name.
 */
const palette = {
	light: {
		card: Colors.white,
		picture: Colors.light_grey,
		name: Colors.marine,
		price: Colors.battleshipGrey,
	},
	dark: {
		card: DarkColors.white,
		picture: DarkColors.border,
		name: DarkColors.marine,
		price: DarkColors.battleshipGrey,
	},
};

/**
 * The texts take the width that the picture leaves, with the name at the top and the price at the
 * bottom. The picture rounds its left corners to match the card's. The badge has the same colors
 * in both themes; its hidden overflow is what lets iOS clip the text's background to the rounded
 * corners.
 */
const getStyles = themedStyle(palette, ({ card, picture, name, price }) =>
	StyleSheet.create({
		card: {
			backgroundColor: card,
			borderRadius: 8,
			boxShadow: '0 1px 6px rgba(0, 0, 0, 0.12)',
			flexDirection: 'row',
			width: '100%',
		},
		picture: {
			backgroundColor: picture,
			borderBottomLeftRadius: 8,
			borderTopLeftRadius: 8,
		},
		coming: { opacity: 0.4 },
		texts: { flex: 1, justifyContent: 'space-between', padding: 14, paddingLeft: 18 },
		name: { color: name, fontFamily: Fonts.bold, fontSize: 20 },
		priceBox: { alignItems: 'flex-end', gap: 4 },
		badge: {
			backgroundColor: Colors.darkishPink,
			borderRadius: 3,
			color: Colors.white,
			fontFamily: Fonts.bold,
			fontSize: 10,
			overflow: 'hidden',
			paddingHorizontal: 6,
			paddingVertical: 2,
			textTransform: 'uppercase',
		},
		price: { color: price, fontFamily: Fonts.medium, fontSize: 14, textTransform: 'uppercase' },
	}),
);
