import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { writtenNumber } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Colors } from '../theme/Colors';
import { Typography } from '../theme/theme';
import { ratingDescription } from './ratingDescription';
import { StarImage } from './StarImage';

type Props = {
	/** What guests think, out of 10; nothing is said of a hotel that nobody has rated. */
	rating?: number | null;
	/** The hotel's class. */
	stars?: number | null;
	reviews?: number | null;
	style?: StyleProp<ViewStyle>;
	/** Two lines without stars in place of one row. */
	forHotelDetails?: boolean;
	showReviewsNumber?: boolean;
	ratingToTextTransform?: (rating: number) => string;
};

export function UserRating({
	rating,
	stars,
	reviews,
	style,
	forHotelDetails = false,
	showReviewsNumber = false,
	ratingToTextTransform = (value) =>
		writtenNumber(value, { minimumFractionDigits: 1, maximumFractionDigits: 1 }),
}: Props) {
	const isRated = rating != null;
	const opinion = isRated && `${ratingToTextTransform(rating)} ${ratingDescription(rating)}`;
	if (forHotelDetails) {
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
				<Text numberOfLines={1} style={[styles.text, styles.opinion]}>
					{opinion}
					{showReviewsNumber && !!reviews && <Text style={styles.reviews}> ({reviews})</Text>}
				</Text>
			)}
		</View>
	);
}

const styles = StyleSheet.create({
	row: { alignItems: 'center', flexDirection: 'row' },
	stars: { marginRight: 6 },
	text: { ...Typography.caption, color: Colors.darkSkyBlue },
	opinion: { flexShrink: 1 },
	reviews: { color: Colors.battleshipGrey },
});
