/*
 * Offers the sort order and the star class as radio buttons. Both sections read their selection
 * from the panel's draft and report a choice as a partial change, without state of their own.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { RadioSection } from '@/ui/filters/RadioSection';
import { StarImage } from '@/ui/rating/UserRating';
import { usualSort } from '../../../model/filters/applyFilters';
import { filterTitles, offeredSorts } from '../../../model/filters/filterKeys';
import {
	type HotelFiltersState,
	type HotelStars,
	LEAST_STARS,
} from '../../../model/filters/HotelFiltersState';
import type { SectionProps } from './SectionProps';

const { filters: texts } = LocalizedStrings;

/**
 * The choices and the default both depend on the hotels found, so they can differ from one search
 * to the next.
 */
export const SortSection = ({ found, filters, onChange, isAlone }: SectionProps) => (
	<RadioSection
		dataset={offeredSorts(found.hotels)}
		defaultSelectedKey={usualSort(found.hotels)}
		isAlone={isAlone}
		label={filterTitles.sort}
		onChange={(sort: HotelFiltersState['sort']) => onChange({ sort })}
		resetLabel={texts.reset}
		selectedKey={filters.sort}
	/>
);

/**
 * Listed from the highest class to the lowest. The keys are strings because they are the stored
 * filter values; `StarsSection` converts them to numbers for the star images.
 */
const classes: { key: HotelStars; value: string }[] = [
	{ key: '5', value: texts.stars5 },
	{ key: '4', value: texts.stars4 },
	{ key: '3', value: texts.stars3 },
	{ key: '2', value: texts.stars2 },
	{ key: '1', value: texts.stars1 },
];

export const StarsSection = ({ filters, onChange, isAlone }: SectionProps) => (
	<RadioSection
		dataset={classes.map((row) => ({ ...row, detail: <StarImage stars={Number(row.key)} /> }))}
		defaultSelectedKey={LEAST_STARS}
		isAlone={isAlone}
		label={filterTitles.stars}
		onChange={(stars) => onChange({ stars })}
		resetLabel={texts.reset}
		selectedKey={filters.stars}
	/>
);
