import type { Cookies } from './contracts/Network';
import { journal } from './journal';

export const cookies: Cookies = {
	async set(origin, { name, value, path, expires }) {
		journal.write('cookies', 'set', { origin, name, expires });
		// No domain: a page may only set cookies of its own host, which also serves the backend.
		const until = new Date(expires).toUTCString();
		// biome-ignore lint/suspicious/noDocumentCookie: the Cookie Store API is missing in Safari and Firefox.
		document.cookie = `${name}=${encodeURIComponent(value)}; path=${path}; expires=${until}; SameSite=Lax`;
	},
};
