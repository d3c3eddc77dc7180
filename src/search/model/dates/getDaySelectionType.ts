import type { DateSelection } from './DateSelection';

/** How a day stands in the chosen range; "double" starts and ends it. */
export type DaySelectionType = 'none' | 'single' | 'double' | 'left' | 'middle' | 'right';

export function getDaySelectionType(
	day: string,
	{ fromDate, toDate }: Pick<DateSelection, 'fromDate' | 'toDate'>,
): DaySelectionType {
	if (!toDate) return day === fromDate ? 'single' : 'none';
	if (day < fromDate || day > toDate) return 'none';
	if (fromDate === toDate) return 'double';
	if (day === fromDate) return 'left';
	return day === toDate ? 'right' : 'middle';
}
