/*
 * Draws one slider section for either the flight or the layover duration. The filter name picks
 * the limits, the title and the current value out of the sheet. One set of range props feeds both
 * the header and the slider, so the two can't disagree. A moved thumb and a reset take the same
 * way out: chooseDuration turns the chosen ends into a sheet, and onChange hands it to the parent.
 */
import type { FilterRange } from '@/core/trip/FlightFilterSet';
import { isNonStopOnly } from '@/flights/results/model/filters/applyFilters';
import { filterTitles } from '@/flights/results/model/filters/filterKeys';
import { timeBoundText } from '@/flights/results/model/filters/filterOptions';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { FilterSection } from '@/ui/filters/FilterSection';
import { Slider } from '@/ui/filters/Slider';
import { SliderHeader } from '@/ui/filters/SliderHeader';
import { BigHeader } from '@/ui/headers/BigHeader';
import { chooseDuration } from '../../../model/filters/sheet/editSheet';
import type { SectionProps } from './SectionProps';

/** Flights are timed by the five minutes; single seconds would take hundreds of presses on a key. */
const STEP = 5 * 60;

interface Props extends SectionProps {
	filter: 'flightDuration' | 'layoverDuration';
}

export function DurationSection({ filter, sheet, onChange, isAlone }: Props) {
	// The key is composed: 'layoverDuration' reads sheet.layoverDurationRange, so the fields must
	// keep that suffix. The limits hold for the whole sheet, while the value is looked up per
	// page.
	const { lower, upper } = sheet[`${filter}Range`];
	const range = {
		label: filterTitles[filter],
		min: lower,
		max: upper,
		value: sheet[filter][sheet.page],
		boundToString: timeBoundText,
	};
	// Accepts a single end as well as both.
	const choose = (ends: Partial<FilterRange>) => onChange(chooseDuration(sheet, filter, ends));
	return (
		<FilterSection
			header={
				<SliderHeader
					{...range}
					headerRenderer={isAlone ? BigHeader : undefined}
					onReset={choose}
					resetLabel={LocalizedStrings.filters.selectDefault}
				/>
			}
			isAlone={isAlone}
		>
			<Slider
				{...range}
				disabled={filter === 'layoverDuration' && isNonStopOnly(sheet)}
				onChange={choose}
				step={STEP}
				thumbs={filter === 'flightDuration' ? 'upper' : 'both'}
			/>
		</FilterSection>
	);
}
