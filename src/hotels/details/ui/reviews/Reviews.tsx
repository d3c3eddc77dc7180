/*
 * Draws the guest reviews of one hotel. The reviews come from useHotelReviews, and the result
 * picks one of three views: a loading box, a failure part with a retry, or the section itself. The
 * chart always counts the full list, while the cards below it may be cut to the first one until
 * the button is tapped.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { useHotelReviews } from '../../data/useHotelReviews';
import { getScoresDistribution } from '../../model/reviews';
import { FailedPart } from '../FailedPart';
import { MoreButton } from '../MoreButton';
import { ReviewsDistributionChart } from './ReviewsDistributionChart';
import { SingleReview } from './SingleReview';

const FIRST_REVIEWS = 1;

const { loadingReviews, noReviews, showMoreReviews } = LocalizedStrings.hotel;

/** Guest reviews, with a chart of their ratings. */
export function Reviews({ hotelId }: { hotelId: number }) {
	const styles = getStyles(useTheme());
	const { data, error, isLoading, refetch } = useHotelReviews(hotelId);
	const [showsAll, setShowsAll] = useState(false);
	if (isLoading) {
		return (
			<View style={styles.loading}>
				<LoadingScreen title={loadingReviews} />
			</View>
		);
	}
	// A failure is shown only when there is nothing else to show: if data is at hand beside the
	// error, the section is drawn from that data.
	if (error && !data) return <FailedPart error={error} onRetry={refetch} />;
	const reviews = data ?? [];
	// With 5 reviews the first drawing shows 1, and 1 < 5 brings up the button. After a tap both
	// lengths are 5 and the button goes. With 0 or 1 review it never appears.
	const shown = showsAll ? reviews : reviews.slice(0, FIRST_REVIEWS);
	return (
		<View style={styles.section}>
			{reviews.length === 0 && <Text style={styles.none}>{noReviews}</Text>}
			<ReviewsDistributionChart data={getScoresDistribution(reviews)} />
			{shown.map((review, place) => (
				// biome-ignore lint/suspicious/noArrayIndexKey: reviews have no id and keep their order
				<SingleReview key={place} review={review} />
			))}
			{shown.length < reviews.length && (
				<MoreButton
					onPress={() => {
						AnalyticsHelper.addTapButtonEvent('more', 'Reviews');
						setShowsAll(true);
					}}
					text={showMoreReviews}
				/>
			)}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		loading: { height: 140 },
		section: { backgroundColor: colors.surface, gap: Space.l, padding: Space.l },
		none: { ...Typography.body2, color: colors.mutedText, textAlign: 'center' },
	}),
);
