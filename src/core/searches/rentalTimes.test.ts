/*
 * Checks how the pick-up and return of a car are moved when they have passed or are in the wrong
 * order, with the clock frozen on the afternoon before a clock change.
 */
import { possibleRental, type RentalEnd, type RentalTimes, withTime } from './rentalTimes';

const rental = (pickup: string, dropoff: string): RentalTimes => {
	const [initialPickupDate = '', initialPickupTime = ''] = pickup.split(' ');
	const [initialDropoffDate = '', initialDropoffTime = ''] = dropoff.split(' ');
	return { initialPickupDate, initialPickupTime, initialDropoffDate, initialDropoffTime };
};

// 15:00 in New York. In the night before the 10th, clocks there skip an hour.
beforeEach(() => jest.useFakeTimers({ now: new Date('2030-03-09T20:00:00Z') }));

// 02:30 on the 10th doesn't exist in New York but is still expected, because the hour is added in
// UTC.
test.each([
	['2030-03-14 12:00', '2030-03-14 12:30', '2030-03-14 12:30'],
	['2030-03-14 12:00', '2030-03-14 12:00', '2030-03-14 13:00'],
	['2030-03-31 23:30', '2030-03-31 12:00', '2030-04-01 00:30'],
	['2030-03-10 01:30', '2030-03-10 01:00', '2030-03-10 02:30'],
])('a car that is taken %s and was to go back %s goes back %s', (pickup, dropoff, settled) => {
	expect(possibleRental(rental(pickup, dropoff))).toEqual(rental(pickup, settled));
});

test.each([
	['15:00', '2030-03-09 15:30', '2030-03-09 16:30'],
	['15:29', '2030-03-09 15:30', '2030-03-09 16:30'],
	['15:30', '2030-03-09 16:00', '2030-03-09 17:00'],
	['23:45', '2030-03-10 00:00', '2030-03-10 01:00'],
])('at %s, a car for noon of the same day is taken %s', (time, pickup, dropoff) => {
	// Without a Z this is local time, as in the check for a passed pick-up. At 15:30 sharp the
	// next half hour is 16:00.
	jest.setSystemTime(new Date(`2030-03-09T${time}`));
	const noon = rental('2030-03-09 12:00', '2030-03-09 12:00');
	expect(possibleRental(noon)).toEqual(rental(pickup, dropoff));
});

// In the second row both days have passed: the pick-up moves to the 9th and the return to seven
// days later, the 16th. Noon today has passed as well, so it becomes 15:30.
test.each([
	['2030-03-08 16:00', '2030-03-12 12:00', '2030-03-09 16:00', '2030-03-12 12:00'],
	['2030-03-07 12:00', '2030-03-08 12:00', '2030-03-09 15:30', '2030-03-16 12:00'],
	['2030-03-08 16:00', '2030-03-08 18:00', '2030-03-09 16:00', '2030-03-09 18:00'],
])('a car that was to be taken %s until %s is taken %s until %s', (...moments) => {
	const [start, end, pickup, dropoff] = moments;
	expect(possibleRental(rental(start, end))).toEqual(rental(pickup, dropoff));
});

const day = rental('2030-03-09 16:00', '2030-03-09 18:00');

// A pick-up at 18:00 pushes the return to 19:00, but a return never pushes the pick-up: at 16:00
// or earlier it is refused.
test.each<[RentalEnd, string, RentalTimes | undefined]>([
	['pickup', '17:30', rental('2030-03-09 17:30', '2030-03-09 18:00')],
	['pickup', '18:00', rental('2030-03-09 18:00', '2030-03-09 19:00')],
	['pickup', '14:30', undefined],
	['dropoff', '16:30', rental('2030-03-09 16:00', '2030-03-09 16:30')],
	['dropoff', '16:00', undefined],
	['dropoff', '15:30', undefined],
])('on a day from 16:00 to 18:00, the %s at %s', (end, time, changed) => {
	expect(withTime(day, end, time)).toEqual(changed);
});
