// What is in a reply may be missing, null, or a number where a text belongs.

type Fields = Readonly<Record<string, unknown>>;

const isRecord = (value: unknown): value is Fields =>
	typeof value === 'object' && value !== null && !Array.isArray(value);

export const isMissing = (value: unknown) => value === undefined || value === null;

export const fieldsOf = (value: unknown): Fields => (isRecord(value) ? value : {});

export const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** An empty text says nothing. */
export const textOf = (value: unknown): string | undefined =>
	typeof value === 'string' || typeof value === 'number' ? String(value) || undefined : undefined;

export const textsOf = (value: unknown) => listOf(value).flatMap((one) => textOf(one) ?? []);

export function numberOf(value: unknown): number | undefined {
	const number = Number.parseFloat(textOf(value) ?? '');
	return Number.isNaN(number) ? undefined : number;
}

/** The fields of `news` in place of the earlier ones; a list is replaced as a whole, and what is missing stays. */
export function updated(earlier: unknown, news: unknown): unknown {
	if (isMissing(news)) return earlier;
	if (!isRecord(earlier) || !isRecord(news)) return news;
	const changes = Object.entries(news).map(([name, value]) => [
		name,
		updated(earlier[name], value),
	]);
	return { ...earlier, ...Object.fromEntries(changes) };
}
