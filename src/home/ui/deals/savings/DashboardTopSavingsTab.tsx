/*
 * Loads the winners for an origin and shows one at a time, with buttons to move by a day. The
 * reply feeds two hooks: one selects the winner by index, the other decides whether a note says
 * that the winners come from elsewhere. A failure without data and an empty list return early,
 * after the hooks. During the first load the normal layout is rendered without a winner, and the
 * cards fill in placeholders.
 */
import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { formatDate } from '@/core/dates/dayjs';
import { hasMaps } from '@/core/maps/hasMaps';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { lazyScreen } from '@/navigation/lazyScreen';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { useTopSavingsWinners } from '../../../data/useTopSavingsWinners';
import { placeName, type TopSavingsWinner, yesterday } from '../../../model/deals/TopSavingsWinner';
import { FeedFailure, FeedNote } from '../FeedNotes';
import { useDealsWarningBanner } from '../useDealsWarningBanner';
import { DaySwitcher } from './DaySwitcher';
import { WinnerCosts, WinnerDetails, WinnerItinerary } from './WinnerCards';

const { topSavings: texts } = LocalizedStrings.dashboard;

// The map library is large, so it loads after everything else.
const RouteMap = lazyScreen(async () => (await import('./RouteMap')).RouteMap);

interface Props {
	/** The code of an airport or a city, or the slug of another place. */
	originIata?: string;
	/** Shows a note when there are no winners from this origin. */
	showFallbackWarning: boolean;
	/** Called each time this note disappears. */
	onWarningDismissed: () => void;
}

/** The height of a winner's cards in one column, and in two. */
const winnerHeight = { narrow: 631, wide: 317 };

const recordTap = (name: string) =>
	AnalyticsHelper.addTapButtonEvent(name, 'DashboardTopSavingsTab');

/** Travellers who got off at a stopover of their ticket: the one who saved the most on each day. */
export function DashboardTopSavingsTab({
	originIata,
	showFallbackWarning,
	onWarningDismissed,
}: Props) {
	const styles = getStyles(useTheme());
	const isWide = useWindowDimensions().width >= 700;
	const { data, isError, isPlaceholderData, refetch } = useTopSavingsWinners(originIata);
	// A reply without an origin counts as coming from anywhere, but only if it has winners; an
	// empty list gets its own note below.
	const isFromAnywhere = !!data && !data.originIata && data.winners.length > 0;
	// Placeholder data doesn't count as ready, so the banner keeps its state until the real reply
	// is there. Without a requested origin the key stays undefined and no warning appears.
	const { isWarningVisible, hideWarning } = useDealsWarningBanner({
		warningKey: showFallbackWarning && isFromAnywhere ? originIata : undefined,
		isReady: data !== undefined && !isPlaceholderData,
		onWarningDismissed,
	});

	const { winner, showPrevious, showNext } = useWinnerOfDay(data?.winners);
	if (isError && !data) {
		const retry = () => {
			recordTap('retry');
			refetch();
		};
		// `FeedFailure` grows to this height, 631 in one column or 317 in two, so little moves
		// when a retry succeeds.
		return (
			<View style={{ minHeight: winnerHeight[isWide ? 'wide' : 'narrow'] }}>
				<FeedFailure onRetry={retry} text={texts.error} />
			</View>
		);
	}
	const nobody = originIata ? texts.emptyFor(placeName(originIata)) : texts.empty;
	// Only an empty list gets here, because during loading `data` is undefined. This note has no
	// `onPress`, so it stays.
	if (data && !winner) return <FeedNote text={nobody} />;

	// Until a winner is known, the title and the switcher show yesterday.
	const date = formatDate(
		winner?.date ?? yesterday(),
		LocalizedStrings.dateFormatter.monthShortDayYear,
	);
	// The map's box is there before the winner is, so the details below it don't jump when the map
	// appears.
	return (
		<>
			{isWarningVisible && <FeedNote onPress={hideWarning} text={nobody} />}
			<View style={[styles.tab, isWide && styles.wide]}>
				<View {...keptForScreenReaders} style={[styles.column, isWide && styles.half]}>
					<Text style={styles.title}>{texts.winnerForDate(date)}</Text>
					<WinnerItinerary winner={winner} />
					<DaySwitcher date={date} onNext={showNext} onPrevious={showPrevious} />
					<WinnerCosts winner={winner} />
				</View>
				<View {...keptForScreenReaders} style={[styles.column, isWide && styles.half]}>
					{hasMaps() && <View style={styles.map}>{winner && <RouteMap winner={winner} />}</View>}
					<WinnerDetails winner={winner} />
				</View>
			</View>
		</>
	);
}

/**
 * One shared array, because a new `[]` on each render would never equal the stored list, and the
 * reset in `useWinnerOfDay` would repeat without end.
 */
const none: readonly TopSavingsWinner[] = [];

/** Selects one winner. Each new list starts with the latest. */
function useWinnerOfDay(winners = none) {
	// The list is stored with the index, so that a new list can be told from the one the index
	// belongs to.
	const [shown, setShown] = useState({ winners, index: 0 });
	// Setting state while rendering makes React render again at once, so an index from the old
	// list never reaches the screen.
	if (shown.winners !== winners) setShown({ winners, index: 0 });
	const { index } = shown;
	const show = (day: number, tap: string) => () => {
		recordTap(tap);
		setShown({ winners, index: day });
	};
	// Index 0 is the latest day, so the previous day has the higher index. With 3 winners, index 0
	// offers only `showPrevious` (to 1), and index 2 only `showNext` (back to 1). An empty list
	// offers neither.
	return {
		winner: winners[index],
		showPrevious: index < winners.length - 1 ? show(index + 1, 'previous_day') : undefined,
		showNext: index > 0 ? show(index - 1, 'next_day') : undefined,
	};
}

/**
 * The map is laid out at 200% of its box, 400 high, and scaled by half to 200, so the box needs a
 * fixed height.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		tab: { gap: Space.m, paddingHorizontal: Space.l },
		wide: { flexDirection: 'row', gap: Space.l },
		column: { gap: Space.m },
		half: { flex: 1 },
		map: {
			backgroundColor: colors.note,
			borderRadius: Radius.large,
			height: 200,
			overflow: 'hidden',
		},
		title: { ...Typography.heading, color: colors.text, textAlign: 'center' },
	}),
);
