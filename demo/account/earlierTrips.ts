/*
 * Invents the bookings that a demo account starts with, so that its trip list isn't empty. The
 * account's `earlierTrips` chooses a plan, whose trips are counted in days from today. For each
 * trip, `agent` searches the demo's own flights, hotels or cars, keeps a reservation of what it
 * finds, and returns the entry for the list. A trip for which nothing is found is left out without
 * an error. The result is remembered per account, so the search and the keeping happen once.
 */
import { listedCar } from '../cars/book';
import { rentalsFor } from '../cars/rentals';
import { keepBookedCar } from '../cars/review';
import { airportsByCode } from '../data/airports';
import { citiesById } from '../data/cities';
import { seeded } from '../data/seeded';
import { readBooking, writeBookingToken } from '../flights/booking';
import { findJourneys } from '../flights/findJourneys';
import { isHiddenCity, writeFlightHash } from '../flights/Journey';
import { type FlightReservation, keepFlight, listedFlight } from '../flights/reservations';
import { listedRoom } from '../hotels/booking';
import { hotelsOf } from '../hotels/hotels';
import { keepReservation } from '../hotels/reservations';
import { offersOf } from '../hotels/rooms';
import type { Account } from './accounts';
import { inDays } from './people';

/**
 * Two trips with the same `days` start on the same date; the return or check-out date is `days +
 * nights`.
 */
interface Trip {
	/** From today to the first day; negative for past trips. */
	days: number;
	/** Absent for one-way trips. */
	nights?: number;
}

/** Makes the bookings that an account starts with, and returns their entries for its list. */
function agent({ email, user }: Account, origin: string) {
	const [first_name, last_name] = [String(user.first_name), String(user.last_name)];
	// Past trips were booked 14 days before they began: -30 gives 44 days ago. Upcoming ones were
	// booked at least two days ago, and earlier the further off they are: 24 gives -2 - 6, eight
	// days ago. `more` comes last, so that it can replace any member, even with null or undefined,
	// to make records with gaps.
	const entry = (listed: object, { days }: Trip, more: object = {}) => ({
		...listed,
		create_at: inDays(days < 0 ? days - 14 : -2 - days / 4),
		urlExpired: days < 0,
		...more,
	});

	async function flight(
		[from, to]: [string, string],
		trip: Trip,
		facts: Pick<FlightReservation, 'status' | 'cancellation' | 'answer'> & { endsEarly?: boolean },
		more?: object,
	) {
		const byCode = await airportsByCode();
		const hashOf = async (start: string, end: string, days: number) => {
			// An unknown airport code becomes an empty list here, not a list with undefined in it.
			const ends = [start, end].map((code) =>
				[byCode.get(code)].filter((one) => one !== undefined),
			);
			const found = await findJourneys(ends[0] ?? [], ends[1] ?? [], inDays(days));
			const isWanted = facts.endsEarly ?? false;
			// Takes the first journey that is a hidden-city one exactly if `endsEarly` asks for
			// it, so ordinary trips never get one by chance.
			const chosen = found.find(({ journey }) => isHiddenCity(journey) === isWanted);
			return chosen && writeFlightHash(chosen.journey);
		};
		// The booking goes through the same token that is read back below, so the kept reservation
		// has both the token and what it stands for. Without `nights` there is no return flight;
		// with 24 days and 7 nights, it leaves in 31 days.
		const tiny = writeBookingToken({
			trip: await hashOf(from, to, trip.days),
			tripReturn: trip.nights ? await hashOf(to, from, trip.days + trip.nights) : undefined,
		});
		const booking = await readBooking(tiny);
		if (!booking) return [];
		const reservation = { ...facts, booking, tiny, email };
		keepFlight(reservation);
		return [entry(listedFlight(reservation, origin), trip, more)];
	}

	async function hotel(cityName: string, trip: Required<Trip>, more?: object) {
		const city = [...(await citiesById()).values()].find(({ name }) => name === cityName);
		const stay = { checkin: inDays(trip.days), nights: trip.nights, rooms: 1, guests: 1 };
		// The first offer of the first hotel that has any; an unknown city leaves `offer`
		// undefined.
		const [offer] = city ? hotelsOf(city).flatMap((one) => offersOf(one, stay)) : [];
		if (!offer) return [];
		const reservation = {
			id: seeded('earlier', email, cityName).whole(10_000_000, 99_999_999),
			offer,
			guest: { name: `${first_name} ${last_name}`, email, phone_number: String(user.phone ?? '') },
		};
		keepReservation(reservation);
		return [entry(listedRoom(reservation, origin), trip, more)];
	}

	async function car(location: string, trip: Required<Trip>, more?: object) {
		const stop = { location, date: inDays(trip.days), time: '10:00' };
		// The car returns to where it was picked up, at the same time of day, `nights` days later.
		const [rental] =
			(await rentalsFor(stop, { ...stop, date: inDays(trip.days + trip.nights) })) ?? [];
		if (!rental) return [];
		const booked = {
			reference: seeded('earlier', email, location).whole(10_000_000, 99_999_999),
			bookToken: '',
			rental,
			email,
			driver: { first_name, last_name },
		};
		keepBookedCar(booked);
		return [entry(listedCar(booked), trip, more)];
	}

	return { flight, hotel, car };
}

