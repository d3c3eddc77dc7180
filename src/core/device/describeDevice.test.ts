/*
 * Checks the values that `describeDevice` derives, not those it copies. Each case spreads a few
 * facts over a plain Android device, so that only the facts under test differ.
 */
import { deviceFacts } from '@/platform/device/deviceFacts';
import { describeDevice } from './describeDevice';

const android = { ...deviceFacts, platform: 'android', isTablet: false, isTV: false } as const;

test.each([
	['14', 14, 0],
	['13.1.2', 13, 1],
])('reads the versions out of %s', (osVersion, major, minor) => {
	expect(describeDevice({ ...android, osVersion })).toMatchObject({
		platformMajorVersionIOS: major,
		platformMinorVersionIOS: minor,
	});
});

test.each([
	['a small phone', {}, true],
	['a small Android tablet', { isTablet: true }, true],
	['an iPad', { isTablet: true, platform: 'ios' }, false],
	['a TV', { isTV: true }, false],
	['a flat window', { window: { width: 800, height: 340 } }, true],
	['a usual phone', { window: { width: 411.4, height: 867.7 } }, false],
] as const)('%s', (_, facts, isNarrow) => {
	// 320 is below the limit of 350, so a case is narrow unless its own facts prevent it. The flat
	// window is narrow by its height, 340.
	const small = { ...android, window: { width: 320, height: 568 } };

	expect(describeDevice({ ...small, ...facts }).isNarrow).toBe(isNarrow);
});

test.each([
	['AR', 'AR'],
	['419', 'US'],
])('with the region %s, the country is %s', (country, expected) => {
	expect(describeDevice({ ...android, country }).country).toBe(expected);
});

test('the window is measured in whole points', () => {
	const window = { width: 411.4, height: 867.7 };

	expect(describeDevice({ ...android, window }).screen).toMatchObject({ width: 411, height: 867 });
});

// The facts are changed after the device was described. This passes only while `timezone` is a
// getter on the same object; a copied value would still be New York.
test('the time zone is that of the place where the phone is now', () => {
	const facts = { ...android, timeZone: 'America/New_York' };
	const device = describeDevice(facts);
	facts.timeZone = 'Asia/Tokyo';
	expect(device.timezone).toBe('Asia/Tokyo');
});
