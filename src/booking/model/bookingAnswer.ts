import { type ApiResponse, BackendRefusal } from '@/core/backend/ApiResponse';
import { getErrorStatus } from '@/core/backend/backendErrors';

/**
 * The booking was sent, but no readable reply came back. There may be a booking, so a second
 * request could book twice.
 */
export class UnansweredBooking extends Error {
	constructor(message = 'The answer names no booking') {
		super(message);
	}
}

/** The reason why a reply has no booking. With `success: true`, a message alone is no refusal. */
export function missingBooking(reply: ApiResponse): BackendRefusal | UnansweredBooking {
	const { success, reason, message, message_localized } = reply;
	const isRefusal = success === false || reason || (!success && (message || message_localized));
	return isRefusal ? new BackendRefusal(reply) : new UnansweredBooking();
}

/** An earlier request has booked with the same payment, and its reply got lost. */
const isUsedUp = ({ reply }: BackendRefusal) =>
	/already been captured/i.test(`${reply.message} ${reply.reason}`);

/** Classifies an error after the request was sent. Time-outs reported by servers have no status. */
export function bookingFailure(error: unknown): unknown {
	const status = getErrorStatus(error) ?? 0;
	const isRefusal =
		error instanceof BackendRefusal ? !isUsedUp(error) : status >= 400 && status < 500;
	return isRefusal ? error : new UnansweredBooking(Object(error).message);
}
