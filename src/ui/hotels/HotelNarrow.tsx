import {
	type StyleProp,
	StyleSheet,
	useWindowDimensions,
	View,
	type ViewStyle,
} from 'react-native';
import type { HotelResult } from '@/core/hotels/HotelResult';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { AnimatedTouchableOpacity } from '../buttons/AnimatedTouchableOpacity';
import { Shimmer } from '../screen/Shimmer';
import { raisedCard } from '../theme/raisedCard';
import { Radius, Roles, themedStyle, useTheme } from '../theme/theme';
import { DealNameTag } from './DealNameTag';
import { HotelPhoto, useShownPhoto } from './HotelPhoto';
import { PromoInfoColumn } from './PromoInfoColumn';

interface Props {
	hotel: HotelResult;
	/** Gets the URL of the visible photo. */
	onPress: (hotel: HotelResult, photo?: string) => void;
	style?: StyleProp<ViewStyle>;
}

/** The width of cards in a horizontal row; elsewhere they fill their column. */
export const itemWidth = 280;

/** The hotel card for horizontal rows and beside the map. */
export function HotelNarrow({ hotel, onPress, style }: Props) {
	const styles = getStyles(useTheme());
	const { name, photos, rates, ratings } = hotel;
	const photo = useShownPhoto(photos);
	const isDeal = rates?.tarvolin_new_rate != null;
	return (
		<AnimatedTouchableOpacity
			onPress={() => onPress(hotel, photo.getShown())}
			style={[styles.card, useCardHeight(), style]}
		>
			<HotelPhoto
				height={PHOTO_HEIGHT}
				onShow={photo.setShown}
				photos={photos}
				style={styles.photo}
			/>
			<PromoInfoColumn
				bottomText={LocalizedStrings.hotel.pricePerNight}
				name={name}
				price={rates}
				rating={ratings.review_rating}
				stars={ratings.star_rating}
				// A deal's name has less width, but more height.
				titleNumberOfLines={isDeal ? 2 : 1}
			/>
			{isDeal && <DealNameTag style={styles.tag} />}
		</AnimatedTouchableOpacity>
	);
}

/** Shown while a card loads. */
export function HotelNarrowPlaceholder({ style }: Pick<Props, 'style'>) {
	const styles = getStyles(useTheme());
	return (
		<View style={[styles.card, styles.coming, useCardHeight(), style]}>
			<View style={styles.photoPlace}>
				<Shimmer />
			</View>
		</View>
	);
}

const PHOTO_HEIGHT = 188;

/** The texts below the photo grow with the user's font size. */
const useCardHeight = () => ({
	height: PHOTO_HEIGHT + 88 * Math.max(1, useWindowDimensions().fontScale),
});

const roundedTop = {
	borderTopLeftRadius: Radius.large,
	borderTopRightRadius: Radius.large,
	overflow: 'hidden',
} as const;

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: raisedCard(colors),
		coming: { opacity: 0.5 },
		photo: roundedTop,
		photoPlace: { ...roundedTop, height: PHOTO_HEIGHT },
		tag: { left: -5, position: 'absolute', top: 15 },
	}),
);
