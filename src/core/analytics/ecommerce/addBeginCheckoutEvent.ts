/*
 * Reports the start of a checkout and logs it under the name of its first item.
 */
import { addToLogStash } from '../logs';
import type { AnalyticsItem } from './AnalyticsItem';
import { logECommerceEvent } from './logECommerceEvent';

export function addBeginCheckoutEvent(
	value: number,
	currency: string,
	items: readonly AnalyticsItem[],
	parameters: Readonly<Record<string, unknown>> = {},
) {
	// The extra parameters come last, so they would replace a value of the same name.
	logECommerceEvent('begin_checkout', { currency, value, items, ...parameters });
	addToLogStash(`logBeginCheckout ${items[0]?.item_name ?? ''} ${value}${currency}`);
}
