/*
 * Checks which domain and expiry reach the cookie manager, which is mocked, so that nothing is
 * stored.
 */
import CookieManager from '@preeternal/react-native-cookie-manager';
import { cookies } from './cookies';

jest.mock('@preeternal/react-native-cookie-manager', () => ({ set: jest.fn() }));

// In the third row, the origin ends with the domain including its port, so no dot is added
// although the port is dropped.
test.each([
	['https://travel.example', 'travel.example', 'travel.example'],
	['https://www.travel.example', 'travel.example', '.travel.example'],
	['http://10.0.0.2:4200', '10.0.0.2:4200', '10.0.0.2'],
])('a cookie of %s for %s reaches that site', async (origin, domain, sent) => {
	const cookie = { name: 'session', value: 'abc', path: '/' };
	await cookies.set(origin, { ...cookie, domain, expires: '2030-01-31' });
	// A date without a time is read as UTC, so this holds in any time zone.
	expect(CookieManager.set).toHaveBeenLastCalledWith(origin, {
		...cookie,
		domain: sent,
		expires: '2030-01-31T00:00:00.000Z',
	});
});
