import {
	type BookingEnding,
	type BookingStatusTrace,
	endingOf,
	overdueEnding,
} from './bookingEnding';

/** A booking that was sent and hasn't ended. */
export interface BookingProgress {
	/** When the booking was sent; milliseconds, like all times here. */
	since: number;
	traces: readonly BookingStatusTrace[];
	/** The bank's page that was opened last, and the index of the trace that asked for it. */
	verification?: { place: number; url: string };
}

export interface NextStep {
	progress: BookingProgress;
	/** The bank's page to open now. */
	opens?: string;
	/** The bank's check is over, so its page can be closed. */
	closesPage: boolean;
	/** Absent while polling has to go on. */
	ending?: BookingEnding;
}

/** How long to poll for the result of a booking. */
const PATIENCE = 15 * 60_000;

/**
 * Decides the next step after a poll; `answer` is undefined if it failed. Each reply repeats all
 * earlier traces, so only the last decisive one counts.
 */
export function followBooking(
	before: BookingProgress,
	answer: readonly BookingStatusTrace[] | undefined,
	now: number,
): NextStep {
	const traces = answer ?? before.traces;
	const progress = { ...before, traces };
	const decisive = traces.findLast((trace) => trace.type === '3ds' || endingOf(trace));
	const isOverdue = now - before.since >= PATIENCE;
	const ending = (decisive && endingOf(decisive)) ?? (isOverdue ? overdueEnding() : undefined);
	if (ending) return { progress, ending, closesPage: true };

	const last = traces.at(-1);
	if (last?.type !== '3ds') return { progress, closesPage: last !== undefined };
	const verification = { place: traces.length - 1, url: last.data?.url ?? '' };
	const { place, url } = before.verification ?? {};
	const isKnown = place === verification.place && url === verification.url;
	if (isKnown || !/^https?:/i.test(verification.url)) return { progress, closesPage: false };
	return { progress: { ...progress, verification }, opens: verification.url, closesPage: false };
}
