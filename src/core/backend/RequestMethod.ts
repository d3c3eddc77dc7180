/**
 * Gives the HTTP verbs as constants and as a type.
 */
export const RequestMethod = { get: 'GET', post: 'POST', put: 'PUT', delete: 'DELETE' } as const;

export type RequestMethod = (typeof RequestMethod)[keyof typeof RequestMethod];
