/** What every reply may carry beside the operation's own fields. */
export type ApiResponse = {
	/** Only false means a failure. */
	success?: boolean;
	message?: string;
	/** The same in the user's language. */
	message_localized?: string;
	/** How long the server took. */
	duration?: number;
};

/** A reply that says of itself that it failed; one that says nothing did not. */
export const isErrorResponse = (reply: object) => 'success' in reply && !reply.success;
