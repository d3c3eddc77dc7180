import type { CarSearchParams } from './CarSearchParams';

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

/** Moves the return to an hour after the pick-up if it isn't later. */
export function withReturnAfterPickup(rental: RentalTimes): RentalTimes {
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
	// In the device's time zone.
	if (new Date(`${date}T${time}`).getTime() <= Date.now()) return undefined;
	if (isPickup) return withReturnAfterPickup({ ...rental, initialPickupTime: time });
	const changed = { ...rental, initialDropoffTime: time };
	return isReturnedLater(changed) ? changed : undefined;
}
