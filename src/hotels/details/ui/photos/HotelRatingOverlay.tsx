/*
 * Turns a hotel's score and number of reviews into a small badge: the score out of 10 in a
 * coloured box, then a description in words and the review count.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { HotelRatings } from '@/core/hotels/HotelResult';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { ratingDescription, writtenRating } from '@/ui/rating/UserRating';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	ratings: HotelRatings;
	/** By default the badge lies over the photos. */
	style?: StyleProp<ViewStyle>;
}

/** A badge with the guest rating. Renders nothing without one. */
export function HotelRatingOverlay({ ratings, style }: Props) {
	// Has to stay above the early return, because hooks must run in the same order on every
	// render.
	const styles = getStyles(useTheme());
	const { review_rating: score, review_count: count } = ratings;
	// A score of 0 counts as no rating, just like a missing one.
	if (!score) return null;
	// A `style` from the caller replaces `overPhotos` rather than adding to it: the badge then
	// loses its absolute position and translucent ground, and takes touches again. A missing count
	// is shown as 0 reviews.
	return (
		<View style={[styles.badge, style ?? styles.overPhotos]}>
			<View {...keptForScreenReaders} style={styles.scoreBox}>
				<Text style={styles.score}>{writtenRating(score)}/10</Text>
			</View>
			<View {...keptForScreenReaders} style={styles.words}>
				<Text numberOfLines={1} style={styles.word}>
					{ratingDescription(score)}
				</Text>
				<Text numberOfLines={1} style={styles.reviews}>
					({LocalizedStrings.hotel.numberOfReviews(count ?? 0)})
				</Text>
			</View>
		</View>
	);
}

/**
 * The suffix `f2` is an alpha of 242/255, about 95%, so `colors.page` has to be written as #rrggbb
 * for the result to be a valid colour.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		badge: { alignItems: 'center', backgroundColor: colors.surface, flexDirection: 'row' },
		overPhotos: {
			backgroundColor: `${colors.page}f2`,
			borderRadius: 2,
			bottom: 10,
			minHeight: 52,
			left: 10,
			paddingLeft: 6,
			// Taps reach the photo below.
			pointerEvents: 'none',
			position: 'absolute',
		},
		scoreBox: {
			backgroundColor: colors.action,
			borderRadius: 2,
			paddingHorizontal: Space.s,
			paddingVertical: 10,
		},
		score: { ...Typography.heading, color: colors.textOnColor },
		words: { paddingHorizontal: Space.s },
		word: { ...Typography.body, color: colors.text },
		reviews: { ...Typography.label, color: colors.mutedText },
	}),
);
