/*
 * Compares and shifts dates by calendar day or year in the device's zone; the comparisons default
 * to now.
 */
import type { DateValue } from './dayjs';
import { dayjs, toISODate } from './dayjs';

/**
 * Null is turned into undefined, which the library reads as now; null itself would be an invalid
 * date.
 */
export const DateAddingDays = (date: DateValue | null | undefined, days: number) =>
	toISODate(dayjs(date ?? undefined).add(days, 'day'));

export const IsAfterDay = (date: DateValue, other: DateValue = Date.now()) =>
	dayjs(date).isAfter(other, 'day');

export const IsSameOrAfterDay = (date: DateValue, other: DateValue = Date.now()) =>
	!dayjs(date).isBefore(other, 'day');

export const isCurrentYear = (date: string) => dayjs(date).isSame(dayjs(), 'year');

/**
 * Any time today is not yet past, even one that has gone by.
 */
export const IsDateFromPast = (date: DateValue, other: DateValue = Date.now()) =>
	dayjs(date).isBefore(dayjs(other).startOf('day'));
