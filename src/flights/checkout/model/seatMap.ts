import { Traveler } from '@/booking/model/Traveler';
import { isAdult } from '@/booking/model/travelerAge';
import type { Trip } from '@/core/trip/Trip';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** Seat codes by traveller and flight, in the order of the booking. Any may be missing. */
export type SeatTable = readonly (readonly (string | null)[])[];

/** A cell of the table. */
export interface SeatPlace {
	traveler: number;
	flight: number;
}

/** The seats of one flight. The flights of a booking are in the order of the journey. */
export interface SeatMapFlight {
	/** Empty if no seats can be chosen on this flight. */
	decks: Deck[];
	/** "JFK - LAX", if the backend sends it. */
	route?: string;
	aircraft?: string;
}

export interface Deck {
	/** The letters above the columns; empty above an aisle. */
	letters: string[];
	rows: DeckRow[];
}

interface DeckRow {
	number: number;
	isExit: boolean;
	cells: SeatCell[];
}

export interface SeatCell {
	/** Only free seats can be chosen. Blocked seats and those that cost extra count as taken. */
	kind: 'free' | 'taken' | 'aisle' | 'gap';
	code: string;
}

/** Any part may be missing. */
export type SeatMapReply = { seatMap?: readonly (SentFlight | null)[] | null };

interface SentFlight {
	deck_data?: readonly ({ row_data?: readonly (SentRow | null)[] | null } | null)[] | null;
	flight_info?: { depart?: string; arrive?: string } | null;
	airplane_info?: { aircraft?: string } | null;
}

interface SentRow {
	number?: number;
	exit?: number;
	seat_data?: readonly (SentCell | null)[] | null;
}

interface SentCell {
	type?: string;
	code?: string;
	status?: string;
	/** The column's letter. */
	aisle?: string;
	paid?: number;
}

/** Null if no flight has seats to choose. */
export function readSeatMap({ seatMap }: SeatMapReply): SeatMapFlight[] | null {
	const flights = seatMap?.map(readFlight) ?? [];
	const cells = flights.flatMap(({ decks }) => decks.flatMap(({ rows }) => rows));
	return cells.some((row) => row.cells.some(({ kind }) => kind === 'free')) ? flights : null;
}

/** An invalid flight keeps its position, otherwise seats would be sent for the wrong flights. */
function readFlight(flight: SentFlight | null): SeatMapFlight {
	const { depart, arrive } = flight?.flight_info ?? {};
	const { aircraft } = flight?.airplane_info ?? {};
	return {
		decks: (flight?.deck_data ?? []).flatMap((deck) => {
			const rows = deck?.row_data?.filter((row) => row !== null) ?? [];
			const letters = rows[0]?.seat_data?.map((cell) => cell?.aisle ?? '') ?? [];
			return rows.length > 0 ? [{ letters, rows: rows.map(readRow) }] : [];
		}),
		route: depart && arrive && `${depart} - ${arrive}`,
		aircraft: aircraft && !/unknown/i.test(aircraft) ? aircraft : undefined,
	};
}

const readRow = ({ number = 0, exit = 0, seat_data }: SentRow): DeckRow => ({
	number,
	isExit: exit !== 0,
	cells: (seat_data ?? []).map((cell) => ({ kind: kindOf(cell ?? {}), code: cell?.code ?? '' })),
});

function kindOf({ type, status, code, paid = 0 }: SentCell): SeatCell['kind'] {
	if (type === 'aisle') return 'aisle';
	if (type !== 'seat' && type !== 'restricted_seat') return 'gap';
	return type === 'seat' && status === 'available' && code && paid <= 0 ? 'free' : 'taken';
}

const texts = LocalizedStrings.flights.booking.seatSelection;

/** The name of each flight of a booking, with or without a seat map. */
export function flightRoutes(trip: Trip, flights?: readonly SeatMapFlight[]) {
	const segments = [trip.getDepartTrip(), trip].flatMap((way) => way?.getSegments() ?? []);
	const routes = segments.map(
		({ departure, arrival }) => `${departure.airport} - ${arrival.airport}`,
	);
	return flights && flights.length !== routes.length ? flights.map(({ route }) => route) : routes;
}

export const flightName = (index: number) => texts.flightFormat(index + 1);

/** The types are English in every language, as airlines write them. */
export const travelerName = (traveler: Traveler, index: number) =>
	Traveler.formattedName(traveler) ||
	texts.traveler(index + 1, isAdult(traveler) ? 'Adult' : 'Child');

/** Gives a seat to one traveller and takes it from the one who had it on that flight. */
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

/** The side of a seat: small enough for the widest row, but large enough to tap. */
export function seatSize(decks: readonly Deck[], width: number) {
	const columns = Math.max(
		0,
		...decks.flatMap(({ rows }) => rows.map(({ cells }) => cells.length)),
	);
	if (columns === 0) return MAX_SEAT;
	const free = width - 2 * EXIT_WIDTH - 2 * SEAT_MARGIN * columns;
	return Math.floor(Math.min(MAX_SEAT, Math.max(MIN_SEAT, free / columns)));
}

const MIN_SEAT = 22;
const MAX_SEAT = 36;
export const SEAT_MARGIN = 1;
/** The width of the exit marks at both ends of a row. */
export const EXIT_WIDTH = 16.5;
