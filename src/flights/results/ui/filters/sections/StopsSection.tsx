import type { StopsKey } from '@/core/trip/Trip';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { FilterSection } from '@/ui/filters/FilterSection';
import { RadioButtons } from '@/ui/filters/RadioButtons';
import { RadioButtonsHeader } from '@/ui/filters/RadioButtonsHeader';
import { BigHeader } from '@/ui/headers/BigHeader';
import { chooseStops, selectedStops } from '../../../model/filters/editSheet';
import { filterTitles } from '../../../model/filters/filterTitles';
import { stopsOptions } from '../stopsOptions';
import type { SectionProps } from './SectionProps';

export function StopsSection({ sheet, onChange, isAlone }: SectionProps) {
	const choice = {
		selectedKey: selectedStops(sheet),
		onChange: (stops: StopsKey) => onChange(chooseStops(sheet, stops)),
	};
	return (
		<FilterSection
			header={
				<RadioButtonsHeader
					{...choice}
					defaultSelectedKey={sheet.offeredStops.at(-1) ?? 'none'}
					headerRenderer={isAlone ? BigHeader : undefined}
					label={filterTitles.stops}
					resetLabel={LocalizedStrings.filters.selectDefault}
				/>
			}
			isAlone={isAlone}
		>
			<RadioButtons
				{...choice}
				dataset={stopsOptions.filter(({ key }) => sheet.offeredStops.includes(key))}
			/>
		</FilterSection>
	);
}
