import { dayjs } from '@/core/dates/dayjs';

/** The Tuesday after the fourth Thursday of November, at midnight. */
export function travelTuesdayOf(year: number) {
	const november = dayjs(new Date(year, 10, 1));
	const firstThursday = november.add((11 - november.day()) % 7, 'day');
	return firstThursday.add(3, 'week').add(5, 'day');
}
