import { DateFormatter } from '@/core/dates/DateFormatter';
import type { FilterRange } from '@/core/trip/FlightFilterSet';
import { Slider, type SliderProps } from './Slider';

const HOUR = 60;
const LAST_MINUTE = 24 * HOUR - 1;

interface Props extends Pick<SliderProps, 'label' | 'disabled'> {
	/** In minutes of the day, as `value`. */
	min?: number;
	max?: number;
	value: FilterRange;
	onChange: (range: FilterRange) => void;
}

/** A part of the day, by the hour. */
export function TimeRange({ min = 0, max = LAST_MINUTE, value, onChange, ...slider }: Props) {
	const range = { lower: Math.max(min, value.lower), upper: Math.min(max, value.upper) };
	return (
		<Slider
			{...slider}
			boundToString={DateFormatter.filtersTimeFormat}
			max={max}
			min={min}
			onChange={(ends) => onChange({ ...range, ...ends })}
			step={HOUR}
			value={range}
		/>
	);
}
