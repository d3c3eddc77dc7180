/*
 * Checks the time limit in force at the moment of sending: more than four minutes on iOS, and 0,
 * which means none, elsewhere.
 */
import { Platform } from 'react-native';
import { http } from './http';

test('iOS doesn’t end a request before the longest booking is over', () => {
	const limits: number[] = [];
	class FakeRequest {
		timeout = 0;
		open() {}
		send() {
			limits.push(this.timeout);
		}
	}
	Object.assign(globalThis, { XMLHttpRequest: FakeRequest });
	// Not awaited, since the fake fires no events and the promise never settles. The limit is
	// recorded before this call returns.
	http.send('https://travel.example', { method: 'POST', headers: {} });
	const fourMinutes = 240_000;
	if (Platform.OS === 'ios') expect(limits[0]).toBeGreaterThan(fourMinutes);
	else expect(limits).toEqual([0]);
});
