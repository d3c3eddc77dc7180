/*
 * Checks the texts that the date helpers produce for requests and screens, with a frozen time and
 * a replaced device profile. The expected values need a device zone that is five hours behind UTC
 * in winter and changes its clocks on the American dates; in another zone several tests fail. Each
 * test starts with the 12-hour clock and the same "now", so tests may change the clock setting
 * freely.
 */
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { DateFormatter } from './DateFormatter';
import { dayjs } from './dayjs';
import { IsAfterDay, IsDateFromPast, IsSameOrAfterDay } from './dayPredicates';

// The mock has this one field; code under test that reads another field of the profile gets
// undefined.
jest.mock('@/core/device/DeviceProfile', () => ({ DeviceProfile: { isUsing24HourClock: false } }));

/**
 * Changes the shared mock in place. The formatters read the setting at each call, so a switch
 * takes effect without importing them again.
 */
const clock = (isUsing24HourClock: boolean) => Object.assign(DeviceProfile, { isUsing24HourClock });

beforeEach(() => {
	clock(false);
	// Without an offset this is device time. It is already November 3 in UTC, so a date taken in
	// UTC by mistake would show.
	jest.useFakeTimers({ now: new Date('2025-11-02T23:30:00') });
});

test('dates and times are normalised for the backend', () => {
	expect(DateFormatter.dateNowApiFormat()).toBe('2025-11-02');
	expect(DateFormatter.verifiedApiFormat('2025-12-24')).toBe('2025-12-24');
	// 03:00 in UTC is 22:00 on the previous evening on the device.
	expect(DateFormatter.verifiedApiFormat('2025-12-24T03:00:00Z')).toBe('2025-12-23');
	// Only "9:30", "9930" and the empty text become noon: the first has just one pair of digits,
	// the second would be hour 99, the last has no digits.
	expect(
		['09:30', '09h30', '09:30:15', '9:30', '9930', ''].map(DateFormatter.verifiedApiTimeFormat),
	).toEqual(['09:30', '09:30', '09:30', '12:00', '12:00', '12:00']);
	expect(DateFormatter.carsSearchApiFormat('2025-12-24T09:30')).toBe('20251224T09:30');
});

// Rounding comes before the hours are split off: 3599 seconds give "1h00m", not "60m".
test.each([
	[0, '0m'],
	[2700, '45m'],
	[3599, '1h00m'],
	[3900, '1h05m'],
	[7199, '2h00m'],
])('%i seconds last %s', (seconds, text) => {
	expect(DateFormatter.flightDetailsDuration(seconds)).toBe(text);
});

// The written calendar days are compared, not the moments: the first landing is nine hours after
// the departure, yet March 1 is a day before March 2. An unreadable time counts as no shift.
test('a landing across the date line is a day before the departure', () => {
	const departure = '2025-03-02T08:00:00+13:00';
	const shift = (time: string) => DateFormatter.flightStopTimeShift(departure, time);
	expect([
		shift('2025-03-01T20:00:00-08:00'),
		shift('2025-03-03T01:00:00+08:00'),
		shift('?'),
	]).toEqual([-1, 1, 0]);
});

test('times follow the clock of the device, and lose the first "m" only', () => {
	// A function, so that the same inputs are formatted again after the clock has changed.
	const times = () => [
		DateFormatter.flightTimeFormat('2025-03-02T19:45:00+01:00'),
		DateFormatter.filtersTimeFormat(0),
		DateFormatter.hotelCancellationFormat('2025-03-02T09:05'),
		DateFormatter.carHeaderDateTimeFormat('2025-03-02', '09:05'),
		DateFormatter.carsTimeFormat('2025-03-02T09:05:00Z'),
	];
	expect(times()).toEqual(['7:45p', '12:00a', 'Mar 2, 09:05 am', 'Mar 2, 9:05 am', '09:05 am']);
	clock(true);
	expect(times()).toEqual(['19:45', '0:00', 'Mar 2, 09:05', 'Mar 2, 09:05', '09:05']);
});

// American clocks jump from 2:00 to 3:00 on this date. Parsing in the device's zone would move
// 02:30 to another hour; parsing as UTC keeps it.
test('times of rentals and hotels may lie in the hour that the device’s clock skips', () => {
	const [date, time] = ['2025-03-09', '02:30'];
	expect([
		DateFormatter.carHeaderTimeFormat(date, time),
		DateFormatter.carHeaderDateTimeFormat(date, time),
		DateFormatter.carsSuggestionsFormat('20250309T02:30'),
		DateFormatter.carsSearchApiFormat(`${date}T${time}`),
		DateFormatter.hotelCancellationFormat(`${date} ${time}:00`),
	]).toEqual(['2:30 am', 'Mar 9, 2:30 am', 'Mar 9, 2:30am', '20250309T02:30', 'Mar 9, 02:30 am']);
});

