/*
 * Sets up the general slider for one day in minutes and reports both ends on every change.
 */
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { FilterRange } from '@/core/trip/FlightFilterSet';
import { Slider, type SliderProps } from './Slider';

const HOUR = 60;
const LAST_MINUTE = 24 * HOUR - 1;

interface Props extends Pick<SliderProps, 'label'> {
	/** In minutes of the day. */
	value: FilterRange;
	onChange: (range: FilterRange) => void;
}

/** A part of the day, by the hour. */
export function TimeRange({ label, value, onChange }: Props) {
	// A range may reach past the day: -30 to 1380 becomes 0 to 1380, and moving the upper thumb
	// then reports 0 as the lower end.
	const range = { lower: Math.max(0, value.lower), upper: Math.min(LAST_MINUTE, value.upper) };
	return (
		<Slider
			boundToString={DateFormatter.filtersTimeFormat}
			label={label}
			max={LAST_MINUTE}
			min={0}
			onChange={(ends) => onChange({ ...range, ...ends })}
			step={HOUR}
			value={range}
		/>
	);
}
