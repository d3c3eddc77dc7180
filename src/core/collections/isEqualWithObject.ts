import isEqual from 'fast-deep-equal';

/** Deep equality of what two records say; their handlers are new at each drawing. */
export const isEqualWithObject = (a: object, b: object) =>
	isEqual(withoutFunctions(a), withoutFunctions(b));

const withoutFunctions = (record: object) =>
	Object.fromEntries(Object.entries(record).filter(([, value]) => typeof value !== 'function'));
