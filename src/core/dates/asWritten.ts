import type { DateValue } from './DateValue';
import { dayjs } from './dayjs';

const OFFSET = /(Z|[+-]\d{2}:?\d{2})$/;

/**
 * The date and time as the text gives them, in a zone without clock changes: an airport's clock
 * shows the same on every device, and between two dates lie only whole days.
 */
export const asWritten = (date: DateValue) =>
	typeof date === 'string' ? dayjs.utc(date.replace(OFFSET, '')) : dayjs(date).utc(true);
