import { dayjs } from '@/core/dates/dayjs';
import { toISODate } from '@/core/dates/toISODate';

/** From today: airlines sell few seats much later. */
const DAYS_AHEAD = 324;

/**
 * The calendar's rows, beginning with the week of this month's first day. The app's language says which
 * weekday comes first. In UTC no day is lost or doubled where clocks change at midnight.
 */
export function generateWeeks(today: string): string[][] {
	const start = dayjs.utc(today).startOf('month').startOf('week');
	const days = dayjs.utc(today).add(DAYS_AHEAD, 'day').diff(start, 'day');
	return Array.from({ length: Math.floor(days / 7) + 1 }, (_, week) =>
		Array.from({ length: 7 }, (_, day) => toISODate(start.add(week * 7 + day, 'day'))),
	);
}
