import type { DateValue } from './dayjs';
import { asWritten, dayjs } from './dayjs';

export const timeSpans = {
	/** "45m" or "1h05m", from seconds. */
	flightDetailsDuration(seconds: number) {
		const minutes = Math.round(seconds / 60);
		const hours = Math.floor(minutes / 60);
		return hours === 0 ? `${minutes}m` : `${hours}h${String(minutes % 60).padStart(2, '0')}m`;
	},

	/**
	 * Calendar days from the date of `first` to that of `time`. Negative when crossing the date line.
	 */
	flightStopTimeShift(first: string, time: string) {
		const days = dayjs.utc(time.slice(0, 10)).diff(dayjs.utc(first.slice(0, 10)), 'day');
		return Number.isNaN(days) ? 0 : days;
	},

	/** Whole days from `from` to `to`, regardless of clock changes. */
	daysBetween: (from: DateValue, to: DateValue) => asWritten(to).diff(asWritten(from), 'day'),

	/** Whole seconds from `other` to `date`: mind the order. */
	secondsBetween: (date: DateValue, other: DateValue = Date.now()) =>
		dayjs(date).diff(other, 'second'),

	/** "5 days" */
	timeSpanFormat: (start: string, end?: string | null) =>
		end ? dayjs.utc(end).from(dayjs.utc(start), true) : '',

	departureNoticeDuration: (date: DateValue, now: DateValue = Date.now()) => ({
		duration: Math.abs(dayjs(date).diff(now, 'day')),
		formattedDuration: dayjs(date).from(now, true),
	}),

	/** "3 days ago" */
	priceHistoryFormat: (date: DateValue, now: DateValue = Date.now()) => dayjs(date).from(now),
	newsletterArticleDate: (date: string) => dayjs(date).fromNow(),
	lastUpdatedTimeFormat: (seconds: number) => dayjs().subtract(seconds, 'second').fromNow(),
};
