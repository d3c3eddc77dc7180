/*
 * Draws one destination as a card: the city's picture on the left, its name and price on the
 * right. The card's height follows the font scale and is shared through useCardHeight, so that a
 * list can work out its rows without measuring them. A tap hands the whole trip back to the
 * caller.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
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
import { raisedCard } from '@/ui/theme/raisedCard';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { Destination } from '../../model/anywhere/Destination';

interface Props {
	trip: Destination;
	onPress: (trip: Destination) => void;
}

export function Wildcard({ trip, onPress }: Props) {
	const styles = getStyles(useTheme());
	// At a font scale of 1.5 the card is 180 high, and at 0.8 it stays at 120. The picture takes
	// the same height but keeps its width of 120, so it becomes a taller strip.
	const height = useCardHeight();
	// The cost is divided by 100 for display, so 12345 is shown as 123.45 before wildcard.price
	// words it. The badge appears for trips marked as hidden_city.
	const { tarvolinRate, wildcard } = LocalizedStrings.flights;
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

/** Height of a card with text of normal size, and width of its picture. */
const imageSize = 120;

/** Cards grow with the user's font size, because a city's name may take two lines. */
export const useCardHeight = () => imageSize * Math.max(1, useWindowDimensions().fontScale);

/**
 * Adds to the common roles a background for the picture, seen while it loads or where the
 * contained default image leaves room.
 */
const palette = {
	light: { ...Roles.light, picture: Colors.light_grey },
	dark: { ...Roles.dark, picture: DarkColors.border },
};

/**
 * The picture rounds its own left corners to match the card, which does not clip its content. The
 * texts take the width left over, so a long name wraps instead of pushing the price out. The badge
 * needs its hidden overflow for the rounded corners to clip the background of a Text on iOS. The
 * price's font size comes after the spread typography in order to override it.
 */
const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		card: {
			...raisedCard(colors),
			borderRadius: Radius.medium,
			flexDirection: 'row',
			width: '100%',
		},
		picture: {
			backgroundColor: colors.picture,
			borderBottomLeftRadius: Radius.medium,
			borderTopLeftRadius: Radius.medium,
		},
		coming: { opacity: 0.4 },
		texts: { flex: 1, justifyContent: 'space-between', padding: Space.m, paddingLeft: 18 },
		name: { ...Typography.title, color: colors.text },
		priceBox: { alignItems: 'flex-end', gap: Space.xs },
		badge: {
			backgroundColor: colors.deal,
			borderRadius: Radius.small,
			color: colors.textOnColor,
			fontFamily: Fonts.bold,
			fontSize: 10,
			overflow: 'hidden',
			paddingHorizontal: 6,
			paddingVertical: 2,
			textTransform: 'uppercase',
		},
		price: { ...Typography.price, color: colors.text, fontSize: 18, textTransform: 'uppercase' },
	}),
);
