import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** Fields that any reply may have besides the operation's own. */
export type ApiResponse = {
	/** Only false means a failure; undefined doesn't. */
	success?: boolean;
	message?: string;
	/** `message` in the user's language. */
	message_localized?: string;
	/** Some operations send this in place of a message. */
	reason?: string | null;
	/** Processing time on the server. */
	duration?: number;
};

export const isErrorResponse = ({ success }: ApiResponse) => success === false;

/** The backend refused a request. The message is for the traveller and may be empty. */
export class BackendRefusal extends Error {
	constructor(readonly reply: ApiResponse) {
		super(reply.message_localized || reply.message || reply.reason || '');
	}
}

/** The backend's reason for a refusal, or `fallback` if it gives none and for other errors. */
export const failureText = (
	error: unknown,
	fallback = LocalizedStrings.errors.somethingWentWrong,
): string => (error instanceof BackendRefusal && error.message) || fallback;

/**
 * Returns the reply, or throws if it is a refusal. With `mustConfirm`, `success` has to be true:
 * use it where a truncated reply must not count as done.
 */
export function acceptReply<Reply extends ApiResponse>(
	reply: Reply,
	{ mustConfirm = false } = {},
): Reply {
	if (isErrorResponse(reply)) throw new BackendRefusal(reply);
	// Without a message, popups show a default text.
	if (mustConfirm && !reply.success) throw new Error();
	return reply;
}
