/*
 * Passes Expo's screenshot events to a listener until the returned function is called.
 */
import { addScreenshotListener } from 'expo-screen-capture';
import type { Screenshots } from '../contracts/Screen';

export const screenshots: Screenshots = {
	onTaken(listener) {
		const subscription = addScreenshotListener(listener);
		return () => subscription.remove();
	},
};
