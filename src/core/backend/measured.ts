/*
 * Wraps the sending of one request in a performance trace and hands its reply through unchanged;
 * where `avoidGMS()` holds, the request is sent without a trace.
 */
import { avoidGMS } from '@/core/device/avoidGMS';
import type { HttpReply, HttpRequest } from '@/platform/contracts/Http';
import { performanceTrace } from '@/platform/performanceTrace';

const ignoreFailure = () => {};

/** Records how long a request took. Measuring may fail, the request may not for that. */
export async function measured(
	url: string,
	request: HttpRequest,
	send: () => Promise<HttpReply>,
): Promise<HttpReply> {
	if (avoidGMS()) return send();
	// The trace gets the address without its query: `/api/a?x=1` is recorded as `/api/a`.
	const [address = url] = url.split('?', 1);
	const trace = performanceTrace.createHttpTrace(address, request.method);
	await trace.start().catch(ignoreFailure);
	const reply = await send();
	// A missing header is parsed as '' and gives NaN, which is passed on as null below.
	const length = Number.parseInt(reply.headers.get('Content-Length') ?? '', 10);
	if (request.body) trace.setRequestPayloadSize(request.body.length);
	trace.setResponseCode(reply.status);
	trace.setResponseContentType(reply.headers.get('Content-Type'));
	trace.setResponsePayloadSize(Number.isNaN(length) ? null : length);
	trace.stop().catch(ignoreFailure);
	return reply;
}
