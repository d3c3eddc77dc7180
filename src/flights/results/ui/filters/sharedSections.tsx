/*
 * Offers the stops, times and types sections as controlled components: values come in as props,
 * and each change leaves through onChange. Stops and types hand their header texts and options to
 * one ready-made section each. Times puts its own header and range control into a FilterSection.
 * None of them knows the filters sheet; of it they use just the limits of a day.
 */
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { FilterRange } from '@/core/trip/FlightFilterSet';
import type { StopsKey, TripType } from '@/core/trip/Trip';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { OptionMap } from '@/ui/filters/Checkboxes';
import { CheckboxSection } from '@/ui/filters/CheckboxSection';
import { FilterSection } from '@/ui/filters/FilterSection';
import { RadioSection } from '@/ui/filters/RadioSection';
import { TimeRange } from '@/ui/filters/Slider';
import { SliderHeader } from '@/ui/filters/sectionHeaders';
import { BigHeader } from '@/ui/headers/Header';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { filterTitles } from '../../model/filters/filterKeys';
import { WHOLE_DAY } from '../../model/filters/sheet/FiltersSheet';

interface StopsSectionProps {
	/** Fewest stops first; the last option allows any number. */
	offered: readonly StopsKey[];
	/**
	 * May be undefined but can't be left out, so the caller has to state that nothing is selected.
	 */
	selectedKey: StopsKey | undefined;
	onChange: (stops: StopsKey) => void;
	isAlone?: boolean;
}

const texts = LocalizedStrings.filters;

/**
 * A full record: each StopsKey needs its label here to compile.
 */
const stopsLabels: Record<StopsKey, string> = {
	none: texts.stopNone,
	one: texts.stopOne,
	many: texts.stopMany,
};

/**
 * The selection, the callback and isAlone pass through in the rest props. The default is the last
 * offered key, so 'none', 'one', 'many' gives 'many' and a list of just 'none' gives 'none'. An
 * empty list also ends at 'none', which keeps the default defined.
 */
export const StopsSection = ({ offered, ...choice }: StopsSectionProps) => (
	<RadioSection
		{...choice}
		dataset={offered.map((key) => ({
			key,
			value: stopsLabels[key],
			testID: TestIDGenerator.FlightFilters.stops[key],
		}))}
		defaultSelectedKey={offered.at(-1) ?? 'none'}
		label={filterTitles.stops}
		resetLabel={texts.selectDefault}
	/>
);

interface TimesSectionProps {
	title: string;
	/**
	 * Left out, it shows as the whole day.
	 */
	value?: FilterRange;
	onChange: (range: FilterRange) => void;
	isAlone?: boolean;
}

/** Time ranges for take-off and landing. */
export function TimesSection({ title, value = WHOLE_DAY, onChange, isAlone }: TimesSectionProps) {
	// One value and one callback serve the header and the range control. A reset therefore reaches
	// the caller just like a moved end, and both parts redraw from the value that comes back.
	return (
		<FilterSection
			header={
				<SliderHeader
					boundToString={DateFormatter.filtersTimeFormat}
					headerRenderer={isAlone ? BigHeader : undefined}
					label={title}
					max={WHOLE_DAY.upper}
					min={WHOLE_DAY.lower}
					onReset={onChange}
					resetLabel={texts.selectDefault}
					value={value}
				/>
			}
			isAlone={isAlone}
		>
			<TimeRange label={title} onChange={onChange} value={value} />
		</FilterSection>
	);
}

interface TypesSectionProps {
	options: OptionMap;
	/** The types that get a checkbox. */
	available: readonly TripType[];
	onChange: (types: OptionMap) => void;
	/** Adds an explanation to each type. */
	isExplained?: boolean;
	isAlone?: boolean;
}

/**
 * The keys are plain strings, and a lookup may give undefined. A type without an entry is no
 * compile error, so a new one has to be added to both tables by hand.
 */
type OptionTexts<Text> = Partial<Record<string, Text>>;

const typeLabels: OptionTexts<string> = {
	hiddenCity: texts.typeHiddenCity,
	vi: texts.headerVirtualInterlining,
};

const explanations: OptionTexts<{ description: string; onInfoPress?: () => void }> = {
	hiddenCity: { description: texts.descriptionHiddenCity },
	vi: {
		description: texts.descriptionSelfTransfer,
		// Wrapped in a function so that the page opens on a press and not while the table is
		// built.
		onInfoPress: () => InAppBrowser.open(Constants.SELF_TRANSFER_FAQ_URL),
	},
};

/**
 * The list of available types decides which checkboxes appear and in what order, whatever other
 * keys the option map holds. Without isExplained, getExtraData is undefined and the explanations
 * are not read at all.
 */
export const TypesSection = ({ available, isExplained, ...choice }: TypesSectionProps) => (
	<CheckboxSection
		{...choice}
		checkmarkLocation="right"
		defaultSelection
		getExtraData={isExplained ? (type) => explanations[type] : undefined}
		getLabel={(type) => typeLabels[type]}
		label={filterTitles.types}
		showAll
		sortedOptionsKeys={available}
	/>
);
