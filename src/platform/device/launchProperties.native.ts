import type { LaunchProperties } from '../contracts/AppState';

export const launchProperties: LaunchProperties = {
	// Phones without Google services have their own build.
	isGMS: process.env.EXPO_PUBLIC_WITHOUT_GOOGLE_SERVICES !== 'true',
	// Background messages run as a separate task, which never renders the app.
	isHeadless: false,
};
