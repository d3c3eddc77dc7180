/*
 * Requests a booking session and passes on its token and trip information unchanged.
 */
import { Router } from '@/core/backend/Router';
import type { FlightBookInfo } from '../model/booking/FlightBookInfo';
import type { FlightBookParams } from '../model/booking/FlightBookParams';

interface BookingSession {
	tiny: string;
	info: FlightBookInfo;
}

/** Begins a booking, wherever it will go on. */
export async function requestBookingSession(
	params: FlightBookParams,
	signal?: AbortSignal,
): Promise<BookingSession> {
	const { tiny, info } = await Router.requestJSON<BookingSession>('FLIGHT_BOOK', params, signal);
	// An empty `tiny` counts as missing too, so callers get both parts or an error.
	if (!tiny || !info) throw new Error('No booking session');
	return { tiny, info };
}
