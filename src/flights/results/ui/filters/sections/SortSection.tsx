/*
 * Draws the sort orders as radio buttons. The selected key comes from the sheet, and a new choice
 * goes through chooseSort back to the parent, so nothing is stored here.
 */
import { filterTitles, sortTitles } from '@/flights/results/model/filters/filterKeys';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { FilterSection } from '@/ui/filters/FilterSection';
import { RadioButtons } from '@/ui/filters/RadioButtons';
import { RadioButtonsHeader } from '@/ui/filters/RadioButtonsHeader';
import { BigHeader } from '@/ui/headers/BigHeader';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { chooseSort } from '../../../model/filters/sheet/editSheet';
import type { SectionProps } from './SectionProps';

/**
 * The array sets the order on screen. It is built once, outside the component, as it depends on no
 * props.
 */
const orders = (['duration', 'cost', 'value'] as const).map((key) => ({
	key,
	value: sortTitles[key],
	testID: TestIDGenerator.FlightFilters.sort[key],
}));

export function SortSection({ sheet, onChange, isAlone }: SectionProps) {
	// Shared by the header and the buttons, so a reset to "cost" takes the same path as a tap on
	// that row.
	const choice = {
		selectedKey: sheet.sort,
		onChange: (sort: typeof sheet.sort) => onChange(chooseSort(sheet, sort)),
	};
	return (
		<FilterSection
			header={
				<RadioButtonsHeader
					{...choice}
					defaultSelectedKey="cost"
					headerRenderer={isAlone ? BigHeader : undefined}
					label={filterTitles.sort}
					resetLabel={LocalizedStrings.filters.selectDefault}
				/>
			}
			isAlone={isAlone}
		>
			<RadioButtons {...choice} dataset={orders} />
		</FilterSection>
	);
}
