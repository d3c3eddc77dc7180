import { useState } from 'react';
import type { Found } from '../../model/filters/filterKeys';
import { openPanel, optionOrders, type PanelFilters } from '../../model/filters/filtersPanel';
import type { HotelFiltersState } from '../../model/filters/HotelFiltersState';

/** The filters while the user edits them. "Done" applies them to the hotels. */
export function usePanel(found: Found, inForce: HotelFiltersState) {
	const open = (state: HotelFiltersState) => {
		const filters = openPanel(found, state);
		return { filters, orders: optionOrders(filters, found.amenities) };
	};
	const [panel, setPanel] = useState(() => open(inForce));
	return {
		...panel,
		onChange: (changes: Partial<PanelFilters>) =>
			setPanel(({ filters, orders }) => ({ filters: { ...filters, ...changes }, orders })),
		reset: () => setPanel(open({})),
	};
}
