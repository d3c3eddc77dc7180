/*
 * Draws one filter of the car results, either the sort order as radio buttons or a set of options
 * as checkboxes. The sections hold no state: they read `filters` and report a tap through
 * `onChange` as an object with just the changed key, which the owner has to merge into the rest.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Checkboxes } from '@/ui/filters/Checkboxes';
import { FilterSection } from '@/ui/filters/FilterSection';
import { RadioSection } from '@/ui/filters/RadioSection';
import { CheckboxesHeader } from '@/ui/filters/sectionHeaders';
import { BigHeader } from '@/ui/headers/Header';
import {
	type CarFilters,
	initialFilters,
	isOnByDefault,
	type OptionFilter,
	type OptionOrder,
} from '../../../model/results/CarFilters';
import {
	type CarFilterKey,
	filterTitles,
	optionTitle,
	sorts,
} from '../../../model/results/filterTexts';
import { NestedCheckboxes } from './NestedCheckboxes';

interface SectionProps {
	filters: CarFilters;
	order: OptionOrder;
	onChange: (changes: Partial<CarFilters>) => void;
	/** The sheet shows only this filter. */
	isAlone?: boolean;
}

const texts = LocalizedStrings.filters;

/**
 * Sorting is a single choice and not a record of options, so it branches off first. The test also
 * narrows `filter` to the option filters that `OptionsSection` accepts.
 */
export const CarFilterSection = ({ filter, ...props }: SectionProps & { filter: CarFilterKey }) =>
	filter === 'sort' ? <SortSection {...props} /> : <OptionsSection {...props} filter={filter} />;

const SortSection = ({ filters, onChange, isAlone }: SectionProps) => (
	<RadioSection
		dataset={sorts}
		defaultSelectedKey={initialFilters.sort}
		isAlone={isAlone}
		label={filterTitles.sort}
		onChange={(sort) => onChange({ sort })}
		resetLabel={texts.reset}
		selectedKey={filters.sort}
	/>
);

function OptionsSection({
	filter,
	filters,
	order,
	onChange,
	isAlone = false,
}: SectionProps & { filter: OptionFilter }) {
	const options = filters[filter];
	const choice = {
		options,
		// The value under `filter` is replaced as a whole, so the untouched options have to be
		// included. With { a: true, b: true } and a change of { b: false }, the owner gets { a:
		// true, b: false }; the change alone would lose `a`.
		onChange: (changes: Record<string, boolean>) =>
			onChange({ [filter]: { ...options, ...changes } }),
	};
	return (
		<FilterSection
			header={
				<CheckboxesHeader
					{...choice}
					defaultSelection={isOnByDefault(filter)}
					headerRenderer={isAlone ? BigHeader : undefined}
					label={filterTitles[filter]}
					resetLabel={texts.selectDefault}
				/>
			}
			isAlone={isAlone}
		>
			{filter === 'carType' ? (
				<NestedCheckboxes {...choice} types={order.carType} />
			) : (
				<Checkboxes
					{...choice}
					getLabel={filter === 'carCompany' ? (name) => name : optionTitle}
					scrollable={!isAlone}
					showAll
					showSingleSelectionButton={filter === 'carCompany'}
					sortedOptionsKeys={filter === 'carCompany' ? order.carCompany : undefined}
				/>
			)}
		</FilterSection>
	);
}
