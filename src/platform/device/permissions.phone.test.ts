/*
 * Checks that both methods answer "unavailable" without looking up the permission when the build's
 * setting is off.
 */
import ExpoConstants from 'expo-constants';
import * as Tracking from 'expo-tracking-transparency';
import { permissions } from './permissions';

test('a build that never asks for tracking does not even look the permission up', async () => {
	const look = jest.spyOn(Tracking, 'getTrackingPermissionsAsync');
	// Works after the import because the setting is read at each call.
	jest.replaceProperty(ExpoConstants.expoConfig?.extra?.settings, 'asksForTracking', false);
	expect(await permissions.check('tracking')).toBe('unavailable');
	expect(await permissions.request('tracking')).toBe('unavailable');
	expect(look).not.toHaveBeenCalled();
});
