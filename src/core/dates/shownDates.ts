/*
 * Turns dates into the texts that screens show, one function per place of use, with the wording
 * taken from the localized patterns. They all end in `formatDate`, so an unreadable date gives
 * empty text. They differ in whose day counts: birthdays are read in UTC, departures go through
 * `asWritten`, and the others pass the date on unchanged.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { asWritten } from './asWritten';
import { byClock } from './clockTimes';
import type { DateValue } from './DateValue';
import { dayjs } from './dayjs';
import { formatDate } from './formatDate';

const patterns = LocalizedStrings.dateFormatter;

export const shownDates = {
	hotelDetailsFormat: (date: DateValue) => formatDate(date, patterns.monthShortDay),
	hotelReviewFormat: (date: DateValue) => formatDate(date, patterns.monthDayYear),
	hotelCancellationFormat: (date: DateValue) =>
		formatDate(date, `${patterns.monthShortDay}, ${byClock('hh:mm a')}`),
	hotelChargeSummaryFormat: (date: DateValue) => formatDate(date, patterns.shortMonthDayYear),
	monthLabel: (date: DateValue) => formatDate(date, patterns.monthNameYear),
	calendarDay: (date: DateValue) => formatDate(date, patterns.dayShort),
	/** Birthdays are dates without a zone: read in UTC, they are the same day everywhere. */
	birthDateFormat: (date: DateValue) => formatDate(dayjs.utc(date), 'L'),
	// An unreadable date still gives an object, with two empty texts, so test its members and not
	// the result.
	rewardsBooking: (date: DateValue) => ({
		day: formatDate(date, patterns.dayShort),
		month: formatDate(date, patterns.monthShort).toUpperCase(),
	}),
	/** The day at the airport. */
	flightDetailsDepartureDate: (time: string) =>
		formatDate(asWritten(time), patterns.weekdayMonthDay),
};
