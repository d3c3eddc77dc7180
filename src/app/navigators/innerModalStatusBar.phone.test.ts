/*
 * Checks that the status bar of a focused screen follows the phone's colour scheme. The native
 * appearance module is replaced by a stub that starts out light, and the change to dark is emitted
 * as a device event after the screen has gained focus.
 */
import { DeviceEventEmitter, NativeModules, Platform, processColor } from 'react-native';
import { Config } from '@/core/config/Config';
import { Roles } from '@/ui/theme/theme';
import { statusBarListeners } from './innerModalStatusBar';

test('the status bar of an open screen turns dark with the phone', async () => {
	NativeModules.Appearance = {
		addListener() {},
		getColorScheme: () => 'light',
		removeListeners() {},
	};
	jest.spyOn(Config, 'getBooleanValue').mockReturnValue(true);
	statusBarListeners({ route: { name: 'Auth', key: 'Auth-1' } }).focus?.();
	DeviceEventEmitter.emit('appearanceChanged', { colorScheme: 'dark' });
	// The system's bar only changes at the end of the frame.
	await new Promise(setImmediate);
	// Only the last colour counts, since focusing the screen may already have set the light one.
	const { lastCall } = NativeModules.StatusBarManager.setColor.mock;
	// On iPhones the bar is transparent.
	expect(lastCall?.[0]).toBe(
		Platform.OS === 'android' ? processColor(Roles.dark.surface) : undefined,
	);
});
