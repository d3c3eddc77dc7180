import CookieManager from '@react-native-cookies/cookies';
import type { Cookies } from './contracts/Cookies';

export const cookies: Cookies = {
	async set(origin, cookie) {
		await CookieManager.set(origin, { ...cookie, version: '1' });
	},
};
