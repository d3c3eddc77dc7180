import type { LaunchProperties } from './contracts/AppState';

export const launchProperties: LaunchProperties = {
	// Phones without Google services get a build of their own.
	isGMS: process.env.EXPO_PUBLIC_WITHOUT_GOOGLE_SERVICES !== 'true',
	// Background messages run as a task of their own, which never mounts the app.
	isHeadless: false,
};
