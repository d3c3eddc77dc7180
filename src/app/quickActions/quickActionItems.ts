/*
 * Builds the entries of the app icon's menu: a fixed one for feedback and one for each price
 * alert. Both carry a link with the app's own prefix in data.url, which is what a press on the
 * entry opens.
 */
import { Router } from '@/core/backend/Router';
import { buildSettings } from '@/core/constants/buildSettings';
import { Constants } from '@/core/constants/Constants';
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { QuickAction } from '@/platform/contracts/QuickActions';

export const feedbackItem: QuickAction = {
	type: `${buildSettings.appId}.action.feedback`,
	title: LocalizedStrings.quickActions.feedbackTitle,
	subtitle: LocalizedStrings.quickActions.feedbackSubtitle,
	iconName: 'questionmark_circle',
	data: { url: `${Constants.TARVOLIN_CUSTOM_PREFIX}feedback/quick_action` },
};

/** The search of a price alert. */
export function priceAlertItem(alert: FlightSearchAlert): QuickAction {
	// The id keeps the types of several alerts apart. City names may be missing and then become
	// empty strings in the title, while the link uses src and dst.
	const { id, src, dst, src_city, dst_city, depart_date, return_date } = alert;
	return {
		type: `${buildSettings.appId}.action.flight_search_alert.${id}`,
		title: LocalizedStrings.deals.fromToLabel(src_city ?? '', dst_city ?? ''),
		subtitle: DateFormatter.dealsFormat(depart_date, return_date),
		iconName: 'star_fill',
		data: {
			url: Router.buildFlightURL(
				{ fromAirport: src, toAirport: dst, fromDate: depart_date, toDate: return_date },
				Constants.TARVOLIN_CUSTOM_PREFIX,
			),
		},
	};
}
