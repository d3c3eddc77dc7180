/** A reply that says of itself that it failed; one that says nothing did not. */
export const isErrorResponse = (reply: object) => 'success' in reply && !reply.success;
