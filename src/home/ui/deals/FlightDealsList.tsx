/*
 * Turns a deals request into one of four bodies: a failure with a retry button, placeholder cards,
 * a picture for an empty list, or the deal cards. The reply passes through `offeredDeals` with
 * today's date before it is shown, and a tap hands the deal and its place in the list to
 * `useOpenDeal`. The hooks all run before the early return for failures, since React needs them in
 * the same order on each render.
 */
import { StyleSheet, View } from 'react-native';
import { useToday } from '@/contexts/useToday';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { useFlightDeals } from '../../data/useFlightDeals';
import {
	type FlightDealsRequest,
	isFromElsewhere,
	keyOfDeal,
	offeredDeals,
} from '../../model/deals/FlightDeal';
import { CardStrip } from '../dashboard/CardStrip';
import { Deal, DealPlaceholder, dealWidth } from './Deal';
import { FeedFailure, FeedNote } from './FeedNotes';
import { useDealsWarningBanner } from './useDealsWarningBanner';
import { useOpenDeal } from './useOpenDeal';

interface Props {
	requestParams: FlightDealsRequest;
	/** Shows a note when the deals leave from another place. */
	showFallbackWarning?: boolean;
	/** Called each time this note disappears. */
	onWarningDismissed?: () => void;
}

/** A horizontal list of cheap flights; a tap searches for the flight. */
export function FlightDealsList({
	requestParams,
	showFallbackWarning = false,
	onWarningDismissed,
}: Props) {
	const today = useToday();
	const open = useOpenDeal();
	const { data, error, refetch } = useFlightDeals(requestParams);
	const { from } = requestParams;
	// The key is the requested origin, set only if the reply is from elsewhere; undefined means
	// that no warning is needed.
	const { isWarningVisible, hideWarning } = useDealsWarningBanner({
		warningKey: showFallbackWarning && data && isFromElsewhere(data, from) ? from : undefined,
		isReady: data !== undefined,
		onWarningDismissed,
	});
	// If there is still data to show, an error doesn't replace the list.
	if (error && !data) {
		const retry = () => {
			AnalyticsHelper.addTapButtonEvent('retry', 'DashboardFlightDeals');
			refetch();
		};
		return (
			<View style={styles.list}>
				<FeedFailure onRetry={retry} text={Router.printableErrorMessage(error)} />
			</View>
		);
	}
	// Undefined means still loading and gives placeholders, while an empty array gives the
	// picture.
	const deals = data && offeredDeals(data, today);
	return (
		<View style={styles.list}>
			{isWarningVisible && (
				<FeedNote
					onPress={hideWarning}
					text={LocalizedStrings.dashboard.deals.randomLocationWarning}
				/>
			)}
			{!deals && (
				<CardStrip
					cardWidth={dealWidth}
					isComing
					items={places}
					keyOf={String}
					renderCard={() => <DealPlaceholder />}
				/>
			)}
			{deals?.length === 0 && <Picture source={Images.flights.noResults} style={styles.nothing} />}
			{deals && deals.length > 0 && (
				<CardStrip
					cardWidth={dealWidth}
					items={deals}
					keyOf={keyOfDeal}
					renderCard={(deal, place) => (
						<Deal deal={deal} onPress={(pressed) => open(pressed, place)} />
					)}
				/>
			)}
		</View>
	);
}

/**
 * Stands for three placeholder cards; the numbers only serve as keys.
 */
const places = [0, 1, 2];

/**
 * The minimum height applies to each of the bodies, and `FeedFailure` grows into it.
 */
const styles = StyleSheet.create({
	list: { minHeight: 300 },
	nothing: { margin: 'auto', opacity: 0.4 },
});
