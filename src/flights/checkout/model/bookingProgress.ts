import {
	type BookingEnding,
	type BookingStatusTrace,
	endingOf,
	overdueEnding,
} from './bookingEnding';

/** A booking that was sent and hasn't ended. */
export interface BookingProgress {
	/** When it was sent, in milliseconds like all times here. */
	since: number;
	traces: readonly BookingStatusTrace[];
	/** The bank's page that was opened last, and the place of the trace that asked for it. */
	verification?: { place: number; url: string };
}

export interface NextStep {
	progress: BookingProgress;
	/** The bank's page to open now. */
	opens?: string;
	/** The bank has its answer: a page that is still open goes. */
	closesPage: boolean;
	/** Absent: ask again. */
	ending?: BookingEnding;
}

/** How long the app asks what became of a booking. */
const PATIENCE = 15 * 60_000;

/**
 * What happens next after an answer with all traces so far, or after none came. Each answer brings the old
 * traces again, so only the last one that means something counts.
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
