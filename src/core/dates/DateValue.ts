import type { Dayjs } from 'dayjs';

/** A text without an offset is local to the device; a number is a time in milliseconds. */
export type DateValue = string | number | Date | Dayjs;
