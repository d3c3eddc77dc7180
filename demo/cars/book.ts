/*
 * Shows the contract for a rental and books it. The contract hands out a book token that wraps the
 * rental's token, and the booking request sends it back, so the rental can be found again from the
 * token alone. The book token also identifies the booking, which makes a repeated request
 * harmless. The name on the card, or else the driver's, can ask for a particular outcome.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { seeded } from '../data/seeded';
import { type Fields, record, text } from '../fields';
import type { Operation } from '../Operation';
import type { Session } from '../sessions';
import { outcomeFor } from './bookingOutcomes';
import { contractOf } from './contract';
import { type Rental, rentalByToken } from './rentals';
import { type BookedCar, bookedCarBy, keepBookedCar, reviewOf } from './review';

const soldOut = { success: false, message: 'This car is no longer available.' };

/** Whether the day of the rental has passed in every time zone. */
function isOver({ date, time }: Rental['pickup']) {
	// A clock twelve hours behind UTC is the last to reach any hour. At 10:00 UTC it shows 22:00
	// of the day before, so a pickup at 21:00 on that day is over and one at 23:00 is not.
	// Comparing text works because both sides run from year to minute.
	const slowestClock = new Date(Date.now() - 12 * 3_600_000).toISOString();
	return `${date}T${time}` < slowestClock;
}

export const showContract: Operation = async ({ fields, session, context }) => {
	const token = text(fields.contract_token);
	const rental = await rentalByToken(token);
	// Only a booking by the same account counts, so others can still see the contract for this
	// car.
	const isTaken = bookedCarBy(
		({ rental: one, account }) => one.token === token && account === session?.account,
	);
	if (!rental || rental.company.isSoldOut || isTaken || isOver(rental.pickup)) return soldOut;
	return {
		success: true,
		contract: {
			book_token: `${crypto.randomUUID().slice(0, 8)}.${token}`,
			...contractOf(rental, new URL(context.req.url).origin),
		},
	};
};

export const bookCar: Operation = async ({ fields, session, context }) => {
	const bookToken = text(fields.book_token);
	// The part before the dot is random and makes each contract shown a separate booking attempt;
	// the part after it is the rental's token, whose base64url alphabet has no dot.
	const rental = await rentalByToken(bookToken.split('.')[1] ?? '');
	if (!rental) return soldOut;
	const { origin } = new URL(context.req.url);
	// A request repeated after a lost reply gets the same booking.
	const earlier = bookedCarBy((one) => one.bookToken === bookToken);
	// Has to come before the outcomes are applied: a retry after "Lost" must find the booking
	// instead of losing its reply again.
	if (earlier) return answerTo(earlier, origin);

	const driver = record(fields.driver);
	const holder = text(record(fields.payment).last_name) || text(driver.last_name);
	const outcome = outcomeFor(holder);
	// "Slow" only delays; the booking then goes on as usual.
	if (outcome === 'Slow') await wait(8000);
	if (outcome === 'Late') return soldOut;
	const isPaid = !rental.price.cc_required || text(record(fields.payment).card_number);
	// A refused card is reported inside `booking` while the outer `success` stays true, unlike a
	// car that is gone. A missing card number counts as refused if the rental requires a card.
	if (outcome === 'Refused' || !isPaid) {
		return { success: true, booking: { success: false, reason: 'card_declined' } };
	}
	// The booking is stored before the 504 for "Lost" is sent, so the repeated request has
	// something to find.
	const booked = book(rental, fields, session);
	return outcome === 'Lost' ? new Response(null, { status: 504 }) : answerTo(booked, origin);
};

function book(rental: Rental, fields: Fields, session?: Session) {
	const bookToken = text(fields.book_token);
	const { first_name, last_name } = record(fields.driver);
	const booked: BookedCar = {
		reference: seeded('car', bookToken).whole(10_000_000, 99_999_999),
		bookToken,
		rental,
		email: text(fields.email),
		driver: { first_name: text(first_name), last_name: text(last_name) },
		account: session?.account,
	};
	keepBookedCar(booked);
	// Newest first. Without a session the booking is kept but appears in no user's list.
	session?.account.bookings.unshift(listedCar(booked));
	return booked;
}

/** One company confirms only later. */
const answerTo = (booked: BookedCar, origin: string) => ({
	success: true,
	booking: { success: true, email: booked.email, reference: booked.reference },
	review: booked.rental.company.isVague ? null : reviewOf(booked, origin),
});

/** The booking's entry in the list of the user's bookings. */
export const listedCar = ({ rental, reference, email }: BookedCar) => ({
	type: 2,
	create_at: new Date().toISOString(),
	when: rental.pickup.date,
	whenBack: rental.dropoff.date,
	infoMain: rental.company.name,
	infoSub1: rental.pickup.city,
	cost: rental.price.total,
	reference: String(reference),
	email,
});
