import { type ApiResponse, BackendRefusal } from '@/core/backend/ApiResponse';
import { getErrorStatus } from '@/core/backend/backendErrors';

/**
 * There may be a booking: it was asked for, and no readable "no" came back. A second request may be a second
 * booking then.
 */
export class UnansweredBooking extends Error {
	constructor(message = 'The answer names no booking') {
		super(message);
	}
}

/** Why a reply names no booking. One that calls itself a success refuses nothing by a message alone. */
export function missingBooking(reply: ApiResponse): BackendRefusal | UnansweredBooking {
	const { success, reason, message, message_localized } = reply;
	const isRefusal = success === false || reason || (!success && (message || message_localized));
	return isRefusal ? new BackendRefusal(reply) : new UnansweredBooking();
}

/** What a failure after the request means. Time-outs that a server tells of have no status here. */
export function bookingFailure(error: unknown): unknown {
	const status = getErrorStatus(error) ?? 0;
	const isRefusal = error instanceof BackendRefusal || (status >= 400 && status < 500);
	return isRefusal ? error : new UnansweredBooking(Object(error).message);
}
