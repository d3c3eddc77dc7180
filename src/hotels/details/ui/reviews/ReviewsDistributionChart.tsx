/*
 * Draws a horizontal bar chart from pairs of a rating word and its count. Bars are scaled against
 * the largest count, not against the sum, so they compare the ratings with one another. The word
 * also serves as the row's key, so each word may occur only once in the data.
 */
import { StyleSheet, Text, View } from 'react-native';
import { decodeCharacterReferences } from '@/core/text/markup';
import { FittedText } from '@/ui/text/FittedText';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { ScoreCount } from '../../model/reviews';

/** One bar per rating word. No bar fills the whole track, which would look like all reviews. */
export function ReviewsDistributionChart({ data }: { data: readonly ScoreCount[] }) {
	const styles = getStyles(useTheme());
	// Counts of 3 and 1 give a whole of 4, so the bars take 75% and 25% of the track. Adding one
	// also keeps the divisor above zero when each count is 0, and the leading 0 covers an empty
	// list.
	const whole = Math.max(0, ...data.map(({ count }) => count)) + 1;
	if (data.length === 0) return null;
	return (
		<View>
			{data.map(({ word, count }) => (
				<View key={word} style={styles.row}>
					<FittedText numberOfLines={1} style={styles.word}>
						{decodeCharacterReferences(word)}
					</FittedText>
					<View style={styles.track}>
						<View style={[styles.bar, { width: `${(100 * count) / whole}%` }]} />
					</View>
					<Text numberOfLines={1} style={styles.count}>
						{count}
					</Text>
				</View>
			))}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: { alignItems: 'center', flexDirection: 'row', gap: Space.s, minHeight: 25 },
		word: { ...Typography.label, color: colors.text, width: '25%' },
		track: {
			backgroundColor: colors.unselected,
			borderRadius: 4,
			flex: 1,
			height: 8,
			overflow: 'hidden',
		},
		bar: { backgroundColor: colors.accent, borderRadius: 4, height: 8 },
		count: { ...Typography.caption, color: colors.mutedText, textAlign: 'right', width: 40 },
	}),
);
