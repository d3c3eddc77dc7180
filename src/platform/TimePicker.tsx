/*
 * Offers the half hours of a day in a `SelectionList`, which deals in strings: moments go in as
 * text and come back through `Number`.
 */
import { pageLocale } from './browser/pageLocale';
import type { TimePickerProps } from './contracts/SelectionList';
import { SelectionList } from './SelectionList';

const HALF_HOUR = 30 * 60_000;
/**
 * Milliseconds since midnight in UTC: index 19 gives 34,200,000, which is half past nine.
 */
const moments = Array.from({ length: 48 }, (_, index) => index * HALF_HOUR);

/** A list of half hours, since browsers' time fields offer every minute. */
export function TimePicker({ value, onChange, is24Hour, ...list }: TimePickerProps) {
	const clock = new Intl.DateTimeFormat(pageLocale(), {
		hour: '2-digit',
		hour12: !is24Hour,
		minute: '2-digit',
		timeZone: 'UTC',
	});
	const rows = moments.map((moment) => ({ value: String(moment), label: clock.format(moment) }));
	return (
		<SelectionList
			{...list}
			onChange={(moment) => onChange(Number(moment))}
			rows={rows}
			value={String(value)}
		/>
	);
}
