type HandOver = (signal: AbortSignal) => Promise<void>;

/** Milliseconds for which requests wait for the first attempt. */
const patience = 3_000;

let handOver: HandOver | undefined;
let cancellation = new AbortController();
let running: Promise<void> | undefined;
let firstAttempt: Promise<void> = Promise.resolve();
let wasMissed = false;

/**
 * The backend knows a signed-in user by a cookie, which `send` gets. Requests wait a moment for the
 * first attempt. Later ones go ahead, and each begins another beside it until one has succeeded;
 * `onLateSuccess` then asks again for what has been refused. Fails with the first attempt.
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
	firstAttempt = new Promise<void>((goOn) => {
		const timer = setTimeout(goOn, patience);
		attempt
			.catch(() => {})
			.finally(() => {
				clearTimeout(timer);
				goOn();
			});
	});
	return attempt;
}

/** A late answer must not bring back the session of someone who has signed out, or in as another, meanwhile. */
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

/** For each request, before it is sent: whether the backend knows the user by now. */
export async function isSessionHandedOver(): Promise<boolean> {
	await firstAttempt;
	tryHandOver().catch(() => {});
	if (handOver) wasMissed = true;
	return !handOver;
}
