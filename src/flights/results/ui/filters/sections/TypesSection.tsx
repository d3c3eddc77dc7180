/*
 * Draws a checkbox for each available trip type, with explanations on request. The option map and
 * its callback go to both the header and the checkboxes, so a reset and a tap report their changes
 * the same way. The texts are looked up by type key in the tables below.
 */
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import type { TripType } from '@/core/trip/Trip';
import { filterTitles } from '@/flights/results/model/filters/filterKeys';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Checkboxes, type OptionMap } from '@/ui/filters/Checkboxes';
import { CheckboxesHeader } from '@/ui/filters/CheckboxesHeader';
import { FilterSection } from '@/ui/filters/FilterSection';
import { BigHeader } from '@/ui/headers/BigHeader';

interface Props {
	options: OptionMap;
	/** Those to choose from: the others go with them. */
	available: readonly TripType[];
	/**
	 * Receives an option map rather than the one type that was tapped.
	 */
	onChange: (types: OptionMap) => void;
	/** Says what each kind is. */
	isExplained?: boolean;
	isAlone?: boolean;
}

const texts = LocalizedStrings.filters;

const labels: OptionTexts<string> = {
	hiddenCity: texts.typeHiddenCity,
	vi: texts.headerVirtualInterlining,
};

/**
 * Used only when isExplained is set. A type without onInfoPress, such as hiddenCity, has just its
 * description.
 */
const explanations: OptionTexts<{ description: string; onInfoPress?: () => void }> = {
	hiddenCity: { description: texts.descriptionHiddenCity },
	vi: {
		description: texts.descriptionSelfTransfer,
		onInfoPress: () => InAppBrowser.open(Constants.SELF_TRANSFER_FAQ_URL),
	},
};

/**
 * Partial makes a lookup possibly undefined, so a type missing from a table compiles but gets no
 * text.
 */
type OptionTexts<Text> = Partial<Record<string, Text>>;

export function TypesSection({ available, isExplained, isAlone, ...choice }: Props) {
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
				getExtraData={isExplained ? (type) => explanations[type] : undefined}
				getLabel={(type) => labels[type]}
				showAll
				sortedOptionsKeys={available}
			/>
		</FilterSection>
	);
}