/** Trips of each kind, past and future, in all states, and records with gaps. */
async function manyTrips(account: Account, origin: string) {
	const { flight, hotel, car } = agent(account, origin);
	// The searches run side by side, but the list keeps the order written here. Each gives an
	// array of one entry or none, which `flat` joins below.
	const trips = await Promise.all([
		flight(['JFK', 'LAX'], { days: 24, nights: 7 }, { status: 'confirmed', cancellation: 'now' }),
		hotel('Los Angeles', { days: 24, nights: 4 }),
		car('LAX', { days: 28, nights: 3 }),
		flight(['LGA', 'ORD'], { days: 45 }, { status: 'pending_ticket', cancellation: 'onRequest' }),
		flight(
			['JFK', 'MIA'],
			{ days: 60 },
			{ status: 'unknown', endsEarly: true },
			{ url: undefined },
		),
		flight(['JFK', 'LHR'], { days: 80, nights: 9 }, { status: 'confirmed', answer: 'late' }),
		flight(['JFK', 'CDG'], { days: 120, nights: 5 }, { status: 'confirmed', answer: 'refusal' }),
		// Before its ticket has a locator, only the partner's page can show a booking.
		flight(
			['EWR', 'DEN'],
			{ days: 150 },
			{ status: 'pending_ticket' },
			{ locator: null, url: 'https://example.com/trips', create_at: undefined },
		),
		flight(['JFK', 'SEA'], { days: 9 }, { status: 'confirmed' }, { infoMain: null }),
		flight(['JFK', 'SFO'], { days: -30, nights: 5 }, { status: 'confirmed' }),
		hotel('San Francisco', { days: -30, nights: 5 }, { image: null }),
		car('SFO', { days: -29, nights: 2 }, { infoSub1: '' }),
	]);
	return trips.flat();
}

const oneTrip = (account: Account, origin: string) =>
	agent(account, origin).flight(
		['BOS', 'CDG'],
		{ days: 33, nights: 6 },
		{ status: 'confirmed', cancellation: 'now' },
	);

/**
 * Keyed by the account object, not its address, so the trips stay when the address changes and can
 * be freed with the account.
 */
const booked = new WeakMap<Account, Promise<object[]>>();

/** The bookings that an account starts with. */
export function earlierTripsOf(account: Account, origin: string): Promise<object[]> {
	const book = { many: manyTrips, one: oneTrip, none: async () => [] }[account.earlierTrips];
	// The promise is stored, not its result, and nothing is awaited before that. Two requests at
	// the same time therefore share one set of bookings. The origin of the first request stays in
	// the entries.
	const trips = booked.get(account) ?? book(account, origin);
	booked.set(account, trips);
	return trips;
}
