/** Seat codes by traveller and flight, both in the order of the booking. Rows and cells may be missing. */
export type SeatTable = readonly (readonly (string | null)[])[];

/** A cell of the table. */
export interface SeatPlace {
	traveler: number;
	flight: number;
}

/** Gives a seat to one traveller and takes it from whoever had it on that flight. */
export const assignSeat = (
	seats: SeatTable,
	place: SeatPlace,
	code: string,
	numberOfFlights: number,
): SeatTable =>
	Array.from({ length: Math.max(seats.length, place.traveler + 1) }, (_, traveler) =>
		Array.from({ length: numberOfFlights }, (_, flight) => {
			const held = seats[traveler]?.[flight] ?? null;
			if (flight !== place.flight) return held;
			if (traveler === place.traveler) return code;
			return held === code ? null : held;
		}),
	);
