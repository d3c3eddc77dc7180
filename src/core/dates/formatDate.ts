import type { DateValue } from './DateValue';
import { dayjs } from './dayjs';

/** A date that can't be read shows as nothing, never as an error text. */
export function formatDate(date: DateValue, pattern: string) {
	const parsed = dayjs(date);
	return parsed.isValid() ? parsed.format(pattern) : '';
}
