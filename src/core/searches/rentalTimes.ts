import type { CarSearchParams } from './CarSearchParams';

/** Where a car is taken, and where it is given back. */
export type RentalEnd = 'pickup' | 'dropoff';

/** As the clocks of the rental desks show them. */
export type RentalTimes = Pick<
	CarSearchParams,
	'initialPickupDate' | 'initialPickupTime' | 'initialDropoffDate' | 'initialDropoffTime'
>;

const HOUR = 60 * 60 * 1000;

function isReturnedLater(rental: RentalTimes) {
	const pickup = `${rental.initialPickupDate}T${rental.initialPickupTime}`;
	return `${rental.initialDropoffDate}T${rental.initialDropoffTime}` > pickup;
}

/** A return that the pick-up has reached moves to an hour after it. */
export function withReturnAfterPickup(rental: RentalTimes): RentalTimes {
	if (isReturnedLater(rental)) return rental;
	const { initialPickupDate, initialPickupTime } = rental;
	// In UTC no clock change comes between them.
	const pickup = Date.parse(`${initialPickupDate}T${initialPickupTime}Z`);
	const [initialDropoffDate = '', time = ''] = new Date(pickup + HOUR).toISOString().split('T');
	return {
		initialPickupDate,
		initialPickupTime,
		initialDropoffDate,
		initialDropoffTime: time.slice(0, 5),
	};
}

/** Another time of day at one end; undefined when it has passed, or when it would return the car too early. */
export function withTime(
	rental: RentalTimes,
	end: RentalEnd,
	time: string,
): RentalTimes | undefined {
	const isPickup = end === 'pickup';
	const date = isPickup ? rental.initialPickupDate : rental.initialDropoffDate;
	// By the device's clock.
	if (new Date(`${date}T${time}`).getTime() <= Date.now()) return undefined;
	if (isPickup) return withReturnAfterPickup({ ...rental, initialPickupTime: time });
	const changed = { ...rental, initialDropoffTime: time };
	return isReturnedLater(changed) ? changed : undefined;
}
