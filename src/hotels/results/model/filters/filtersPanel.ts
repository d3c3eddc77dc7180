import { chainsOf, chosenKeys, soughtName, usualSort } from './applyFilters';
import type { Found } from './filterKeys';
import {
	type HotelFiltersState,
	LEAST_STARS,
	LEAST_USER_RATING,
	type PriceRange,
} from './HotelFiltersState';
import { findHotelPriceRange } from './priceRange';

type Options = Record<string, boolean>;

export type OptionFilter = 'amenities' | 'chains';

/** The filters while the user edits them, with defaults where nothing was chosen. */
export interface PanelFilters extends HotelFiltersState {
	priceRange: PriceRange;
	userRating: number;
	stars: NonNullable<HotelFiltersState['stars']>;
	amenities: Options;
	chains: Options;
}

/** Starts with the current filters and the options that the current hotels offer. */
export const openPanel = (
	{ hotels, amenities }: Found,
	filters: HotelFiltersState,
): PanelFilters => ({
	...filters,
	sort: filters.sort ?? usualSort(hotels),
	priceRange: findHotelPriceRange(hotels),
	userRating: filters.userRating ?? LEAST_USER_RATING,
	stars: filters.stars ?? LEAST_STARS,
	amenities: optionsOf(Object.keys(amenities), filters.amenities),
	chains: optionsOf(chainsOf(hotels), filters.chains),
});

/**
 * Typing a new name switches to all hotels, since few are best deals. `opened` are the filters with
 * which the panel has opened.
 */
export function changePanel(
	filters: PanelFilters,
	changes: Partial<PanelFilters>,
	opened: PanelFilters,
): PanelFilters {
	const changed = { ...filters, ...changes };
	const hasNewName = (state: PanelFilters) => !['', soughtName(opened)].includes(soughtName(state));
	const isNew = hasNewName(changed);
	return isNew === hasNewName(filters)
		? changed
		: { ...changed, bestDealsOnly: !isNew && opened.bestDealsOnly };
}

/** Includes options chosen in another city, because they hide hotels in this one, too. */
function optionsOf(offered: readonly string[], held: HotelFiltersState['amenities']): Options {
	const chosen = chosenKeys(held);
	return Object.fromEntries(
		[...offered, ...chosen].map((option) => [option, chosen.includes(option)]),
	);
}

/**
 * Chosen options first, then by name. Keep the order while the panel is open: rows must not move
 * under the finger.
 */
export const optionOrders = ({ amenities, chains }: PanelFilters, labels: Found['amenities']) => ({
	amenities: inOrder(amenities, (code) => labels[code] ?? code),
	chains: inOrder(chains, (chain) => chain),
});

function inOrder(options: Options, nameOf: (option: string) => string) {
	const rank = (option: string) => (options[option] ? 0 : 1);
	return Object.keys(options).sort((a, b) => rank(a) - rank(b) || (nameOf(a) < nameOf(b) ? -1 : 1));
}
