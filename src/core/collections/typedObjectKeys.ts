/** The keys of a record whose fields are all known. */
export const typedObjectKeys = <Keys extends string>(record: Partial<Record<Keys, unknown>>) =>
	Object.keys(record) as Keys[];
