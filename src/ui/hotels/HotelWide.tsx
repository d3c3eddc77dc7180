/*
 * Lays out a hotel as a row: the photo at the left, the facts in the middle with the remaining
 * width, and the price at the right if there are rates. The outer columns follow the width of the
 * window. A tap on the card or on the name runs the same function, which passes on the hotel and
 * the photo remembered by useShownPhoto. Smaller components render the guest rating and the
 * amenities, and leave out what the hotel's data doesn't offer.
 */
import {
	Pressable,
	type StyleProp,
	StyleSheet,
	Text,
	useWindowDimensions,
	View,
	type ViewStyle,
} from 'react-native';
import type { HotelResult } from '@/core/hotels/HotelResult';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import type { PictureSource } from '../images/PictureSource';
import { AlertHelper } from '../popups/AlertHelper';
import { ratingDescription, StarImage, writtenRating } from '../rating/UserRating';
import { keptForScreenReaders } from '../text/keptForScreenReaders';
import { raisedCard } from '../theme/raisedCard';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '../theme/theme';
import { DealNameTag } from './DealNameTag';
import { HotelPhoto, useShownPhoto } from './HotelPhoto';
import { PromoPriceColumn } from './PromoInfoColumn';

const { hotel: texts } = LocalizedStrings;

interface Props {
	hotel: HotelResult;
	/** Gets the URL of the visible photo. */
	onPress: (hotel: HotelResult, photo?: string) => void;
	style?: StyleProp<ViewStyle>;
}

/** The hotel card on tablets: photo, details and price side by side. */
export function HotelWide({ hotel, onPress, style }: Props) {
	const styles = getStyles(useTheme());
	// Photo and price column each take 15/64 of the window, rounded down: a window 1024 wide gives
	// 240. As the size comes from a hook, the card renders again with new columns when the window
	// changes, for example on rotation.
	const width = Math.floor((useWindowDimensions().width * 15) / 64);
	const { name, photos, rates, ratings } = hotel;
	const photo = useShownPhoto(photos);
	// Shared by the card and the name's button, so that touch and screen readers open the hotel
	// with the same photo.
	const open = () => onPress(hotel, photo.getShown());
	return (
		<Pressable
			// Screen readers use the hotel's name, which is a button.
			accessible={false}
			onPress={open}
			style={({ pressed }) => [styles.card, style, pressed && styles.pressed]}
			tabIndex={-1}
		>
			<HotelPhoto
				height={HEIGHT}
				onShow={photo.setShown}
				photos={photos}
				style={[styles.photo, { width }]}
			/>
			<View {...keptForScreenReaders} style={styles.facts}>
				<View style={styles.titleRow}>
					<View accessibilityRole="header" style={styles.title}>
						<Pressable accessibilityRole="button" onPress={open}>
							<Text numberOfLines={3} style={styles.name}>
								{name}
							</Text>
						</Pressable>
					</View>
					<StarImage stars={ratings.star_rating} style={styles.stars} />
				</View>
				<Opinion ratings={ratings} />
				<Amenities hotel={hotel} />
			</View>
			{rates && (
				<PromoPriceColumn
					bottomText={texts.pricePerNight}
					isBig
					price={rates}
					style={[styles.price, { width }]}
				/>
			)}
			{rates?.tarvolin_new_rate != null && <DealNameTag style={styles.tag} />}
		</Pressable>
	);
}

function Opinion({ ratings: { review_rating, review_count } }: Pick<HotelResult, 'ratings'>) {
	const styles = getStyles(useTheme());
	// Without a rating the whole block goes, even if there is a number of reviews. The check is
	// for null and undefined, so a rating of 0 would still be shown.
	if (review_rating == null) return null;
	return (
		<View style={styles.opinion}>
			<Text style={styles.badge}>{writtenRating(review_rating)}</Text>
			<View>
				<Text style={styles.word}>{ratingDescription(review_rating)}</Text>
				{review_count != null && (
					<Text style={styles.reviews}>({texts.numberOfReviews(review_count)})</Text>
				)}
			</View>
		</View>
	);
}

/**
 * The number to find in amenity_codes and also the key of the picture and the title, so all three
 * have to agree on it.
 */
const FREE_INTERNET = 5;
/**
 * The key explanation_4 contains this number too; a new code has to be changed there as well.
 */
