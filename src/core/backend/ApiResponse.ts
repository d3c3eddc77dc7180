/** What every reply may carry beside the operation's own fields. */
export type ApiResponse = {
	/** Only false means a failure. */
	success?: boolean;
	message?: string;
	/** The same in the user's language. */
	message_localized?: string;
	/** Stands in for a message with some operations. */
	reason?: string | null;
	/** How long the server took. */
	duration?: number;
};

/** A reply that says of itself that it failed; one that says nothing did not. */
export const isErrorResponse = ({ success }: ApiResponse) => success === false;

/** The backend has understood a request and said no. The message is what it tells the traveller; it may be empty. */
export class BackendRefusal extends Error {
	constructor(readonly reply: ApiResponse) {
		super(reply.message_localized || reply.message || reply.reason || '');
	}
}

/**
 * The reply, unless it is a refusal. With `mustConfirm` it has to say that it succeeded: for what must not count as
 * done when the answer was cut off.
 */
export function acceptReply<Reply extends ApiResponse>(
	reply: Reply,
	{ mustConfirm = false } = {},
): Reply {
	if (isErrorResponse(reply)) throw new BackendRefusal(reply);
	// Without a message popups have their own words for it.
	if (mustConfirm && !reply.success) throw new Error();
	return reply;
}
