/*
 * Sends one request under a time limit, with the timer and the caller's signal joined in one
 * cancellation.
 */
import type { HttpReply, HttpRequest } from '@/platform/contracts/Http';
import { http } from '@/platform/http';

/** Sends once. The time covers the whole reply, body included; then the request is cancelled. */
export async function sendWithin(
	milliseconds: number,
	url: string,
	request: HttpRequest,
): Promise<HttpReply> {
	const cancellation = new AbortController();
	const cancel = () => cancellation.abort();
	let isTimeUp = false;
	const timer = setTimeout(() => {
		isTimeUp = true;
		cancel();
	}, milliseconds);
	// A signal that has already aborted fires no further event, so the listener alone would miss
	// it.
	if (request.signal?.aborted) cancel();
	request.signal?.addEventListener('abort', cancel);
	try {
		const reply = await http.send(url, { ...request, signal: cancellation.signal });
		// Read here, while the timer still runs; `text()` then returns the stored body.
		const body = await reply.text();
		return { ...reply, text: async () => body };
	} catch (error) {
		// Both causes abort the same controller, and only the flag tells them apart.
		throw isTimeUp ? new Error('Timeout') : error;
	} finally {
		clearTimeout(timer);
		request.signal?.removeEventListener('abort', cancel);
	}
}
