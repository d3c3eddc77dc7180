import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Checkboxes, type OptionMap } from '@/ui/filters/Checkboxes';
import { FilterSection } from '@/ui/filters/FilterSection';
import { CheckboxesHeader } from '@/ui/filters/sectionHeaders';
import { BigHeader } from '@/ui/headers/Header';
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
	const options = filters[filter];
	const choice = {
		options,
		onChange: (changes: OptionMap) => onChange({ [filter]: { ...options, ...changes } }),
	};
	return (
		<FilterSection
			header={
				<CheckboxesHeader
					{...choice}
					defaultSelection={false}
					headerRenderer={isAlone ? BigHeader : undefined}
					label={filterTitles[filter]}
					resetLabel={LocalizedStrings.filters.selectDefault}
				/>
			}
			isAlone={isAlone}
		>
			<Checkboxes
				{...choice}
				getLabel={filter === 'chains' ? chainTitle : (code) => amenityTitle(code, found.amenities)}
				scrollable={!isAlone}
				showSingleSelectionButton
				sortedOptionsKeys={orders[filter]}
			/>
		</FilterSection>
	);
}
