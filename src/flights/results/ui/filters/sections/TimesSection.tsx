/*
 * Draws a time range under a header that shows it and can reset it. The header and the range
 * control get the same value and callback, and the caller keeps the state.
 */
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { FilterRange } from '@/core/trip/FlightFilterSet';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { FilterSection } from '@/ui/filters/FilterSection';
import { SliderHeader } from '@/ui/filters/SliderHeader';
import { TimeRange } from '@/ui/filters/TimeRange';
import { BigHeader } from '@/ui/headers/BigHeader';
import { WHOLE_DAY } from '../../../model/filters/sheet/FiltersSheet';

interface Props {
	title: string;
	/**
	 * Undefined means no restriction yet and is shown as WHOLE_DAY.
	 */
	value?: FilterRange;
	onChange: (range: FilterRange) => void;
	isAlone?: boolean;
}

/** When flights take off or land. */
export function TimesSection({ title, value = WHOLE_DAY, onChange, isAlone }: Props) {
	// The header's limits are those of the whole day, whatever the found flights offer.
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
					resetLabel={LocalizedStrings.filters.selectDefault}
					value={value}
				/>
			}
			isAlone={isAlone}
		>
			<TimeRange label={title} onChange={onChange} value={value} />
		</FilterSection>
	);
}
