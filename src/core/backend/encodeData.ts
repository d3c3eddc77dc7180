/** Undefined values are left out; null is sent as "null". */
type FormValue = string | number | boolean | null | undefined | readonly FormValue[] | FormRecord;

export type FormRecord = { readonly [name: string]: FormValue };

/** Characters that the backend misreads unless they are encoded. */
const encode = (text: string) =>
	encodeURIComponent(text).replace(
		/[!'()*~]/g,
		(character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
	);

function pairs(name: string, value: FormValue): string[] {
	if (value === undefined) return [];
	if (value === null || typeof value !== 'object') return [`${encode(name)}=${encode(`${value}`)}`];
	if (Array.isArray(value) && value.length === 0) return [encode(`${name}[]`)];
	return Object.entries(value).flatMap(([key, member]) => pairs(`${name}[${key}]`, member));
}

/**
 * Form encoding for queries and bodies as the backend reads it: blanks as "%20", members as
 * "name[member]".
 */
export function encodeData(data: FormRecord): string {
	return Object.entries(data)
		.flatMap(([name, value]) => pairs(name, value))
		.join('&');
}

/** An empty query still adds a "?". */
export function buildUrl(address: string, query?: FormRecord): string {
	return query ? `${address}?${encodeData(query)}` : address;
}
