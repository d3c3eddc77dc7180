/** A value that isn't there is left out; null is sent as "null". */
type FormValue = string | number | boolean | null | undefined | readonly FormValue[] | FormRecord;

export type FormRecord = { readonly [name: string]: FormValue };

/** The backend reads these characters differently when they come bare. */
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

/** Form encoding as the backend reads it, for queries and bodies: blanks as "%20", members as "name[member]". */
export function encodeData(data: FormRecord): string {
	return Object.entries(data)
		.flatMap(([name, value]) => pairs(name, value))
		.join('&');
}

/** A query without members still adds its "?". */
export function buildUrl(address: string, query?: FormRecord): string {
	return query ? `${address}?${encodeData(query)}` : address;
}
