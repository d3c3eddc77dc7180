/*
 * Sends a request with `fetch` and replaces any failure, of the request or of reading its body,
 * with one of two fixed errors.
 */
import type { HttpReply, HttpRequest } from '../contracts/Network';

/** Browsers have different messages for a lost connection and a cancellation. */
const inOneLanguage = (signal: AbortSignal | undefined) => {
	// Goes by the signal and not by the caught value, since an abort reason can be anything, even
	// a string.
	const error = new Error(signal?.aborted ? 'Aborted' : 'Network request failed');
	if (signal?.aborted) error.name = 'AbortError';
	return error;
};

export async function sendRequest(url: string, request: HttpRequest): Promise<HttpReply> {
	const translated = async <Result>(work: () => Promise<Result>) => {
		try {
			return await work();
		} catch {
			throw inOneLanguage(request.signal);
		}
	};
	// Cookies go along only to the page's own origin.
	const reply = await translated(() => fetch(url, { ...request, credentials: 'same-origin' }));
	return {
		status: reply.status,
		statusText: reply.statusText,
		url: reply.url,
		headers: reply.headers,
		// Wrapped as well, because the connection can still break after `fetch` has resolved with
		// the headers.
		text: () => translated(() => reply.text()),
	};
}
