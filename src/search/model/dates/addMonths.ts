import { dayjs } from '@/core/dates/dayjs';
import { toISODate } from '@/core/dates/toISODate';

/** The same day of another month, or its last one. */
export const addMonths = (date: string, months: number) =>
	toISODate(dayjs.utc(date).add(months, 'month'));
