import { DateFormatter } from '@/core/dates/DateFormatter';
import { DateAddingDays } from '@/core/dates/dayPredicates';

/** Dates pass while links, price alerts and open screens wait. A past start becomes today. */
export function currentStart(day: string): string {
	const today = DateFormatter.dateNowApiFormat();
	return day < today ? today : day;
}

/** Keeps an end after the start; any other becomes the start plus the usual length. */
export const laterEnd = (day: string, start: string, usualLengthInDays: number): string =>
	day > start ? day : DateAddingDays(start, usualLengthInDays);
