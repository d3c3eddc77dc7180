import { reportError } from '@/core/errors/reportError';
import type { HttpReply } from '@/platform/contracts/Http';
import type { RequestType } from './operations';
import { TarvolinInternalError } from './TarvolinInternalError';

export const isSuccessful = ({ status }: HttpReply) => status >= 200 && status < 300;

/** The server, or one in front of it, has given up waiting: for the user the same as no answer. */
export const isServerTimeout = ({ status }: HttpReply) => status === 408 || status === 504;

/** Passes a good reply on and turns any other into the error that callers know. */
export function checkStatus(reply: HttpReply, type?: RequestType): HttpReply {
	if (isSuccessful(reply)) return reply;
	if (isServerTimeout(reply)) throw new Error('Timeout');

	// Queries hold session ids and typed addresses, which no report may carry.
	const { status, statusText } = reply;
	const description = JSON.stringify({ status, statusText, url: reply.url.split('?', 1)[0] });
	const report = `${type ? `[${type}] ` : ''}Request error: ${description}`;
	if (status < 500) reportError(report);
	else console.log(report);
	throw new TarvolinInternalError(reply);
}
