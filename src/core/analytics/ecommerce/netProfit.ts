import type { AnalyticsItem } from './AnalyticsItem';
import { roundToCents } from './roundToCents';

/** What remains of the fees after card costs and the insurer's share. */
export const netProfit = (items: readonly AnalyticsItem[]) =>
	roundToCents(items.reduce((sum, item) => sum + profitOf(item), 0));

function profitOf({ item_name, price = 0 }: AnalyticsItem) {
	switch (item_name) {
		case 'FLIGHT_SERVICE_FEE':
			return price * 0.971 - 0.3;
		case 'FLIGHT_INSURANCE':
			return price * 0.55;
		case 'FLIGHT_BAGGAGE_INSURANCE':
			return price * 0.5;
		case 'HOTEL_SERVICE_FEE':
			return price;
		default:
			return 0;
	}
}
