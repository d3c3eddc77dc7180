/** A part of the browser's storage of its own: it survives a reload and no other store sees its keys. */
export function createBrowserStore(name: string) {
	const prefix = `${name}:`;
	return {
		keys: () =>
			Object.keys(localStorage)
				.filter((key) => key.startsWith(prefix))
				.map((key) => key.slice(prefix.length)),
		get: (key: string) => localStorage.getItem(prefix + key),
		set: (key: string, value: string) => localStorage.setItem(prefix + key, value),
		remove: (key: string) => localStorage.removeItem(prefix + key),
	};
}
