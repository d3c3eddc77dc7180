import CookieManager from '@preeternal/react-native-cookie-manager';
import type { Cookies } from './contracts/Network';

export const cookies: Cookies = {
	async set(origin, { domain, expires, ...cookie }) {
		await CookieManager.set(origin, {
			...cookie,
			// Cookies can't be limited to a port, which development servers have.
			domain: domain.replace(/:\d+$/, ''),
			expires: new Date(expires).toISOString(),
		});
	},
};
