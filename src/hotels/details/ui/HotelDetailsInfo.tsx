/*
 * Draws a hotel's name, stars and address as one block, and its guest rating on request. With
 * onPress the block acts as a button; without it the name is announced as a header instead. Parts
 * without a value are left out, so the gap between rows leaves no hole.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { HotelRatings } from '@/core/hotels/HotelResult';
import { writtenNumber } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { buttonIf } from '@/ui/buttons/buttonIf';
import { StarImage } from '@/ui/rating/UserRating';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	name: string;
	address: string;
	ratings?: HotelRatings | null;
	/** Adds the guest rating and the number of reviews, if there are any. */
	showRatingDetails?: boolean;
	/** Makes the block a button. */
	onPress?: () => void;
}

export function HotelDetailsInfo({ name, address, ratings, showRatingDetails, onPress }: Props) {
	const styles = getStyles(useTheme());
	const { rating, reviews } = LocalizedStrings.hotel;
	// A missing rating and a rating of 0 both hide the line. A score that passes the check proves
	// that ratings exist, so the count is read from them directly, and a missing count is written
	// as 0.
	const score = ratings?.review_rating;
	return (
		<TouchableOpacity
			{...buttonIf(!!onPress)}
			activeOpacity={0.7}
			onPress={onPress}
			style={styles.block}
		>
			<View style={styles.row}>
				<Text
					accessibilityRole={onPress ? undefined : 'header'}
					numberOfLines={2}
					style={styles.name}
					testID={TestIDGenerator.Hotels.details.name}
				>
					{name}
				</Text>
				<StarImage stars={ratings?.star_rating} style={styles.stars} />
			</View>
			{!!address && (
				<Text numberOfLines={2} style={styles.text}>
					{address}
				</Text>
			)}
			{showRatingDetails && !!score && (
				<Text style={styles.text}>
					<Text style={styles.rating}>{rating(writtenNumber(score))}</Text>
					{reviews(writtenNumber(ratings.review_count ?? 0))}
				</Text>
			)}
		</TouchableOpacity>
	);
}

/**
 * The name may shrink, so a long one wraps to its second line and leaves the stars their room at
 * the end of the row.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		block: {
			backgroundColor: colors.surface,
			gap: Space.xs,
			paddingHorizontal: Space.l,
			paddingVertical: Space.m,
		},
		row: { flexDirection: 'row', gap: Space.m, justifyContent: 'space-between' },
		name: { ...Typography.title, color: colors.text, flexShrink: 1 },
		/** Centres the stars on the first line of the name. */
		stars: { marginTop: 5 },
		text: { ...Typography.body2, color: colors.mutedText, lineHeight: 20 },
		rating: { color: colors.accent },
	}),
);
