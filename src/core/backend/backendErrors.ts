import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { HttpReply } from '@/platform/contracts/Network';

/** Messages of errors that mean: no usable connection. */
export const INVALID_SERVER_RESPONSES = ['Network request failed', 'Timeout'];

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

/** The HTTP status behind a failed request; undefined when no reply came. */
export const getErrorStatus = (error: unknown) =>
	error instanceof TarvolinInternalError ? error.response.status : undefined;

/** What a popup may say about a failure: the backend's own words, never those of a program. */
export function printableErrorMessage(error: unknown, fallback = ''): string {
	const { offline, somethingWentWrong } = LocalizedStrings.errors;
	const text = (error instanceof Error && error.message) || fallback;
	if (INVALID_SERVER_RESPONSES.includes(text)) return offline;
	return !text || isTechnical(error) || text.includes(TARVOLIN_NETWORKING_ERROR_PREFIX)
		? somethingWentWrong
		: text;
}

/** The server answered with a failure, or with something that can't be read or lacks a part. */
const isTechnical = (error: unknown) =>
	getErrorStatus(error) !== undefined || error instanceof SyntaxError || error instanceof TypeError;
