/** Seat codes by traveller and flight, both in the order of the booking. Rows and cells may be missing. */
export type SeatTable = readonly (readonly (string | null)[])[];
