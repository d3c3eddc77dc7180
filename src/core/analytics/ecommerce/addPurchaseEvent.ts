/*
 * Reports a purchase and logs it by its first item; without items, that name stays blank.
 */
import { addToLogStash } from '../logs';
import type { AnalyticsItem } from './AnalyticsItem';
import { logECommerceEvent } from './logECommerceEvent';

export function addPurchaseEvent(
	value: number,
	currency: string,
	items: readonly AnalyticsItem[],
	parameters: Readonly<Record<string, unknown>>,
) {
	// Extra parameters win over the three named ones.
	logECommerceEvent('purchase', { currency, value, items, ...parameters });
	addToLogStash(`logPurchase ${items[0]?.item_name ?? ''} ${value}${currency}`);
}
