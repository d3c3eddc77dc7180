import type { Direction } from '@/core/trip/Direction';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { isInForce } from './areModified';
import type { FilterKey } from './filterKeys';
import { filterTitles, sortTitles } from './filterTitles';

/** What the bar above the results says of each filter. */
export const filterChips = (
	keys: readonly FilterKey[],
	direction: Direction,
	filters: FlightFilterSet = {},
) =>
	keys.map((key) => ({
		key,
		text:
			key === 'sort'
				? `${filterTitles.sort}: ${sortTitles[filters.sort ?? 'cost']}`
				: filterTitles[key],
		isSelected: isInForce(key, filters, direction),
	}));
