import { backendDates } from './backendDates';
import { carDates } from './carDates';
import { clockTimes } from './clockTimes';
import { dateRanges } from './dateRanges';
import { dayjs } from './dayjs';
import { isCurrentYear } from './dayPredicates';
import { shownDates } from './shownDates';
import { timeSpans } from './timeSpans';

/** Every date and time that the app shows or sends. */
export const DateFormatter = {
	...backendDates,
	...shownDates,
	...carDates,
	...clockTimes,
	...dateRanges,
	...timeSpans,
	isCurrentYear,
	/** Short names, from the first day of the week in the app's language. */
	weekdayNames: dayjs.weekdaysShort(true),
};
