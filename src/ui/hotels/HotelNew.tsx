/*
 * Builds the phone's hotel card in two layers: a cell with photo, name, rating, cancellation terms
 * and price, and around it a pressable frame with a button. The cell doesn't open the hotel
 * itself, so it can also be used without the frame. It reports the visible photo through a
 * callback; the frame keeps that photo with useShownPhoto and passes it on when the hotel is
 * opened.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { HotelResult } from '@/core/hotels/HotelResult';
import { convertRates, type HotelRates } from '@/core/prices/hotelPrices';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '../buttons/Button';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { UserRating, writtenRating } from '../rating/UserRating';
import { FittedText } from '../text/FittedText';
import { keptForScreenReaders } from '../text/keptForScreenReaders';
import { raisedCard } from '../theme/raisedCard';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '../theme/theme';
import { DealNameTag } from './DealNameTag';
import { HotelPhoto, useShownPhoto } from './HotelPhoto';
import { PriceNew } from './Price';

const { hotel: texts } = LocalizedStrings;

interface CellProps {
	hotel: HotelResult;
	/** Opens the explanation of the total price. */
	onPriceInfoPress?: (rates: HotelRates) => void;
	/**
	 * HotelNew passes the setter of useShownPhoto here; without a callback the cell still shows
	 * its photo, but nobody learns which one.
	 */
	onPhotoShow?: (photo: string) => void;
}

/** The content of a phone's hotel card, without a tap handler. */
export function HotelNewCell({ hotel, onPriceInfoPress, onPhotoShow }: CellProps) {
	const styles = getStyles(useTheme());
	const { name, photos, rates, ratings, policy } = hotel;
	// Missing rates stay null or undefined, so that both the price block and the deal's tag are
	// left out.
	const deal = rates && convertRates(rates);
	return (
		<View>
			<HotelPhoto
				hasCapitals
				height={221}
				onShow={onPhotoShow}
				photos={photos}
				style={styles.photo}
			/>
			<View style={styles.facts}>
				<View {...keptForScreenReaders} style={styles.column}>
					<FittedText
						accessibilityRole="header"
						minimumFontScale={0.8}
						numberOfLines={2}
						style={styles.name}
					>
						{name}
					</FittedText>
					<UserRating
						rating={ratings.review_rating}
						ratingToTextTransform={outOfTen}
						reviews={ratings.review_count}
						showReviewsNumber
						stars={ratings.star_rating}
					/>
					<CancellationPolicy {...policy} />
				</View>
				{rates && <PriceNew onPriceInfoPress={onPriceInfoPress} price={rates} />}
			</View>
			{deal?.isTarvolinRate && (
				<DealNameTag backgroundType="dark" percentOff={deal.discount} style={styles.tag} />
			)}
		</View>
	);
}

/**
 * If writtenRating gives "8.4", the card reads "8.4/10".
 */
const outOfTen = (rating: number) => `${writtenRating(rating)}/10`;

/**
 * The cell spreads the policy into these props. Spreading null or undefined adds nothing, so a
 * hotel without a policy ends in the early return below.
 */
function CancellationPolicy({ free_cancel, is_cancellable }: NonNullable<HotelResult['policy']>) {
	const styles = getStyles(useTheme());
	// This flag alone decides whether the line appears; free_cancel just chooses between the two
	// wordings.
	if (!is_cancellable) return null;
	return (
		<View style={styles.policy}>
			<Picture
				size={13}
				source={Images.hotels.amenities.refundable}
				tint={styles.policyText.color}
			/>
			<FittedText numberOfLines={3} style={styles.policyText}>
				{free_cancel ? texts.fullyRefundableRatesAvailable : texts.refundableRatesAvailable}
			</FittedText>
		</View>
	);
}

/**
 * The cell's onPhotoShow isn't offered here, because the card needs it to remember the photo.
 */
interface Props extends Pick<CellProps, 'hotel' | 'onPriceInfoPress'> {
	/** Gets the URL of the visible photo. */
	onPress: (hotel: HotelResult, photo?: string) => void;
	style?: StyleProp<ViewStyle>;
}

/** The hotel card in lists on phones. */
export function HotelNew({ hotel, onPriceInfoPress, onPress, style }: Props) {
	const styles = getStyles(useTheme());
	const photo = useShownPhoto(hotel.photos);
	// The ref is read at the tap and not during rendering: storing a photo in it doesn't render
	// the card again, so a value taken earlier could be outdated. Until a photo has been reported
	// for this hotel, onPress gets undefined.
	const open = () => onPress(hotel, photo.getShown());
	return (
		<Pressable
			// Screen readers use the button inside.
			accessible={false}
			onPress={open}
			style={({ pressed }) => [styles.card, style, pressed && styles.pressed]}
			tabIndex={-1}
		>
			<HotelNewCell
				hotel={hotel}
				onPhotoShow={photo.setShown}
				onPriceInfoPress={onPriceInfoPress}
			/>
			<Button onPress={open} style={styles.button} text={texts.seeRooms} />
		</Pressable>
	);
}

/**
 * Also the margin above the button, which is thus as far from the cell as from the card's edges.
 */
const PADDING = 20;

/**
 * The tag is placed relative to the cell, which lies inside the card's padding: its left edge is
 * 15 from the cell's edge and 35 from the card's. The column's flex gives the name the width that
 * the price leaves over.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: { ...raisedCard(colors), padding: PADDING },
		pressed: { opacity: 0.8 },
		photo: { borderRadius: Radius.small },
		facts: { flexDirection: 'row', gap: Space.m, marginTop: Space.s },
		column: { flex: 1, gap: Space.xs },
		name: { ...Typography.heading, color: colors.text, fontFamily: Fonts.bold },
		policy: { flexDirection: 'row', gap: 6 },
		policyText: { ...Typography.caption, color: colors.success, flexShrink: 1 },
		tag: { left: 15, position: 'absolute', top: 15 },
		button: { borderRadius: Radius.medium, marginTop: PADDING, minHeight: 50 },
	}),
);
