import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { clockPattern } from './clockTimes';
import type { DateValue } from './dayjs';
import { dayjs, formatDate } from './dayjs';
import { isCurrentYear } from './dayPredicates';

const patterns = LocalizedStrings.dateFormatter;

type End = DateValue | null | undefined;

/** "Mar 2 - Mar 9", or only the start. Empty without a valid start. */
const range = (pattern: string) => (start: DateValue, end?: End) => {
	const from = formatDate(start, pattern);
	return from && end ? `${from} - ${formatDate(end, pattern)}` : from;
};

const byMonthAndDay = range(patterns.monthShortDay);
const byWeekday = range(patterns.monthShortDayWeekdayShort);

/**
 * Parses strictly, since the library accepts nearly any text. In UTC, since the device's zone may
 * skip that hour.
 */
const carSearchTime = (text: string) => dayjs.utc(text, 'YYYYMMDD[T]HH:mm', true);

export const dateRanges = {
	dealsFormat: byWeekday,
	flexFormat: byWeekday,
	hotelSearchFormat: byMonthAndDay,
	suggestionsFormat: byMonthAndDay,
	rewardsDateRange: byMonthAndDay,

	/** Takes times in the form of car searches: "20300314T10:00". */
	carsSuggestionsFormat(start: string, end?: string | null) {
		const from = carSearchTime(start);
		const to = end ? carSearchTime(end) : undefined;
		return [byMonthAndDay(from, to), range(clockPattern())(from, to)].filter(Boolean).join(', ');
	},

	/** Adds the year only when one of the dates isn't in the current year. */
	profileBookingDateFormat(start?: string | null, end?: string | null) {
		if (!start) return undefined;
		const isThisYear = [start, end].every((date) => !date || isCurrentYear(date));
		return range(isThisYear ? patterns.monthShortDay : patterns.monthShortDayYear)(start, end);
	},
};
