export type RealtimeLog = {
	/** Adds a record under a key that the database makes up, and fails when it isn't stored. */
	push(path: string, record: Readonly<Record<string, unknown>>): Promise<void>;
};
