/*
 * Keeps booked cars in an array in memory and answers two operations on them, showing and
 * cancelling. Both find a booking by its reference and e-mail address together, and give the same
 * reply when nothing matches. Cancelling marks the stored object itself, so a later look at the
 * booking reports it as cancelled.
 */
import type { Account } from '../account/accounts';
import { number, text } from '../fields';
import type { Operation } from '../Operation';
import { carOf, companyOf, informationOf } from './contract';
import type { Desk, Rental } from './rentals';

export interface BookedCar {
	reference: number;
	/** The token of the contract that was booked. */
	bookToken: string;
	rental: Rental;
	email: string;
	driver: { first_name: string; last_name: string };
	/** The account that booked. */
	account?: Account;
	isCancelled?: boolean;
}

/** Found by reference and e-mail address: links need no session. */
const bookedCars: BookedCar[] = [];

export const keepBookedCar = (booked: BookedCar) => bookedCars.push(booked);

export const bookedCarBy = (isIt: (booked: BookedCar) => boolean) => bookedCars.find(isIt);

const written = (email: string) => email.trim().toLowerCase();

/**
 * Both must match. The e-mail address is compared without outer spaces and in lower case, so a
 * traveller may type it differently than when booking.
 */
const find = ({ reference, email }: Parameters<Operation>[0]['fields']) =>
	bookedCarBy(
		(booked) =>
			booked.reference === number(reference) && written(booked.email) === written(text(email)),
	);

/**
 * Leaves out the position and passes on whatever else a desk has.
 */
const stopOf = ({ lat, lng, ...desk }: Desk) => desk;

/** Companies without an online desk can't cancel in the app. */
const isCancelledOnline = ({ canCancel, company }: Rental) => canCancel && !company.hasNoPositions;

export function reviewOf({ rental, driver, isCancelled }: BookedCar, origin: string) {
	// Takes out two members so that the spread below doesn't put them into the review's price.
	const { pay_now, cc_required, ...price } = rental.price;
	return {
		status: isCancelled ? 'CANCELLED' : 'CONFIRMED',
		car: carOf(rental, origin),
		company: companyOf(rental, origin),
		driver,
		pickup: stopOf(rental.pickup),
		dropoff: stopOf(rental.dropoff),
		price: {
			...price,
			cancellation_method: isCancelledOnline(rental) ? 'online' : 'phone',
			allow_cancellation: rental.canCancel,
			free_cancellation: rental.isCancelledForFree,
		},
		important_information: informationOf(rental),
	};
}

const unknown = { success: false, message: 'We do not know this booking.' };

export const showBookedCar: Operation = ({ fields, context }) => {
	const booked = find(fields);
	return booked
		? { success: true, review: reviewOf(booked, new URL(context.req.url).origin) }
		: unknown;
};

export const cancelBookedCar: Operation = ({ fields }) => {
	const booked = find(fields);
	if (!booked) return unknown;
	// A second cancellation ends here too. The outer success means the booking was found, the
	// inner one that nothing was cancelled.
	if (booked.isCancelled || !isCancelledOnline(booked.rental)) {
		return { success: true, cancel: { success: false, reason: 'call_the_rental_company' } };
	}
	// This is the object in bookedCars, not a copy, so reviewOf will see the change.
	booked.isCancelled = true;
	return { success: true, cancel: { success: true }, review: { status: 'CANCELLED' } };
};
