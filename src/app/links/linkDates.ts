import { Constants } from '@/core/constants/Constants';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { dayjs } from '@/core/dates/dayjs';
import { DateAddingDays } from '@/core/dates/dayPredicates';

/** Strict: a day that no calendar has opens nothing. */
export function getFormattedDate(text: string): string {
	if (!dayjs(text, Constants.DATE_FORMAT_API, true).isValid()) {
		throw new Error(`Invalid date: ${text}`);
	}
	return text;
}

const isBefore = (day: string, other: string) => /^\d{4}-\d\d-\d\d$/.test(day) && day < other;

/** Links live longer than the days in them: one that has passed becomes today. */
export function fixedStart(day: string): string {
	const today = DateFormatter.dateNowApiFormat();
	return getFormattedDate(isBefore(day, today) ? today : day);
}

/** An end that has passed, or that the moved start has overtaken, lies the usual length after the start. */
export function fixedEnd(day: string, start: string, lengthInDays: number): string {
	const isTooEarly = isBefore(day, DateAddingDays(start, 1));
	return getFormattedDate(isTooEarly ? DateAddingDays(start, lengthInDays) : day);
}
