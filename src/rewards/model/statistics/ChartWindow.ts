import { dayjs, toISODate } from '@/core/dates/dayjs';

/** The days that the charts show, the first and the last one included; "YYYY-MM-DD" by the device's calendar. */
export interface ChartWindow {
	start: string;
	end: string;
	/** Else monthly. */
	isWeekly: boolean;
}

const addDays = (day: string, days: number) => toISODate(dayjs(day).add(days, 'day'));

const today = () => toISODate(dayjs());

/** The last of the days that are too old to begin with. */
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

export const lastWeekOf = ({ end }: ChartWindow): ChartWindow => ({
	start: addDays(end, -7),
	end,
	isWeekly: true,
});

/** The month up to the end of the window, or the earliest that there is. */
export function monthAround({ start, end }: ChartWindow): ChartWindow {
	const earliest = addDays(limit(), 1);
	return addDays(start, -30) < earliest
		? { start: earliest, end: addDays(earliest, 30), isWeekly: false }
		: { start: addDays(end, -30), end, isWeekly: false };
}
