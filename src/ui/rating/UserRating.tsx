/*
 * Shows a hotel's class and guest rating, either as a row with stars or as two lines of text for
 * the hotel's details. The number and the word beside it both start from the rating rounded to
 * tenths, so that they agree unless a caller formats the number itself.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { writtenNumber } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import type { PictureSource } from '../images/PictureSource';
import { FittedText } from '../text/FittedText';
import { Colors } from '../theme/Colors';
import { Typography } from '../theme/theme';

type Props = {
	/** Guest rating, out of 10; undefined or null for a hotel without reviews. */
	rating?: number | null;
	/** The hotel's class. */
	stars?: number | null;
	reviews?: number | null;
	style?: StyleProp<ViewStyle>;
	/** Two lines without stars instead of one row. */
	forHotelDetails?: boolean;
	/** Hides the guest rating. */
	showOnlyStars?: boolean;
	/**
	 * Adds the number of reviews in brackets to the row; without effect in the two-line layout,
	 * which has its own line for it.
	 */
	showReviewsNumber?: boolean;
	/**
	 * Replaces only the number; the word after it still comes from `ratingDescription`.
	 */
	ratingToTextTransform?: (rating: number) => string;
};

/** As shown: 8.95 counts as 9. */
const inTenths = (rating: number) => Math.round(rating * 10) / 10;

/**
 * The fixed single decimal keeps a whole rating in the same form as others: 9 is written 9.0.
 */
export const writtenRating = (rating: number) =>
	writtenNumber(inTenths(rating), { minimumFractionDigits: 1, maximumFractionDigits: 1 });

export function UserRating({
	rating,
	stars,
	reviews,
	style,
	forHotelDetails = false,
	showOnlyStars = false,
	showReviewsNumber = false,
	ratingToTextTransform = writtenRating,
}: Props) {
	// Compared with null because 0 is a valid rating, which reads "0.0 Average".
	const isRated = rating != null && !showOnlyStars;
	const opinion = isRated && `${ratingToTextTransform(rating)} ${ratingDescription(rating)}`;
	if (forHotelDetails) {
		// The line with the number of reviews stays even when the rating is missing or hidden; a
		// missing number counts as 0.
		return (
			<View style={style}>
				<Text style={styles.text}>{LocalizedStrings.hotel.numberOfReviews(reviews ?? 0)}</Text>
				{isRated && <Text style={styles.text}>{opinion}</Text>}
			</View>
		);
	}
	return (
		<View style={[styles.row, style]}>
			<StarImage stars={stars} style={styles.stars} />
			{isRated && (
				<FittedText numberOfLines={3} style={[styles.text, styles.opinion]}>
					{opinion}
					{showReviewsNumber && !!reviews && (
						<Text style={styles.reviews}> ({writtenNumber(reviews)})</Text>
					)}
				</FittedText>
			)}
		</View>
	);
}

/** A word for the written guest rating. */
export function ratingDescription(rating: number) {
	// Rounding comes before the comparison: 8.95 becomes 9 and is excellent, while 8.94 becomes
	// 8.9 and is good.
	const written = inTenths(rating);
	if (written >= 9) return LocalizedStrings.hotel.ratingExcellent;
	return written >= 7 ? LocalizedStrings.hotel.ratingGood : LocalizedStrings.hotel.ratingAverage;
}

const { hotels } = Images;

/**
 * Keys are matched exactly, without rounding, so a class between the half steps, such as 3.2, has
 * no picture.
 */
const pictures = new Map<number | null | undefined, PictureSource>([
	[1, hotels.rateStar1],
	[1.5, hotels.rateStar1_5],
	[2, hotels.rateStar2],
	[2.5, hotels.rateStar2_5],
	[3, hotels.rateStar3],
	[3.5, hotels.rateStar3_5],
	[4, hotels.rateStar4],
	[4.5, hotels.rateStar4_5],
	[5, hotels.rateStar5],
]);

/** The hotel's class as stars; nothing for a hotel without one. */
export function StarImage({
	stars,
	style,
}: {
	stars?: number | null;
	style?: StyleProp<ViewStyle>;
}) {
	const picture = pictures.get(stars);
	return picture && <Picture source={picture} label={`${stars} ★`} style={style} />;
}

const styles = StyleSheet.create({
	row: { alignItems: 'center', flexDirection: 'row' },
	stars: { marginRight: 6 },
	text: { ...Typography.caption, color: Colors.darkSkyBlue },
	opinion: { flexShrink: 1 },
	reviews: { color: Colors.battleshipGrey },
});
