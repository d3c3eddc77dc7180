import CookieManager from '@preeternal/react-native-cookie-manager';
import type { Cookies } from './contracts/Network';

export const cookies: Cookies = {
	async set(origin, { domain, expires, ...cookie }) {
		await CookieManager.set(origin, {
			...cookie,
			// The port of a development server belongs to no domain.
			domain: domain.replace(/:\d+$/, ''),
			expires: new Date(expires).toISOString(),
		});
	},
};
