import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { dayjs } from './dayjs';

/** Chooses the pattern for the device's 12- or 24-hour clock. */
export const byClock = (pattern12: string, pattern24 = 'HH:mm') =>
	DeviceProfile.isUsing24HourClock ? pattern24 : pattern12;

export const clockPattern = () =>
	byClock(LocalizedStrings.timeFormatter.hourMinute12, LocalizedStrings.timeFormatter.hourMinute24);

/** Narrow rows show "7:45a" instead of "7:45am". */
const withoutFirstM = (time: string) => time.replace('m', '');

export const clockTimes = {
	/** Local time at the airport, regardless of the device's zone. */
	flightTimeFormat: (time: string) =>
		withoutFirstM(dayjs.utc(time.slice(0, 16)).format(clockPattern())),

	/** Time of day from minutes after midnight. */
	filtersTimeFormat: (minutes: number) =>
		withoutFirstM(dayjs.utc(minutes * 60_000).format(clockPattern())),
};
