import CookieManager from '@preeternal/react-native-cookie-manager';
import type { Cookies } from './contracts/Cookies';

export const cookies: Cookies = {
	async set(origin, { expires, ...cookie }) {
		await CookieManager.set(origin, { ...cookie, expires: new Date(expires).toISOString() });
	},
};
