import CookieManager from '@preeternal/react-native-cookie-manager';
import type { Cookies } from '../contracts/Network';

export const cookies: Cookies = {
	async set(origin, { domain, expires, ...cookie }) {
		// Cookies can't be limited to a port, which development servers have.
		const host = domain.replace(/:\d+$/, '');
		// Without the dot, iPhones don't send the cookie to subdomains, such as "www".
		const isSubdomain = !origin.endsWith(`//${domain}`);
		await CookieManager.set(origin, {
			...cookie,
			domain: isSubdomain ? `.${host}` : host,
			expires: new Date(expires).toISOString(),
		});
	},
};
