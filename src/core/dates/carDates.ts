/*
 * Turns the dates and times of car rentals into text in the app's language. The patterns are taken
 * once when the module loads, while the choice between 12 and 24 hours is made at each call, so a
 * changed clock setting shows in the next text.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { byClock } from './clockTimes';
import type { DateValue } from './DateValue';
import { dayjs } from './dayjs';
import { formatDate } from './formatDate';

const patterns = LocalizedStrings.dateFormatter;

export const carDates = {
	// No date gives undefined, not an empty text.
	carsDateFormat: (date?: DateValue | null) =>
		date ? formatDate(date, patterns.shortMonthDayYear) : undefined,
	/** The time picker holds a time of day as a moment in UTC. */
	carsTimeFormat: (date: DateValue) => formatDate(dayjs(date).utc(), byClock('hh:mm a')),
	carDetailsDateFormat: (date: DateValue) =>
		formatDate(date, patterns.monthShortDayWeekdayShortYear),
	carDetailsShortDateFormat: (date: DateValue) =>
		formatDate(date, patterns.monthShortDayWeekdayShort),
	carHeaderDateFormat: (date: DateValue) => formatDate(date, patterns.monthShortDay),
	// Joins the two parts into one ISO text: "2025-03-02" and "09:05" become "2025-03-02T09:05".
	carHeaderDateTimeFormat: (date: string, time: string) =>
		formatDate(`${date}T${time}`, `${patterns.monthShortDay}, ${byClock('h:mm a')}`),
	carHeaderTimeFormat: (date: string, time: string) =>
		formatDate(`${date}T${time}`, byClock('h:mm a')),
};
