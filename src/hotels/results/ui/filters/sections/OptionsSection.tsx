/*
 * Edits the amenities or chains in the panel's draft, with labels and order chosen by the filter
 * key.
 */
import { CheckboxSection } from '@/ui/filters/CheckboxSection';
import { amenityTitle, chainTitle, filterTitles } from '../../../model/filters/filterKeys';
import type { OptionFilter } from '../../../model/filters/filtersPanel';
import type { SectionProps } from './SectionProps';

/** Checkboxes for amenities or hotel chains. */
export function OptionsSection({
	filter,
	found,
	filters,
	orders,
	onChange,
	isAlone,
}: SectionProps & { filter: OptionFilter }) {
	// `onChange` replaces the whole set, so the changes are merged into it first: `{ a: true, b:
	// false }` with the change `{ b: true }` becomes `{ a: true, b: true }`.
	const options = filters[filter];
	return (
		<CheckboxSection
			defaultSelection={false}
			getLabel={filter === 'chains' ? chainTitle : (code) => amenityTitle(code, found.amenities)}
			isAlone={isAlone}
			label={filterTitles[filter]}
			onChange={(changes) => onChange({ [filter]: { ...options, ...changes } })}
			options={options}
			showSingleSelectionButton
			sortedOptionsKeys={orders[filter]}
		/>
	);
}
