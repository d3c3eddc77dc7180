/*
 * Shows the checkboxes for airlines, airports or cities, with a header that can change them
 * together. Header and list work on the same map of options from the sheet, and each change goes
 * out as a new sheet. Labels come from the names in the sheet, not from the trips.
 */
import { filterTitles } from '@/flights/results/model/filters/filterKeys';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Checkboxes, type CheckboxRow, type OptionMap } from '@/ui/filters/Checkboxes';
import { CheckboxesHeader } from '@/ui/filters/CheckboxesHeader';
import { FilterSection } from '@/ui/filters/FilterSection';
import { BigHeader } from '@/ui/headers/BigHeader';
import { chooseOptions } from '../../../model/filters/sheet/editSheet';
import type { FiltersSheet } from '../../../model/filters/sheet/FiltersSheet';
import type { SectionProps } from './SectionProps';

/**
 * Each of these keys leads to a map of options in the sheet, so `sheet[filter]` has one shape for
 * all of them.
 */
type Filter = 'airlines' | 'srcAirports' | 'dstAirports' | 'cities';

/** Airlines, airports or cities, by name. */
export function CodesSection({
	filter,
	sheet,
	onChange,
	isAlone,
}: SectionProps & { filter: Filter }) {
	// Shared by the header and the list, so a change in one is based on what the other shows.
	const choice = {
		options: sheet[filter],
		onChange: (options: OptionMap) => onChange(chooseOptions(sheet, filter, options)),
	};
	// A section that stands alone gets the big header, and its list doesn't scroll by itself.
	// Among other sections it is the other way round.
	return (
		<FilterSection
			header={
				<CheckboxesHeader
					{...choice}
					defaultSelection
					headerRenderer={isAlone ? BigHeader : undefined}
					label={filterTitles[filter]}
					resetLabel={LocalizedStrings.filters.selectDefault}
				/>
			}
			isAlone={isAlone}
		>
			<Checkboxes
				{...choice}
				getLabel={(code) => nameOf(code, filter, sheet.names)}
				scrollable={!isAlone}
				showAll={filter === 'srcAirports' || filter === 'dstAirports'}
				showEmp={filter !== 'airlines'}
				showSingleSelectionButton
				sort={byLabel}
			/>
		</FilterSection>
	);
}

/**
 * Airlines and places differ when a name is missing: an airline gives undefined, a place falls
 * back to its code.
 */
function nameOf(
	code: string,
	filter: Filter,
	{ airlines, cities, airports }: FiltersSheet['names'],
) {
	// An airline that nobody has named can't be chosen.
	if (filter === 'airlines') return airlines[code]?.name;
	// The second fallback covers both a code that isn't in the map and an entry without a name.
	return (filter === 'cities' ? cities : airports)[code]?.name ?? code;
}

/**
 * Sorts by the text the user sees, so a place without a name is sorted by its code.
 */
const byLabel = (one: CheckboxRow, other: CheckboxRow) => one.label.localeCompare(other.label);
