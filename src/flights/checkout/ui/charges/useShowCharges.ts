import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { useAppNavigation } from '@/navigation/navigation';
import type { ChargeSummaryInfo } from '../../model/ChargeSummaryInfo';

/** Opens the charge summary from the checkout or its confirmation. */
export function useShowCharges() {
	const navigation = useAppNavigation();
	return (charges: ChargeSummaryInfo) => {
		AnalyticsHelper.addTapButtonEvent('trip_details', 'FlightsBook');
		navigation.navigate('ChargeSummary', charges);
	};
}
