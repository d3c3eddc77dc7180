/*
 * Holds a draft of the filters along with its opening state and the order of its options.
 */
import { useState } from 'react';
import type { Found } from '../../model/filters/filterKeys';
import {
	changePanel,
	openPanel,
	optionOrders,
	type PanelFilters,
} from '../../model/filters/filtersPanel';
import type { HotelFiltersState } from '../../model/filters/HotelFiltersState';

/** The filters while the user edits them. "Done" applies them to the hotels. */
export function usePanel(found: Found, inForce: HotelFiltersState) {
	const open = (state: HotelFiltersState) => {
		const filters = openPanel(found, state);
		return { opened: filters, filters, orders: optionOrders(filters, found.amenities) };
	};
	const [{ opened, filters, orders }, setPanel] = useState(() => open(inForce));
	return {
		filters,
		orders,
		// Updates from the latest panel, so quick changes in a row add up. `opened` stays fixed as
		// the reference for `changePanel`.
		onChange: (changes: Partial<PanelFilters>) =>
			setPanel((panel) => ({ ...panel, filters: changePanel(panel.filters, changes, opened) })),
		// Opens the panel anew without filters, which replaces `opened` and the orders too.
		reset: () => setPanel(open({})),
	};
}
