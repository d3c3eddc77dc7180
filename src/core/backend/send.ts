import { avoidGMS } from '@/core/device/avoidGMS';
import { reportError } from '@/core/errors';
import type { HttpReply, HttpRequest } from '@/platform/contracts/Network';
import { http } from '@/platform/network/http';
import { performanceTrace } from '@/platform/services/performanceTrace';
import { TarvolinInternalError } from './backendErrors';
import type { RequestType } from './operations';

const isSuccessful = ({ status }: HttpReply) => status >= 200 && status < 300;

/** The server or its proxy timed out: treated like a lost connection. */
const isServerTimeout = ({ status }: HttpReply) => status === 408 || status === 504;

/** Returns a successful reply and throws for any other. */
export function checkStatus(reply: HttpReply, type?: RequestType): HttpReply {
	if (isSuccessful(reply)) return reply;
	if (isServerTimeout(reply)) throw new Error('Timeout');

	// Query strings hold session ids and typed addresses: keep them out of reports.
	const { status, statusText } = reply;
	const description = JSON.stringify({ status, statusText, url: reply.url.split('?', 1)[0] });
	const report = `${type ? `[${type}] ` : ''}Request error: ${description}`;
	if (status < 500) reportError(report);
	else console.log(report);
	throw new TarvolinInternalError(reply);
}

/** Sends once. The timeout covers the whole reply with its body, then cancels the request. */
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
	if (request.signal?.aborted) cancel();
	request.signal?.addEventListener('abort', cancel);
	try {
		const reply = await http.send(url, { ...request, signal: cancellation.signal });
		const body = await reply.text();
		return { ...reply, text: async () => body };
	} catch (error) {
		throw isTimeUp ? new Error('Timeout') : error;
	} finally {
		clearTimeout(timer);
		request.signal?.removeEventListener('abort', cancel);
	}
}

/**
 * The second attempt starts after 0.4 s, each further one after twice the time. The random part
 * spreads phones that failed at the same moment.
 */
const delayAfter = (attempts: number) => 2 ** (attempts + 1) * 100 * (1 + Math.random() / 5);

const failure = (reply: HttpReply, attempts: number) =>
	isServerTimeout(reply)
		? new Error('Timeout')
		: new TarvolinInternalError(
				reply,
				`_fetchWithRetries: Still no successful response after ${attempts} retries, giving up.`,
			);

/** Sends again after any failure except a cancellation. */
export async function sendWithRetries(
	retries: number,
	milliseconds: number,
	url: string,
	request: HttpRequest,
): Promise<HttpReply> {
	for (let attempts = 1; ; attempts++) {
		const startedAt = performance.now();
		const isLast = attempts > retries;
		try {
			const reply = await sendWithin(milliseconds, url, request);
			if (isSuccessful(reply)) return reply;
			if (isLast) throw failure(reply, attempts);
		} catch (error) {
			if (isLast || request.signal?.aborted) throw error;
		}
		const rest = startedAt + delayAfter(attempts) - performance.now();
		await new Promise((resolve) => setTimeout(resolve, rest));
	}
}

const ignoreFailure = () => {};

/** Records the duration of a request. A failure to measure doesn't fail the request. */
export async function measured(
	url: string,
	request: HttpRequest,
	send: () => Promise<HttpReply>,
): Promise<HttpReply> {
	if (avoidGMS()) return send();
	const [address = url] = url.split('?', 1);
	const trace = performanceTrace.createHttpTrace(address, request.method);
	await trace.start().catch(ignoreFailure);
	const reply = await send();
	const length = Number.parseInt(reply.headers.get('Content-Length') ?? '', 10);
	if (request.body) trace.setRequestPayloadSize(request.body.length);
	trace.setResponseCode(reply.status);
	trace.setResponseContentType(reply.headers.get('Content-Type'));
	trace.setResponsePayloadSize(Number.isNaN(length) ? null : length);
	trace.stop().catch(ignoreFailure);
	return reply;
}
