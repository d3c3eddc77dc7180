const parts = /^([^?#]*)(?:\?([^#]*))?(?:#(.*))?$/s;

/** By hand: engines differ in what they take for the host of "tarvolin://flights/NYC". */
export function splitAddress(text: string) {
	const [, path = '', query, fragment = ''] = parts.exec(text) ?? [];
	return { path, query: new URLSearchParams(query), fragment };
}
