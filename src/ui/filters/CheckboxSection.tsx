import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { BigHeader } from '../headers/Header';
import { Checkboxes, type CheckboxesProps } from './Checkboxes';
import { FilterSection } from './FilterSection';
import { CheckboxesHeader } from './sectionHeaders';

interface Props extends Omit<CheckboxesProps, 'scrollable'> {
	label: string;
	/** The value of every option when the filter is off. */
	defaultSelection: boolean;
	/** The sheet shows this filter only. */
	isAlone?: boolean;
}

/** A filter with multiple choice. */
export const CheckboxSection = ({ label, defaultSelection, isAlone, ...choice }: Props) => (
	<FilterSection
		header={
			<CheckboxesHeader
				defaultSelection={defaultSelection}
				headerRenderer={isAlone ? BigHeader : undefined}
				label={label}
				onChange={choice.onChange}
				options={choice.options}
				resetLabel={LocalizedStrings.filters.selectDefault}
			/>
		}
		isAlone={isAlone}
	>
		<Checkboxes {...choice} scrollable={!isAlone} />
	</FilterSection>
);
