import type { RequestType } from './operations';

type HandOver = (signal: AbortSignal) => Promise<void>;

/** How long requests wait for a session, in milliseconds. */
const patience = 3_000;

let sessionStart: Promise<void> = Promise.resolve();

/** Lets all requests wait until the attempt to start a session has ended, but only briefly. */
export function holdRequests(attempt: Promise<void>): void {
	sessionStart = new Promise<void>((goOn) => {
		const timer = setTimeout(goOn, patience);
		attempt
			.catch(() => {})
			.finally(() => {
				clearTimeout(timer);
				goOn();
			});
	});
}

let handOver: HandOver | undefined;
let cancellation = new AbortController();
let running: Promise<void> | undefined;
let wasMissed = false;

/**
 * Gives the backend the cookie by which it knows a signed-in user. Requests wait briefly for the
 * first attempt. Later ones are sent anyway, and each starts another attempt until one succeeds.
 * `onLateSuccess` then repeats the requests that were refused. Rejects if the first attempt fails.
 */
export function handOverSession(send: HandOver, onLateSuccess: () => void): Promise<void> {
	cancelHandOver();
	wasMissed = false;
	handOver = async (signal) => {
		await send(signal);
		if (signal.aborted) return;
		handOver = undefined;
		if (wasMissed) onLateSuccess();
	};
	const attempt = tryHandOver();
	holdRequests(attempt);
	return attempt;
}

/** Called on sign-out and sign-in, so that a late reply can't restore the previous session. */
export function cancelHandOver(): void {
	cancellation.abort();
	cancellation = new AbortController();
	handOver = undefined;
	running = undefined;
}

function tryHandOver(): Promise<void> {
	if (!handOver) return Promise.resolve();
	const { signal } = cancellation;
	running ??= handOver(signal).catch((error) => {
		if (!signal.aborted) running = undefined;
		throw error;
	});
	return running;
}

/** At a sign-out, open screens load again just before the next session is started. */
async function latestStart(): Promise<void> {
	const awaited = sessionStart;
	await awaited;
	if (awaited !== sessionStart) await latestStart();
}

/** Called before each request. Returns whether the backend knows the user's session. */
export async function isSessionHandedOver(type: RequestType): Promise<boolean> {
	// The anonymous login is what the others wait for.
	if (type !== 'AUTH_PSEUDO_LOGIN') await latestStart();
	tryHandOver().catch(() => {});
	if (handOver) wasMissed = true;
	return !handOver;
}
