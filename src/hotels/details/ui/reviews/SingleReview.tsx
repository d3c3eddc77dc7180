/*
 * Draws one guest review: name and score, then date and rating word, then what the guest liked and
 * disliked. The fields come straight from the review, and parts without a value are left out
 * rather than filled in. The score is cut to a whole number once, and that number decides both the
 * text and its colour.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { decodeCharacterReferences } from '@/core/text/markup';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { FadeIn } from '@/ui/motion/FadeIn';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { HotelReview } from '../../model/reviews';

export function SingleReview({ review }: { review: HotelReview }) {
	const styles = getStyles(useTheme());
	const { user_name, average_rating, average_rating_description, creation_date } = review;
	// Going through a string lets numbers and numeric text share one path. The fraction is
	// dropped, not rounded: 8.7 becomes 8 and shows as 8/10. A missing rating turns into NaN,
	// which the finite check below hides.
	const score = Number.parseInt(`${average_rating}`, 10);
	return (
		<FadeIn delay={0} style={styles.review}>
			<View style={styles.row}>
				<Text style={styles.name}>{user_name}</Text>
				{Number.isFinite(score) && (
					<Text style={[styles.score, { color: colorOf(score) }]}>{score}/10</Text>
				)}
			</View>
			<View style={styles.row}>
				<Text style={styles.small}>
					{creation_date && DateFormatter.hotelReviewFormat(creation_date)}
				</Text>
				<Text style={styles.small}>
					{decodeCharacterReferences(average_rating_description ?? '')}
				</Text>
			</View>
			<Opinion picture={Images.hotels.reviews.positive} text={review.good_description} />
			<Opinion picture={Images.hotels.reviews.negative} text={review.bad_description} />
		</FadeIn>
	);
}

/**
 * Each upper bound belongs to the next band: 2 takes review2_4 and 8 takes review8_10. The tests
 * must stay in rising order, as each relies on the ones before it having failed.
 */
function colorOf(score: number) {
	if (score < 2) return Colors.review0_2;
	if (score < 4) return Colors.review2_4;
	if (score < 6) return Colors.review4_6;
	return score < 8 ? Colors.review6_8 : Colors.review8_10;
}

/**
 * Draws nothing for null, undefined or empty text, so the caller can pass both descriptions
 * without checking them.
 */
function Opinion({ picture, text }: { picture: PictureSource; text?: string | null }) {
	const styles = getStyles(useTheme());
	if (!text) return null;
	return (
		<View style={styles.opinion}>
			<Picture size={18} source={picture} />
			<Text style={styles.text}>{decodeCharacterReferences(text)}</Text>
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		review: {
			borderBottomColor: colors.line,
			borderBottomWidth: StyleSheet.hairlineWidth,
			gap: 2,
			paddingBottom: Space.m,
		},
		row: { flexDirection: 'row', gap: Space.m, justifyContent: 'space-between' },
		name: { ...Typography.heading, color: colors.text, flexShrink: 1 },
		score: { ...Typography.heading, fontFamily: Fonts.bold },
		small: { ...Typography.label, color: colors.mutedText, flexShrink: 1 },
		opinion: { flexDirection: 'row', gap: Space.s, marginTop: Space.m },
		text: { ...Typography.body2, color: colors.text, flex: 1, lineHeight: 20 },
	}),
);
