/*
 * Sends e-commerce events to the analytics service and passes them on to the social network. A
 * purchase that contains fees is followed by a second event with the profit. The begin-checkout
 * and purchase wrappers also leave a line in the log stash.
 */
import { firebase } from '../firebase';
import { addToLogStash } from '../logs';
import { type AnalyticsItem, type EcommerceItemName, netProfit } from './AnalyticsItem';
import { forwardEcommerceEvent } from './socialEvents';

interface EcommerceParameters {
	items: readonly AnalyticsItem[];
	value?: number;
	currency?: string;
	[name: string]: unknown;
}

/**
 * An item with any other name counts as a fee in logProfit.
 */
const MAIN_ITEMS: EcommerceItemName[] = ['FLIGHT_TICKET', 'HOTEL_ROOM', 'CAR'];

export function logECommerceEvent(eventName: string, parameters: EcommerceParameters) {
	send(eventName, parameters);
	forwardEcommerceEvent(eventName, parameters.items, parameters.currency);
	if (eventName === 'purchase') logProfit(parameters);
}

/** After a purchase with fees, reports the profit. */
function logProfit(purchase: EcommerceParameters) {
	// Without fees there is no profit to report, so the second event is skipped.
	const fees = purchase.items.filter(({ item_name }) => !MAIN_ITEMS.includes(item_name));
	if (fees.length === 0) return;
	const isHotel = purchase.items.some(({ item_name }) => item_name === 'HOTEL_ROOM');
	// Uses send rather than logECommerceEvent, so the profit event isn't forwarded to the social
	// network.
	send(isHotel ? 'hotel_purchase_profit' : 'purchase_profit', {
		...purchase,
		value: netProfit(purchase.items),
		items: fees,
	});
}

const send = (eventName: string, { items, ...parameters }: EcommerceParameters) =>
	firebase().analytics.logEvent(eventName, {
		...withoutAbsent(parameters),
		items: items.map(withoutAbsent),
	});

/**
 * Drops null and undefined but keeps 0, false and empty strings.
 */
const withoutAbsent = (record: object) =>
	Object.fromEntries(Object.entries(record).filter(([, value]) => value != null));

export function addBeginCheckoutEvent(
	value: number,
	currency: string,
	items: readonly AnalyticsItem[],
	parameters: Readonly<Record<string, unknown>> = {},
) {
	// The extra parameters come last, so one named value, currency or items would replace the
	// argument.
	logECommerceEvent('begin_checkout', { currency, value, items, ...parameters });
	addToLogStash(`logBeginCheckout ${items[0]?.item_name ?? ''} ${value}${currency}`);
}

export function addPurchaseEvent(
	value: number,
	currency: string,
	items: readonly AnalyticsItem[],
	parameters: Readonly<Record<string, unknown>>,
) {
	logECommerceEvent('purchase', { currency, value, items, ...parameters });
	addToLogStash(`logPurchase ${items[0]?.item_name ?? ''} ${value}${currency}`);
}