// Exactly midnight moves back a minute, and a bare date counts as midnight; 00:30 stays. The text
// with "-05:00" is converted to device time, which is midnight too.
test.each([
	['2025-01-31 00:00:00', 'Jan 30, 11:59 pm'],
	['2025-01-31T00:00:00-05:00', 'Jan 30, 11:59 pm'],
	['2025-01-31', 'Jan 30, 11:59 pm'],
	['2025-01-31 00:30:00', 'Jan 31, 12:30 am'],
	['nonsense', ''],
])('a room that is refundable until %s is so until "%s"', (limit, text) => {
	expect(DateFormatter.hotelCancellationFormat(limit)).toBe(text);
});

// The Buddhist calendar in the last locale must not turn 1990 into 2533. Without UTC, the birthday
// would slip to May 3 on this device.
test.each([
	['en-US', '05/04/1990'],
	['en-GB', '04/05/1990'],
	['en-GB-u-ca-buddhist', '04/05/1990'],
])('birthdays have the order of the country in %s', (locale, text) => {
	simulatedDevice.set({ locale });
	expect(DateFormatter.birthDateFormat('1990-05-04')).toBe(text);
	expect(DateFormatter.birthDateFormat('unknown')).toBe('');
});

test('a range omits a missing or invalid end, and is empty without a start', () => {
	expect(DateFormatter.suggestionsFormat('2025-03-02', '2025-03-09')).toBe('Mar 2 - Mar 9');
	expect(DateFormatter.suggestionsFormat('2025-03-02', '')).toBe('Mar 2');
	expect(DateFormatter.suggestionsFormat('nonsense', '2025-03-09')).toBe('');
	expect(DateFormatter.carsSuggestionsFormat('nonsense', '20250304T18:00')).toBe('');
	// Only a missing end drops the dash. An unreadable one still counts as given, so the dash
	// stays with nothing after it.
	expect(DateFormatter.dealsFormat('2025-03-02', 'nonsense')).toBe('Sun, Mar 2nd - ');
	expect(DateFormatter.carsSuggestionsFormat('20250302T09:30', '20250304T18:00')).toBe(
		'Mar 2 - Mar 4, 9:30am - 6:00pm',
	);
	// The end lacks the strict "YYYYMMDD[T]HH:mm" form, so it is invalid in both the date part and
	// the time part.
	expect(DateFormatter.carsSuggestionsFormat('20250302T09:30', '2025-03-04')).toBe(
		'Mar 2 - , 9:30am - ',
	);
});

test('a booking names its year unless all of it lies in this one', () => {
	expect(DateFormatter.profileBookingDateFormat('2025-03-02')).toBe('Mar 2');
	// The start is in the current year, but the end isn't, so both get a year.
	expect(DateFormatter.profileBookingDateFormat('2025-12-30', '2026-01-02')).toBe(
		'Dec 30, 2025 - Jan 2, 2026',
	);
	expect(DateFormatter.profileBookingDateFormat(null)).toBeUndefined();
});

test('spans and relative times', () => {
	// The clock change on March 9 leaves only 119 hours between these dates, which must still
	// count as five days.
	expect(DateFormatter.timeSpanFormat('2025-03-08', '2025-03-13')).toBe('5 days');
	// 47 hours ahead: one full day as a number, but two days in the rounded text.
	expect(DateFormatter.departureNoticeDuration('2025-11-04T22:30:00')).toEqual({
		duration: 1,
		formattedDuration: '2 days',
	});
	expect(DateFormatter.lastUpdatedTimeFormat(3 * 3600)).toBe('3 hours ago');
	expect(DateFormatter.secondsBetween('2025-11-02T23:30:10')).toBe(10);
});

test('today lasts until midnight', () => {
	expect([IsDateFromPast('2025-11-02T00:00'), IsDateFromPast('2025-11-01T23:59')]).toEqual([
		false,
		true,
	]);
	// Whole days are compared, so a later minute of today isn't "after" today.
	expect([IsAfterDay('2025-11-02T23:59'), IsAfterDay('2025-11-03')]).toEqual([false, true]);
	expect([IsSameOrAfterDay('2025-11-02'), IsSameOrAfterDay('2025-11-01')]).toEqual([true, false]);
});

// The form beside a day is chosen when the pattern has a "D" before "MMMM". Setting the locale on
// one date leaves the app's language alone.
test.each([
	['cs', 'březen', 'března'],
	['el', 'Μάρτιος', 'Μαρτίου'],
	['fi', 'maaliskuu', 'maaliskuuta'],
	['sk', 'marec', 'marca'],
])('in "%s" a month is %s, and %s beside its day', (tag, alone, besideDay) => {
	const date = dayjs('2025-03-07').locale(tag);
	expect(date.format('MMMM YYYY')).toBe(`${alone} 2025`);
	expect(date.format('dddd D. MMMM').endsWith(` 7. ${besideDay}`)).toBe(true);
});

// Noon already belongs to the second half of the day.
test('Greek clocks have Greek halves of the day', () => {
	const times = ['2025-03-07T09:40', '2025-03-07T12:00'].map((time) => dayjs(time).locale('el'));
	expect(times.map((time) => time.format('h:mm a'))).toEqual(['9:40 πμ', '12:00 μμ']);
});
