import { remembered } from '../data/seeded';

/** Milliseconds, as are all times in this folder. */
export const minute = 60_000;
export const hour = 60 * minute;

const formatFor = remembered(
	(timeZone: string) => timeZone,
	(timeZone) => new Intl.DateTimeFormat('en', { timeZone, timeZoneName: 'longOffset' }),
);

/** Minutes by which local time is ahead of UTC, by hours since the epoch. */
const offsetInHour = remembered(
	(hours: number, timeZone: string) => timeZone + hours,
	(hours, timeZone) => {
		const [, sign, ahead, minutes] =
			/GMT([+-])(\d\d):(\d\d)/.exec(formatFor(timeZone).format(hours * hour)) ?? [];
		return (sign === '-' ? -1 : 1) * (Number(ahead ?? 0) * 60 + Number(minutes ?? 0));
	},
);

const offsetAt = (instant: number, timeZone: string) =>
	offsetInHour(Math.floor(instant / hour), timeZone);

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Formats as "2030-01-10T07:45:00-05:00". */
export function localTime(instant: number, timeZone: string) {
	const offset = offsetAt(instant, timeZone);
	const [whole, part] = [Math.floor(Math.abs(offset) / 60), Math.abs(offset) % 60];
	const clock = new Date(instant + offset * minute).toISOString().slice(0, 19);
	return `${clock}${offset < 0 ? '-' : '+'}${twoDigits(whole)}:${twoDigits(part)}`;
}

export const localDate = (instant: number, timeZone: string) =>
	localTime(instant, timeZone).slice(0, 10);

/** The instant when local time is this many minutes after midnight. */
export function instantAt(date: string, minutes: number, timeZone: string) {
	const asIfUtc = Date.parse(`${date}T00:00:00Z`) + minutes * minute;
	return asIfUtc - offsetAt(asIfUtc, timeZone) * minute;
}

export const addDays = (date: string, days: number) =>
	new Date(Date.parse(`${date}T00:00:00Z`) + days * 24 * hour).toISOString().slice(0, 10);
