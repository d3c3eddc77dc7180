/**
 * Copies facts with "…" in place of URL queries and of values whose names match the list.
 * withoutSecrets judges by name and leaves the rest to clean, which calls it again for nested
 * objects.
 */
const secretName = 'session|token|tiny|password|secret|cookie|authorization|card|cvc|cvv';
/**
 * With a g flag, test() would start the next name at the last match's position.
 */
const secretKey = new RegExp(secretName, 'i');
const secretInJson = new RegExp(`("[^"]*(?:${secretName})[^"]*"\\s*:\\s*)("[^"]*"|\\d+)`, 'gi');
const urlQuery = /([a-z][a-z0-9+.-]*:\/\/[^\s"'<>?#]*)\?[^\s"'<>#]*/gi;

const cleanText = (text: string) => text.replace(urlQuery, '$1?…').replace(secretInJson, '$1"…"');

type Facts = Readonly<Record<string, unknown>>;

/** A copy that may be shown to anyone: no URL queries, and nothing under a name that promises a secret. */
export const withoutSecrets = (facts: Facts): Facts =>
	Object.fromEntries(
		Object.entries(facts).map(([name, value]) => [
			name,
			secretKey.test(name) && value != null && typeof value !== 'boolean' ? '…' : clean(value),
		]),
	);

function clean(value: unknown): unknown {
	if (typeof value === 'string') return cleanText(value);
	// An error's message isn't enumerable, so spreading would lose it.
	if (value instanceof Error) return cleanText(`${value.name}: ${value.message}`);
	if (Array.isArray(value)) return value.map(clean);
	return typeof value === 'object' && value !== null ? withoutSecrets({ ...value }) : value;
}
