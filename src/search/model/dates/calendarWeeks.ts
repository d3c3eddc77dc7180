import { dayjs, toISODate } from '@/core/dates/dayjs';

/** From today: airlines sell few seats further ahead. */
const DAYS_AHEAD = 324;

/**
 * The rows of the calendar, starting with the week of the month's first day. The device decides on
 * the first weekday. Uses UTC, since local days can be skipped or repeated where clocks change at
 * midnight.
 */
export function generateWeeks(today: string): string[][] {
	const start = dayjs.utc(today).startOf('month').startOf('week');
	const days = dayjs.utc(today).add(DAYS_AHEAD, 'day').diff(start, 'day');
	return Array.from({ length: Math.floor(days / 7) + 1 }, (_, week) =>
		Array.from({ length: 7 }, (_, day) => toISODate(start.add(week * 7 + day, 'day'))),
	);
}

export const VISIBLE_WEEKS = 6;

/** The visible rows, including partly visible ones. */
export function visibleWeeks(weeks: readonly string[][], offset: number, rowHeight: number) {
	// Browsers may scroll by fractions of a point.
	const first = Math.floor((Math.max(0, offset) + 1) / rowHeight);
	const end = Math.ceil((Math.max(0, offset) - 1) / rowHeight) + VISIBLE_WEEKS;
	return weeks.slice(first, end);
}

/** The day whose month is the calendar's title; it is near the top, where people look. */
export const shownDay = (visible: readonly string[][]) =>
	visible[visible.length % 2 === 0 ? 1 : 2]?.at(-1);

/** The row with the first day of the date's month; -1 when it is outside the calendar. */
export const rowOfMonth = (weeks: readonly string[][], date: string) =>
	weeks.findIndex((week) => week.includes(`${date.slice(0, 7)}-01`));

/** The same day of another month, or that month's last day. */
export const addMonths = (date: string, months: number) =>
	toISODate(dayjs.utc(date).add(months, 'month'));
