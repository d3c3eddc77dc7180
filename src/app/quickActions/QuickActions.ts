import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import type { QuickAction } from '@/platform/contracts/QuickActions';
import { links } from '@/platform/links';
import { quickActions } from '@/platform/quickActions';
import { feedbackItem, priceAlertItem } from './quickActionItems';

/** Older Android versions have no such menu. */
const areAvailable = () => DeviceProfile.isIOS || DeviceProfile.getApiLevel() >= 25;

/** Nobody looks through a longer menu. */
const MAX_ALERTS = 2;

/** Replaces the whole menu. */
function addQuickActionItems(items: readonly QuickAction[] = [feedbackItem]): void {
	if (!areAvailable()) return;
	quickActions
		.setItems(items)
		.catch((error) => AnalyticsHelper.handleError('addQuickActionItems', error));
}

function addQuickActionItemsFavorites(alerts: readonly FlightSearchAlert[]): void {
	const shown = alerts.filter(({ enabled }) => enabled).slice(0, MAX_ALERTS);
	addQuickActionItems([feedbackItem, ...shown.map(priceAlertItem)]);
}

/** Returns the function that stops listening. */
function addQuickActionsListener(): () => void {
	if (!areAvailable()) return () => {};
	return quickActions.onPressed(({ data: { url } }) => {
		if (!url) return;
		AnalyticsHelper.addEvent('quick_action', undefined, { value: url });
		links.open(url).catch((error) => AnalyticsHelper.handleError('addQuickActionsListener', error));
	});
}

/** The menu that a long press on the app's icon opens. */
export const QuickActions = {
	addQuickActionItems,
	addQuickActionItemsFavorites,
	addQuickActionsListener,
};
