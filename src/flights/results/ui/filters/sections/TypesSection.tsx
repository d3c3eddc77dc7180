import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Checkboxes } from '@/ui/filters/Checkboxes';
import { CheckboxesHeader } from '@/ui/filters/CheckboxesHeader';
import { FilterSection } from '@/ui/filters/FilterSection';
import type { OptionMap } from '@/ui/filters/OptionMap';
import { BigHeader } from '@/ui/headers/BigHeader';
import { availableTypes } from '../../../model/filters/availableTypes';
import { chooseOptions } from '../../../model/filters/editSheet';
import { filterTitles } from '../../../model/filters/filterTitles';
import type { SectionProps } from './SectionProps';

const texts = LocalizedStrings.filters;

const labels: Partial<Record<string, string>> = {
	hiddenCity: texts.typeHiddenCity,
	vi: texts.headerVirtualInterlining,
};

const explanations: Partial<Record<string, { description: string; onInfoPress?: () => void }>> = {
	hiddenCity: { description: texts.descriptionHiddenCity },
	vi: {
		description: texts.descriptionSelfTransfer,
		onInfoPress: () => InAppBrowser.open(Constants.SELF_TRANSFER_FAQ_URL),
	},
};

export function TypesSection({ trips, sheet, onChange, isAlone }: SectionProps) {
	const choice = {
		options: sheet.types,
		onChange: (types: OptionMap) => onChange(chooseOptions(sheet, 'types', types)),
	};
	return (
		<FilterSection
			header={
				<CheckboxesHeader
					{...choice}
					defaultSelection
					headerRenderer={isAlone ? BigHeader : undefined}
					label={filterTitles.types}
					resetLabel={texts.selectDefault}
				/>
			}
			isAlone={isAlone}
		>
			<Checkboxes
				{...choice}
				checkmarkLocation="right"
				getExtraData={isAlone ? (type) => explanations[type] : undefined}
				getLabel={(type) => labels[type]}
				showAll
				sortedOptionsKeys={availableTypes(trips)}
			/>
		</FilterSection>
	);
}
