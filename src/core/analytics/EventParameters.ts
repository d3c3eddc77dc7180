/** Parameters of one analytics event; a value that is absent isn't sent. */
export type EventParameters = Record<string, unknown>;
