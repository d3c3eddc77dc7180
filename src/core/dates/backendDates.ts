import type { DateValue } from './DateValue';
import { dayjs } from './dayjs';
import { toISODate } from './toISODate';

/** Dates as requests carry them: "YYYY-MM-DD" unless said otherwise. */
export const backendDates = {
	dateNowApiFormat: () => toISODate(dayjs()),

	/** A date stays as it is; a moment gives the device's date at that moment. */
	verifiedApiFormat: (date: DateValue) =>
		typeof date === 'string' && date.length === 10 ? date : toISODate(dayjs(date)),

	/** "09h30" and "09:30:15" become "09:30"; what is no time becomes noon. */
	verifiedApiTimeFormat(text: string) {
		const parts = text.slice(0, 6).match(/\d{2}/g) ?? [];
		return parts.length >= 2 ? parts.join(':') : '12:00';
	},

	jsUtcDateObjectToAPIFormat: (date: DateValue) => toISODate(dayjs.utc(date)),

	carsSearchApiFormat: (date: DateValue) => dayjs(date).format('YYYYMMDD[T]HH:mm'),
};
