// Readers for fields of replies, which may be missing, null or of the wrong type.

type Fields = Readonly<Record<string, unknown>>;

const isRecord = (value: unknown): value is Fields =>
	typeof value === 'object' && value !== null && !Array.isArray(value);

export const isMissing = (value: unknown) => value === undefined || value === null;

export const fieldsOf = (value: unknown): Fields => (isRecord(value) ? value : {});

/** PHP sends a list with gaps as an object. */
export const listOf = (value: unknown): unknown[] =>
	Array.isArray(value) ? value : Object.values(fieldsOf(value));

/** Undefined for an empty text. */
export const textOf = (value: unknown): string | undefined =>
	typeof value === 'string' || typeof value === 'number' ? String(value) || undefined : undefined;

export const textsOf = (value: unknown) => listOf(value).flatMap((one) => textOf(one) ?? []);

/** Reads numbers and numeric texts. The whole text has to be a number: "1,234.50" is not 1. */
export function numberOf(value: unknown): number | undefined {
	const number = typeof value === 'string' && value.trim() ? Number(value) : value;
	return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
}

export const numbersOf = (value: unknown) => listOf(value).flatMap((one) => numberOf(one) ?? []);

/**
 * Flags may also be sent as 1 and 0, or as texts; PHP writes false as an empty one. Undefined if
 * missing, so that each flag can have its own default.
 */
export const flagOf = (value: unknown): boolean | undefined =>
	isMissing(value) ? undefined : !['', '0', 'false'].includes(String(value).toLowerCase());

/** The members of a record that are numbers. */
export function numbersIn(value: unknown): Readonly<Record<string, number>> {
	const numbers: Record<string, number> = {};
	for (const [name, member] of Object.entries(fieldsOf(value))) {
		const number = numberOf(member);
		if (number !== undefined) numbers[name] = number;
	}
	return numbers;
}

/** Merges `news` into the earlier value. Lists are replaced as a whole, missing fields stay. */
export function updated(earlier: unknown, news: unknown): unknown {
	if (isMissing(news)) return earlier;
	if (!isRecord(earlier) || !isRecord(news)) return news;
	const changes = Object.entries(news).map(([name, value]) => [
		name,
		updated(earlier[name], value),
	]);
	return { ...earlier, ...Object.fromEntries(changes) };
}
