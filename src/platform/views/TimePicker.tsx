import type { TimePickerProps } from '../contracts/SelectionList';
import { SelectionList } from './SelectionList';

const HALF_HOUR = 30 * 60_000;
const moments = Array.from({ length: 48 }, (_, index) => index * HALF_HOUR);

/**
 * A list of half hours, in browsers and on Android. The time fields of browsers offer every minute.
 * Android's dialog changes the hour if it is turned from :00 to :30.
 */
export function TimePicker({ value, onChange, textOf, ...list }: TimePickerProps) {
	return (
		<SelectionList
			{...list}
			onChange={(moment) => onChange(Number(moment))}
			rows={moments.map((moment) => ({ value: String(moment), label: textOf(moment) }))}
			value={String(value)}
		/>
	);
}
