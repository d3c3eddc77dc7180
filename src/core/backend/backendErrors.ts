import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { HttpReply } from '@/platform/contracts/Network';

/** Error messages that mean: no usable connection. */
export const INVALID_SERVER_RESPONSES = ['Network request failed', 'Timeout'];

/** Whether no reply came, mostly because there was no connection. Trying again may help. */
export const isConnectionLost = (error: unknown): error is Error =>
	error instanceof Error && INVALID_SERVER_RESPONSES.includes(error.message);

/** Prefix of error messages for developers, which are never shown to travellers. */
export const TARVOLIN_NETWORKING_ERROR_PREFIX = 'TVL Request Error: ';

/** Thrown when the HTTP status means failure. */
export class TarvolinInternalError extends Error {
	constructor(
		readonly response: HttpReply,
		message = `${TARVOLIN_NETWORKING_ERROR_PREFIX}${response.status}`,
	) {
		super(message);
	}
}

/** The HTTP status of a failed request; undefined when there was no reply. */
export const getErrorStatus = (error: unknown) =>
	error instanceof TarvolinInternalError ? error.response.status : undefined;

/**
 * Says that there is no connection or that the server has failed. Undefined for all other errors,
 * such as a refusal.
 */
export function outageText(error: unknown): string | undefined {
	if (isConnectionLost(error)) return LocalizedStrings.errors.offline;
	const hasFailed = (getErrorStatus(error) ?? 0) >= 500 || error instanceof SyntaxError;
	return hasFailed ? LocalizedStrings.alerts.serverError : undefined;
}

/** The text that a popup shows for an error: the backend's message, never a technical one. */
export function printableErrorMessage(error: unknown, fallback = ''): string {
	const { offline, somethingWentWrong } = LocalizedStrings.errors;
	const text = (error instanceof Error && error.message) || fallback;
	if (INVALID_SERVER_RESPONSES.includes(text)) return offline;
	return !text || isTechnical(error) || text.includes(TARVOLIN_NETWORKING_ERROR_PREFIX)
		? somethingWentWrong
		: text;
}

/** Whether the server failed, or its reply couldn't be read or was incomplete. */
const isTechnical = (error: unknown) =>
	getErrorStatus(error) !== undefined || error instanceof SyntaxError || error instanceof TypeError;
