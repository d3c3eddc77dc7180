interface Texts {
	keys: () => string[];
	get: (key: string) => string | null;
	/** Throws when the storage is full. */
	set: (key: string, value: string) => void;
	remove: (key: string) => void;
}

/** If the browser blocks its storage, texts are kept in memory. */
function openStorage(): Texts {
	try {
		localStorage.getItem('');
		return {
			keys: () => Object.keys(localStorage),
			get: (key) => localStorage.getItem(key),
			set: (key, value) => localStorage.setItem(key, value),
			remove: (key) => localStorage.removeItem(key),
		};
	} catch {
		const texts = new Map<string, string>();
		return {
			keys: () => [...texts.keys()],
			get: (key) => texts.get(key) ?? null,
			set: (key, value) => texts.set(key, value),
			remove: (key) => texts.delete(key),
		};
	}
}

const storage = openStorage();

/** A store in the browser's local storage. The prefix separates its keys from other stores. */
export function createBrowserStore(name: string): Texts {
	const prefix = `${name}:`;
	return {
		keys: () =>
			storage
				.keys()
				.filter((key) => key.startsWith(prefix))
				.map((key) => key.slice(prefix.length)),
		get: (key) => storage.get(prefix + key),
		set: (key, value) => storage.set(prefix + key, value),
		remove: (key) => storage.remove(prefix + key),
	};
}
