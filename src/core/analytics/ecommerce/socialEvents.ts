/*
 * Translates flight events, sign-ups and flight searches into the social network's own event
 * names. A configuration flag, read anew for each event, switches all of it off.
 */
import { Config } from '@/core/config/Config';
import { socialSdk } from '@/platform/services/socialSdk';
import type { AnalyticsItem } from './AnalyticsItem';
import { netProfit } from './AnalyticsItem';

/**
 * An event missing here, such as view_item, isn't forwarded under a standard name; a purchase has
 * its own branch below.
 */
const standardEvents: Partial<Record<string, string>> = {
	select_item: 'fb_mobile_add_to_cart',
	add_payment_info: 'fb_mobile_add_payment_info',
	begin_checkout: 'fb_mobile_initiated_checkout',
};

const isOn = () => Config.getBooleanValue('isFBEventsLoggingEnabled');

function send(name: string, params?: Record<string, string>) {
	if (!isOn()) return;
	socialSdk.logEvent(name, params);
	socialSdk.logMeasurementEvent(name, 0, undefined, params);
}

/**
 * Forwards flight events to the social network that shows our flight ads. It has no hotel or car
 * ads.
 */
export function forwardEcommerceEvent(
	eventName: string,
	items: readonly AnalyticsItem[],
	currency = 'USD',
) {
	// The first item decides for the whole event, so the ticket must come before its fees, and an
	// empty list sends nothing.
	if (items[0]?.item_category !== 'flights') return;
	const standardName = standardEvents[eventName];
	if (standardName) send(standardName);
	if (eventName === 'purchase' && isOn()) {
		// The reported amount is the profit from the fees, not what the traveller paid.
		const profit = netProfit(items);
		socialSdk.logPurchase(profit, currency);
		socialSdk.logMeasurementEvent('fb_mobile_purchase', profit, currency);
	}
}

export const forwardSignUp = () => send('fb_mobile_complete_registration');

export const forwardFlightSearch = (from: string, to: string) =>
	send('fb_mobile_search', { fb_search_string: `${from} - ${to}`, from, to });
