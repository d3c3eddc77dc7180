/*
 * Keeps the system's splash screen up until `hide`, which fades it over 250 milliseconds.
 */
import * as SplashScreen from 'expo-splash-screen';
import type { Splash } from '../contracts/Screen';

export const splash: Splash = {
	hold() {
		SplashScreen.setOptions({ fade: true, duration: 250 });
		SplashScreen.preventAutoHideAsync();
	},
	hide: () => SplashScreen.hideAsync(),
};
