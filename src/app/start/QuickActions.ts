/*
 * Fills the menu of the app's icon and reacts to a press on one of its items. Each item carries a
 * link in `data.url`, and the listener does nothing but report and open that link, so a new kind
 * of item needs no new handling there. Both filling and listening do nothing where the menu isn't
 * available.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { buildSettings } from '@/core/constants/buildSettings';
import { Constants } from '@/core/constants/Constants';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { QuickAction } from '@/platform/contracts/QuickActions';
import { links } from '@/platform/links/links';
import { quickActions } from '@/platform/links/quickActions';

/** Older Android versions don't have this menu. */
const areAvailable = () => DeviceProfile.isIOS || DeviceProfile.getApiLevel() >= 25;

/** Keeps the menu short. */
const MAX_ALERTS = 2;

/** Replaces the whole menu. */
function addQuickActionItems(items: readonly QuickAction[] = [feedbackItem]): void {
	if (!areAvailable()) return;
	quickActions
		.setItems(items)
		.catch((error) => AnalyticsHelper.handleError('addQuickActionItems', error));
}

/**
 * Feedback comes first and stays even if no alert is enabled, so the menu has one to three items.
 */
function addQuickActionItemsFavorites(alerts: readonly FlightSearchAlert[]): void {
	// Filters before it cuts, so that disabled alerts don't use up places: of off, on, off, on, on
	// it shows the second and the fourth.
	const shown = alerts.filter(({ enabled }) => enabled).slice(0, MAX_ALERTS);
	addQuickActionItems([feedbackItem, ...shown.map(priceAlertItem)]);
}

/** Returns an unsubscribe function. */
function addQuickActionsListener(): () => void {
	// Callers can unsubscribe without asking whether there was a menu to listen to.
	if (!areAvailable()) return () => {};
	return quickActions.onPressed(({ data: { url } }) => {
		// Without a link there is nothing to open, and nothing is reported either.
		if (!url) return;
		AnalyticsHelper.addEvent('quick_action', undefined, { value: url });
		links.open(url).catch((error) => AnalyticsHelper.handleError('addQuickActionsListener', error));
	});
}

/** The menu that opens with a long press on the app's icon. */
export const QuickActions = {
	addQuickActionItems,
	addQuickActionItemsFavorites,
	addQuickActionsListener,
};

/**
 * Is also the default menu of `addQuickActionItems`. That default is evaluated at each call, so it
 * may be declared below the function, as long as nobody calls it while this module is still
 * loading.
 */
export const feedbackItem: QuickAction = {
	type: `${buildSettings.appId}.action.feedback`,
	title: LocalizedStrings.quickActions.feedbackTitle,
	subtitle: LocalizedStrings.quickActions.feedbackSubtitle,
	iconName: 'questionmark_circle',
	data: { url: `${Constants.TARVOLIN_CUSTOM_PREFIX}feedback/quick_action` },
};

/** Opens the search of a price alert. */
function priceAlertItem(alert: FlightSearchAlert): QuickAction {
	const { id, src, dst, src_city, dst_city, depart_date, return_date } = alert;
	// The id keeps the types of several alerts apart. A missing city becomes an empty string in
	// the title, and without a return date the link has only the outward date.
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
