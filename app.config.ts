import type { ExpoConfig } from 'expo/config';

// Everything a build may set: the defaults run the app against its own demo backend.
const setting = (name: string, fallback: string) => process.env[`TARVOLIN_${name}`] ?? fallback;

const config: ExpoConfig = {
	name: 'Tarvolin',
	slug: 'tarvolin',
	scheme: 'tarvolin',
	version: '1.0.0',
	orientation: 'default',
	userInterfaceStyle: 'automatic',
	platforms: ['ios', 'android', 'web'],
	ios: { bundleIdentifier: setting('APP_ID', 'com.tarvolin.app'), supportsTablet: true },
	android: { package: setting('APP_ID', 'com.tarvolin.app') },
	web: { bundler: 'metro', output: 'single' },
	experiments: { reactCompiler: true },
};

export default config;
