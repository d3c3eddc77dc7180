import { dayjs, toISODate } from '@/core/dates/dayjs';
import type { CarSearchParams } from './CarSearchParams';
import { defaultCarRentalLength } from './defaultSearchDates';
import { currentStart, laterEnd } from './pastDates';

/** Pick-up or return of a car. */
export type RentalEnd = 'pickup' | 'dropoff';

/** Local times at the rental desks. */
export type RentalTimes = Pick<
	CarSearchParams,
	'initialPickupDate' | 'initialPickupTime' | 'initialDropoffDate' | 'initialDropoffTime'
>;

const HOUR = 60 * 60 * 1000;

function isReturnedLater(rental: RentalTimes) {
	const pickup = `${rental.initialPickupDate}T${rental.initialPickupTime}`;
	return `${rental.initialDropoffDate}T${rental.initialDropoffTime}` > pickup;
}

/** In the device's time zone. */
const hasPassed = (date: string, time: string) =>
	new Date(`${date}T${time}`).getTime() <= Date.now();

/** Moves a pick-up day that has passed to today. A rental within one day stays one. */
function withCurrentDays(rental: RentalTimes): RentalTimes {
	const { initialPickupDate: day, initialDropoffDate: end } = rental;
	const start = currentStart(day);
	if (start === day) return rental;
	const isWithinDay = end === day && isReturnedLater(rental);
	return {
		...rental,
		initialPickupDate: start,
		initialDropoffDate: isWithinDay ? start : laterEnd(end, start, defaultCarRentalLength),
	};
}

/**
 * Moves a pick-up that has passed to the next half hour, and a return that isn't later to an hour
 * after the pick-up.
 */
export function possibleRental(given: RentalTimes): RentalTimes {
	const rental = withCurrentDays(given);
	if (!hasPassed(rental.initialPickupDate, rental.initialPickupTime)) {
		return withReturnAfterPickup(rental);
	}
	const now = dayjs();
	const next = now.minute(now.minute() < 30 ? 30 : 60);
	return withReturnAfterPickup({
		...rental,
		initialPickupDate: toISODate(next),
		initialPickupTime: next.format('HH:mm'),
	});
}

function withReturnAfterPickup(rental: RentalTimes): RentalTimes {
	if (isReturnedLater(rental)) return rental;
	const { initialPickupDate, initialPickupTime } = rental;
	// Computed in UTC, where no clock change can interfere.
	const pickup = Date.parse(`${initialPickupDate}T${initialPickupTime}Z`);
	const [initialDropoffDate = '', time = ''] = new Date(pickup + HOUR).toISOString().split('T');
	return {
		initialPickupDate,
		initialPickupTime,
		initialDropoffDate,
		initialDropoffTime: time.slice(0, 5),
	};
}

/**
 * Sets the time of day of the pick-up or return. Undefined if that time has passed or the return
 * would be too early.
 */
export function withTime(
	rental: RentalTimes,
	end: RentalEnd,
	time: string,
): RentalTimes | undefined {
	const isPickup = end === 'pickup';
	const date = isPickup ? rental.initialPickupDate : rental.initialDropoffDate;
	if (hasPassed(date, time)) return undefined;
	if (isPickup) return withReturnAfterPickup({ ...rental, initialPickupTime: time });
	const changed = { ...rental, initialDropoffTime: time };
	return isReturnedLater(changed) ? changed : undefined;
}
