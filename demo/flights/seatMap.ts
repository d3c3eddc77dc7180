/*
 * Makes up a seat map for each leg of a booking, without storing any seats. The operation reads
 * the booking from its token, picks an aircraft by the length of each flight and has every cabin
 * filled row by row. The random numbers are seeded with the flight, so that asking again gives the
 * same seats.
 */
import { seeded } from '../data/seeded';
import { text } from '../fields';
import type { Operation } from '../Operation';
import { readBooking } from './booking';
import { hour } from './localTime';
import type { Leg } from './timetable';

interface Cabin {
	/** One row from left to right; a space is an aisle. */
	columns: string;
	/**
	 * Both ends are included, so [7, 30] means 24 rows.
	 */
	rows: [first: number, last: number];
	isPaid?: boolean;
}

interface Aircraft {
	name: string;
	cabins: Cabin[];
}

/**
 * The shortest flights have no seat map, short ones an unknown aircraft, long ones a second, more
 * expensive cabin.
 */
function aircraftOf({ takeOff, landing }: Leg): Aircraft {
	// A flight at a limit belongs to the longer group: exactly two hours gives the Narrow Jet.
	const hours = (landing - takeOff) / hour;
	if (hours < 1) return { name: 'Turboprop', cabins: [] };
	if (hours < 2) return { name: 'Unknown Aircraft', cabins: [{ columns: 'AB CD', rows: [1, 18] }] };
	if (hours < 5) return { name: 'Narrow Jet 200', cabins: [{ columns: 'ABC DEF', rows: [7, 30] }] };
	return {
		name: 'Wide Jet 900',
		cabins: [
			{ columns: 'AC DG HK', rows: [1, 5], isPaid: true },
			{ columns: 'ABC DEFG HJK', rows: [10, 36] },
		],
	};
}

const exitRows = [16, 17];

function deckOf({ columns, rows: [first, last], isPaid }: Cabin, leg: Leg, hasFreeSeats: boolean) {
	// Seats draw from this one sequence in turn, so changing the order or number of draws changes
	// the seats that follow.
	const random = seeded('seats', leg.airline, leg.number, leg.takeOff);
	const rowOf = (number: number) => ({
		number,
		exit: exitRows.includes(number) ? 1 : 0,
		seat_data: [...columns].map((column) => {
			if (column === ' ') return { type: 'aisle', code: '', status: '', aisle: '' };
			// Only seats in the last row draw a number here, because && stops before the draw in
			// all others.
			const isBlocked = number === last && random.chance(0.5);
			// A restricted seat still has a status and a price. The price is 35 in a paid cabin,
			// or everywhere if the fare has no free seats.
			return {
				type: isBlocked ? 'restricted_seat' : 'seat',
				code: `${number}${column}`,
				status: random.chance(0.55) ? 'available' : 'occupied',
				aisle: column,
				paid: isPaid || !hasFreeSeats ? 35 : 0,
			};
		}),
	});
	return { row_data: Array.from({ length: last - first + 1 }, (_, index) => rowOf(first + index)) };
}

/** In basic economy every seat costs extra; some partners have no seat selection. */
export const seatMap: Operation = async ({ fields }) => {
	const booking = await readBooking(text(fields.tiny));
	if (!booking || text(fields.partner).startsWith('TarvPartner')) {
		return { success: false, message: 'There are no seats to choose.' };
	}
	const hasFreeSeats = text(fields.fare_class) !== 'basic-economy';
	// A one-way booking has no way back and adds no legs for it.
	const legs = [booking.there, booking.back].flatMap((way) => way?.journey.legs ?? []);
	return {
		success: true,
		seatMap: legs.map((leg) => {
			// A flight under an hour keeps its entry, with an empty deck_data.
			const { name, cabins } = aircraftOf(leg);
			return {
				deck_data: cabins.map((cabin) => deckOf(cabin, leg, hasFreeSeats)),
				flight_info: { depart: leg.from.code, arrive: leg.to.code },
				airplane_info: { aircraft: name },
			};
		}),
	};
};
