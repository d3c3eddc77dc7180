import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { localeFor } from '@/platform/device/localeFor';
import { byClock, clockTimes } from './clockTimes';
import { dateRanges } from './dateRanges';
import { asWritten, type DateValue, dayjs, formatDate, OFFSET, toISODate } from './dayjs';
import { isCurrentYear } from './dayPredicates';
import { timeSpans } from './timeSpans';

/** Dates for requests: "YYYY-MM-DD" unless said otherwise. */
const backendDates = {
	dateNowApiFormat: () => toISODate(dayjs()),

	/** A date stays as it is. A moment becomes the device's date at that moment. */
	verifiedApiFormat: (date: DateValue) =>
		typeof date === 'string' && date.length === 10 ? date : toISODate(dayjs(date)),

	/** "09h30" and "09:30:15" become "09:30"; an invalid time becomes noon. */
	verifiedApiTimeFormat(text: string) {
		const time = text.slice(0, 6).match(/\d{2}/g)?.slice(0, 2).join(':') ?? '';
		return /^([01]\d|2[0-3]):[0-5]\d$/.test(time) ? time : '12:00';
	},

	jsUtcDateObjectToAPIFormat: (date: DateValue) => toISODate(dayjs.utc(date)),

	carsSearchApiFormat: (date: string) => asWritten(date).format('YYYYMMDD[T]HH:mm'),
};

const patterns = LocalizedStrings.dateFormatter;

const shownDates = {
	hotelDetailsFormat: (date: DateValue) => formatDate(date, patterns.monthShortDay),
	hotelReviewFormat: (date: DateValue) => formatDate(date, patterns.monthDayYear),
	/**
	 * The time at the hotel, unless it was sent with an offset: then the device's time. Midnight becomes
	 * the minute before: "until Jan 31, 12:00 am" sounds as if all of January 31 were left.
	 */
	hotelCancellationFormat(date: string) {
		const limit = dayjs(OFFSET.test(date) ? date : asWritten(date));
		const isMidnight = limit.hour() === 0 && limit.minute() === 0;
		return formatDate(
			isMidnight ? limit.subtract(1, 'minute') : limit,
			`${patterns.monthShortDay}, ${byClock('hh:mm a')}`,
		);
	},
	hotelChargeSummaryFormat: (date: DateValue) => formatDate(date, patterns.shortMonthDayYear),
	monthLabel: (date: DateValue) => formatDate(date, patterns.monthNameYear),
	calendarDay: (date: DateValue) => formatDate(date, patterns.dayShort),
	/**
	 * In the order of the user's country: 4 May is "04/05" in London. Formatted in UTC, since a birthday
	 * has no time zone and must not shift.
	 */
	birthDateFormat(date: DateValue) {
		const parsed = dayjs.utc(date);
		if (!parsed.isValid()) return '';
		const locale = localeFor(LocalizedStrings.general.language).replace(/-u-.*/, '');
		// iPhones ignore the option `calendar`, and would write Buddhist years in Thailand.
		return parsed.toDate().toLocaleDateString(`${locale}-u-ca-gregory`, {
			day: '2-digit',
			month: '2-digit',
			timeZone: 'UTC',
			year: 'numeric',
		});
	},
	rewardsBooking: (date: DateValue) => ({
		day: formatDate(date, patterns.dayShort),
		month: inCapitals(formatDate(date, patterns.monthShort)),
	}),
	/** The date at the airport. */
	flightDetailsDepartureDate: (time: string) =>
		formatDate(asWritten(time), patterns.weekdayMonthDay),
};

/** Times are local to the rental desk. */
const carDates = {
	carsDateFormat: (date?: DateValue | null) =>
		date ? formatDate(date, patterns.shortMonthDayYear) : undefined,
	/** The time picker holds a time of day as a UTC timestamp. */
	carsTimeFormat: (date: DateValue) => formatDate(dayjs(date).utc(), byClock('hh:mm a')),
	carDetailsDateFormat: (date: DateValue) =>
		formatDate(date, patterns.monthShortDayWeekdayShortYear),
	carDetailsShortDateFormat: (date: DateValue) =>
		formatDate(date, patterns.monthShortDayWeekdayShort),
	carHeaderDateFormat: (date: DateValue) => formatDate(date, patterns.monthShortDay),
	carHeaderDateTimeFormat: (date: string, time: string) =>
		formatDate(asWritten(`${date}T${time}`), `${patterns.monthShortDay}, ${byClock('h:mm a')}`),
	carHeaderTimeFormat: (date: string, time: string) =>
		formatDate(asWritten(`${date}T${time}`), byClock('h:mm a')),
};

/** Formats every date and time that the app shows or sends. */
export const DateFormatter = {
	...backendDates,
	...shownDates,
	...carDates,
	...clockTimes,
	...dateRanges,
	...timeSpans,
	isCurrentYear,
	/** Short names, starting with the first day of the device's week. */
	weekdayNames: dayjs.weekdaysShort(true),
};
