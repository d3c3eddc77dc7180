/*
 * Holds the filter sections for lists of codes, durations and the sort order. Each takes the
 * current sheet, picks its own part of it and passes a changed sheet to `onChange`, so the
 * sections keep no state. The generic controls don't know about flights: labels, bounds and
 * defaults are given to them here.
 */
import type { FilterRange } from '@/core/trip/FlightFilterSet';
import type { Trip } from '@/core/trip/Trip';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { CheckboxRow } from '@/ui/filters/Checkboxes';
import { CheckboxSection } from '@/ui/filters/CheckboxSection';
import { RadioSection } from '@/ui/filters/RadioSection';
import { SliderSection } from '@/ui/filters/SliderSection';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { isNonStopOnly } from '../../model/filters/applyFilters';
import { filterTitles, sortTitles } from '../../model/filters/filterKeys';
import { timeBoundText } from '../../model/filters/filterOptions';
import { chooseDuration, chooseOptions, chooseSort } from '../../model/filters/sheet/editSheet';
import type { FiltersSheet } from '../../model/filters/sheet/FiltersSheet';

/**
 * The sheet is the single source for what a section shows. `onChange` expects a complete sheet,
 * not just the part that has changed.
 */
export interface SectionProps {
	trips: readonly Trip[];
	sheet: FiltersSheet;
	onChange: (sheet: FiltersSheet) => void;
	/** The sheet shows only this filter. */
	isAlone?: boolean;
}

/**
 * These keys hold maps of codes to choices, which is why one component can serve them.
 */
type CodesFilter = 'airlines' | 'srcAirports' | 'dstAirports' | 'cities';

/** A list of airlines, airports or cities, sorted by name. */
export const CodesSection = ({
	filter,
	sheet,
	onChange,
	isAlone,
}: SectionProps & { filter: CodesFilter }) => (
	<CheckboxSection
		defaultSelection
		getLabel={(code) => nameOf(code, filter, sheet.names)}
		isAlone={isAlone}
		label={filterTitles[filter]}
		onChange={(options) => onChange(chooseOptions(sheet, filter, options))}
		options={sheet[filter]}
		showAll={filter === 'srcAirports' || filter === 'dstAirports'}
		showEmp={filter !== 'airlines'}
		showSingleSelectionButton
		sort={byLabel}
	/>
);

/**
 * Gives the label of a code. For airlines undefined is a valid result, while places always get
 * some text.
 */
function nameOf(
	code: string,
	filter: CodesFilter,
	{ airlines, cities, airports }: FiltersSheet['names'],
) {
	// Airlines without a name aren't listed.
	if (filter === 'airlines') return airlines[code]?.name;
	// A place without a name is shown by its code, so DEN appears as "DEN" and can still be
	// chosen.
	return (filter === 'cities' ? cities : airports)[code]?.name ?? code;
}

/**
 * Compares the labels by the rules of the user's language, so accented names don't all end up
 * after Z.
 */
const byLabel = (one: CheckboxRow, other: CheckboxRow) => one.label.localeCompare(other.label);

/**
 * Seconds. Smaller steps would need hundreds of key presses, and flight times are multiples of it.
 */
const STEP = 5 * 60;

interface DurationSectionProps extends SectionProps {
	filter: 'flightDuration' | 'layoverDuration';
}

/**
 * A slider for the duration of the flights or the layovers. The layover slider is disabled while
 * only nonstop trips are chosen, since no layover is left to limit. Flights have just an upper
 * thumb, because a shortest flight time is hardly a wish, while layovers can be too short as well
 * as too long.
 */
export function DurationSection({ filter, sheet, onChange, isAlone }: DurationSectionProps) {
	// The key is put together from the filter, as in `flightDurationRange`. It holds the ends of
	// the track, while the chosen range lies under the filter's own key, separately for departures
	// and returns.
	const { lower, upper } = sheet[`${filter}Range`];
	const range = {
		label: filterTitles[filter],
		min: lower,
		max: upper,
		value: sheet[filter][sheet.page],
		boundToString: timeBoundText,
	};
	// Accepts one end or both, so the slider and the header's reset can share it.
	const choose = (ends: Partial<FilterRange>) => onChange(chooseDuration(sheet, filter, ends));
	return (
		<SliderSection
			{...range}
			disabled={filter === 'layoverDuration' && isNonStopOnly(sheet)}
			header={{ onReset: choose, resetLabel: LocalizedStrings.filters.selectDefault }}
			isAlone={isAlone}
			onChange={choose}
			step={STEP}
			thumbs={filter === 'flightDuration' ? 'upper' : 'both'}
		/>
	);
}

/**
 * Built once when the module loads, so the titles are read at that time and the rows keep the same
 * identity between renders.
 */
const orders = (['duration', 'cost', 'value'] as const).map((key) => ({
	key,
	value: sortTitles[key],
	testID: TestIDGenerator.FlightFilters.sort[key],
}));

/**
 * The default key is the cost, so a sheet sorted by duration or value differs from the default.
 */
export const SortSection = ({ sheet, onChange, isAlone }: SectionProps) => (
	<RadioSection
		dataset={orders}
		defaultSelectedKey="cost"
		isAlone={isAlone}
		label={filterTitles.sort}
		onChange={(sort) => onChange(chooseSort(sheet, sort))}
		resetLabel={LocalizedStrings.filters.selectDefault}
		selectedKey={sheet.sort}
	/>
);
