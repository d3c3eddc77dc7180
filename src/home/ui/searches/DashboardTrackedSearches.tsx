/*
 * Shows the user's price alerts as a strip of cards, grouped by route. Alerts pass through
 * groupAlerts, which gets today's date and the limits of the section, and each group becomes one
 * card. Until the alerts arrive, two placeholders of the same width hold the place. A tap on a
 * card's dates opens the flight search of that one alert.
 */
import { useWindowDimensions, View } from 'react-native';
import { useToday } from '@/contexts/useToday';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Passengers } from '@/core/passengers/Passengers';
import { mapFlightAlertToSuggestions } from '@/core/places/makeFlightSuggestion';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { Images } from '@/ui/images/Images';
import { Colors } from '@/ui/theme/Colors';
import { useTrackedSearches } from '../../data/useTrackedSearches';
import { groupAlerts } from '../../model/searches/trackedSearches';
import { CardStrip } from '../dashboard/CardStrip';
import { DashboardDealsHeader } from '../dashboard/DashboardDealsHeader';
import type { SectionProps } from '../dashboard/SectionProps';
import { TrackedSearchCell, TrackedSearchCellPlaceholder } from './TrackedSearchCell';

type Props = Pick<SectionProps, 'maxItems' | 'maxGroupedRows' | 'queryParams'>;

/** The searches with a price alert. */
export function DashboardTrackedSearches({ maxItems, maxGroupedRows, queryParams }: Props) {
	const navigation = useAppNavigation();
	const today = useToday();
	const { width } = useWindowDimensions();
	// 84% of the window, but at most 315 points: a width of 320 gives 268, and 375 or more gives
	// 315.
	const cardWidth = Math.min(315, Math.floor((width * 315) / 375));
	const alerts = useTrackedSearches(queryParams);
	// Undefined means that there are no alerts to group yet and shows placeholders, while an empty
	// array hides the section. The two must not be merged into one check.
	const groups = alerts && groupAlerts(alerts, today, { maxItems, maxGroupedRows });
	if (groups?.length === 0) return null;

	// Rebuilds a flight search from the alert. A null return date or filter becomes undefined, and
	// an alert without passengers gets a new default Passengers.
	const open = (alert: FlightSearchAlert) => {
		AnalyticsHelper.addTapButtonEvent('open_alert', 'DashboardTrackedSearches');
		const { src, dst } = mapFlightAlertToSuggestions(alert);
		navigation.navigate('Flights', {
			srcSuggestion: src,
			dstSuggestion: dst,
			departureDate: alert.depart_date,
			returnDate: alert.return_date ?? undefined,
			passengers: alert.passengers ?? new Passengers(),
			filters: alert.filters ?? undefined,
			needsUpdate: true,
		});
	};
	return (
		<View>
			<DashboardDealsHeader
				image={Images.accounts.favoritesIcon}
				tint={Colors.darkishPink}
				title={LocalizedStrings.dashboard.tracked.title}
			/>
			{groups ? (
				<CardStrip
					cardWidth={cardWidth}
					items={groups}
					keyOf={({ route }) => route}
					renderCard={(group) => <TrackedSearchCell group={group} onPress={open} />}
				/>
			) : (
				<CardStrip
					cardWidth={cardWidth}
					isComing
					items={places}
					keyOf={String}
					renderCard={() => <TrackedSearchCellPlaceholder />}
				/>
			)}
		</View>
	);
}

/**
 * The numbers only serve as keys, and their count sets how many placeholders appear.
 */
const places = [0, 1];