const BREAKFAST = 4;

/** The amenities that many travellers look for. A tap explains those that depend on the room. */
function Amenities({ hotel: { policy, amenity_codes } }: Pick<Props, 'hotel'>) {
	const styles = getStyles(useTheme());
	const { amenities } = texts;
	const pictures = Images.hotels.amenities;
	// The order on the card is fixed here and doesn't follow amenity_codes. A code that occurs
	// twice still gives one entry, as includes just tests for its presence. Whether the hotel is
	// refundable comes from its policy, not from a code.
	return (
		<View style={styles.amenities}>
			{policy?.is_cancellable && (
				<Amenity
					explanation={amenities.explanation_refundable}
					picture={pictures.refundable}
					title={amenities.refundable}
				/>
			)}
			{amenity_codes.includes(FREE_INTERNET) && (
				<Amenity picture={pictures[FREE_INTERNET]} title={amenities[FREE_INTERNET]} />
			)}
			{amenity_codes.includes(BREAKFAST) && (
				<Amenity
					explanation={amenities.explanation_4}
					picture={pictures[BREAKFAST]}
					title={amenities[BREAKFAST]}
				/>
			)}
		</View>
	);
}

interface AmenityProps {
	picture: PictureSource;
	title: string;
	/**
	 * Turns the entry into a button; undefined or an empty text leaves it a plain view.
	 */
	explanation?: string;
}

/**
 * The content is the same in both cases except for the title, which gets a hint that it can be
 * tapped: "Breakfast" with an explanation becomes "Breakfast (?)".
 */
function Amenity({ picture, title, explanation }: AmenityProps) {
	const styles = getStyles(useTheme());
	const content = (
		<>
			<Picture size={15} source={picture} />
			<Text style={styles.amenityTitle}>{explanation ? `${title} (?)` : title}</Text>
		</>
	);
	// The label for screen readers is the bare title, without the "(?)". This button lies inside
	// the pressable card and takes the tap itself, so that asking for an explanation doesn't open
	// the hotel.
	return explanation ? (
		<Pressable
			accessibilityLabel={title}
			accessibilityRole="button"
			hitSlop={6}
			onPress={() => AlertHelper.showInfo(title, explanation)}
			style={styles.amenity}
		>
			{content}
		</Pressable>
	) : (
		<View style={styles.amenity}>{content}</View>
	);
}

/**
 * The least height of the card, not a fixed one: long names or wrapped amenities can make it grow.
 */
const HEIGHT = 194;

/**
 * The automatic top margin pushes the amenities to the bottom of the facts when the card is taller
 * than its texts. The tag's left of -5 makes it stick out over the card's edge, so hiding the
 * card's overflow would cut it off.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: { ...raisedCard(colors), flexDirection: 'row', minHeight: HEIGHT },
		pressed: { opacity: 0.75 },
		photo: {
			borderBottomLeftRadius: Radius.large,
			borderTopLeftRadius: Radius.large,
			height: 'auto',
		},
		facts: { flex: 1, gap: Space.m, padding: Space.l, paddingRight: Space.s },
		titleRow: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: Space.s },
		title: { flexShrink: 1 },
		name: { ...Typography.heading, color: colors.text, fontFamily: Fonts.bold, fontSize: 18 },
		stars: { flexShrink: 0 },
		opinion: { alignItems: 'center', flexDirection: 'row', gap: Space.s },
		badge: {
			...Typography.heading,
			backgroundColor: colors.action,
			borderRadius: Radius.small,
			color: colors.textOnColor,
			overflow: 'hidden',
			paddingHorizontal: Space.s,
			paddingVertical: Space.xs,
		},
		word: { ...Typography.caption, color: colors.text },
		reviews: { ...Typography.label, color: colors.mutedText },
		amenities: {
			columnGap: Space.l,
			flexDirection: 'row',
			flexWrap: 'wrap',
			marginTop: 'auto',
			rowGap: Space.s,
		},
		amenity: { alignItems: 'center', flexDirection: 'row', gap: 6 },
		amenityTitle: {
			...Typography.caption,
			color: colors.mutedText,
			fontSize: 11,
			textTransform: 'uppercase',
		},
		price: { alignItems: 'center', justifyContent: 'center', padding: Space.s },
		tag: { left: -5, position: 'absolute', top: 15 },
	}),
);
