import { dayjs, toISODate } from '@/core/dates/dayjs';

/** The days in the charts, including `start` and `end`: "YYYY-MM-DD" in the device's time zone. */
export interface ChartWindow {
	start: string;
	end: string;
	/** Otherwise it is a month. */
	isWeekly: boolean;
}

const addDays = (day: string, days: number) => toISODate(dayjs(day).add(days, 'day'));

const today = () => toISODate(dayjs());

/** Charts must start after this day. */
const limit = () => toISODate(dayjs().subtract(3, 'month'));

const moved = (window: ChartWindow, days: number): ChartWindow => ({
	...window,
	start: addDays(window.start, days),
	end: addDays(window.end, days),
});

const lengthOf = ({ isWeekly }: ChartWindow) => (isWeekly ? 7 : 30);

export const previousPeriod = (window: ChartWindow) => moved(window, -lengthOf(window));
export const nextPeriod = (window: ChartWindow) => moved(window, lengthOf(window));

export const hasPrevious = (window: ChartWindow) => previousPeriod(window).start > limit();
export const hasNext = ({ end }: ChartWindow) => end < today();

/** The last day with data: a later period may reach into the future. */
const lastDayOf = ({ end }: ChartWindow) => (end < today() ? end : today());

export function lastWeekOf(window: ChartWindow): ChartWindow {
	const end = lastDayOf(window);
	return { start: addDays(end, -7), end, isWeekly: true };
}

/** The month that ends with the window, or the earliest one allowed. */
export function monthAround(window: ChartWindow): ChartWindow {
	const earliest = addDays(limit(), 1);
	const end = lastDayOf(window);
	return addDays(window.start, -30) < earliest
		? { start: earliest, end: addDays(earliest, 30), isWeekly: false }
		: { start: addDays(end, -30), end, isWeekly: false };
}
