import type { HttpReply } from '@/platform/contracts/Http';

/** Marks texts that are for developers and never shown. */
export const TARVOLIN_NETWORKING_ERROR_PREFIX = 'TVL Request Error: ';

/** The server answered with a status that means failure. */
export class TarvolinInternalError extends Error {
	constructor(
		readonly response: HttpReply,
		message = `${TARVOLIN_NETWORKING_ERROR_PREFIX}${response.status}`,
	) {
		super(message);
	}
}
