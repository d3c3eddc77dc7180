import { type ConfigPlugin, withPodfile, withSettingsGradle } from 'expo/config-plugins';

/** `expo-updates`, and what only it needs. */
const packages = [
	'expo-updates',
	'expo-updates-interface',
	'expo-eas-client',
	'expo-json-utils',
	'expo-manifests',
	'expo-structured-headers',
];
const list = `[${packages.map((name) => `'${name}'`).join(', ')}]`;

/** What links Expo's packages in its template, and the same without `packages`. */
const podfile = ['use_expo_modules!', `use_expo_modules!(exclude: ${list})`] as const;
const settingsGradle = [
	'expoAutolinking.useExpoModules()',
	`expoAutolinking.exclude = ${list}\nexpoAutolinking.useExpoModules()`,
] as const;

/**
 * Leaves `expo-updates` out of builds without updates. Even switched off, it would bundle the scripts
 * of each release build twice.
 */
const leaveOutUpdates: ConfigPlugin = (config) => {
	const hasUpdates = !!config.updates?.url;
	const link = (contents: string, [all, fewer]: readonly [string, string]) => {
		if (!contents.includes(all)) {
			throw new Error(
				`plugins/leaveOutUpdates.ts no longer fits Expo's template: a file should hold this:\n${all}`,
			);
		}
		// Prebuild also runs on a folder that it has generated before, perhaps with other settings.
		const original = contents.replace(fewer, all);
		return hasUpdates ? original : original.replace(all, fewer);
	};
	const withPods = withPodfile(config, (project) => {
		project.modResults.contents = link(project.modResults.contents, podfile);
		return project;
	});
	return withSettingsGradle(withPods, (project) => {
		project.modResults.contents = link(project.modResults.contents, settingsGradle);
		return project;
	});
};

export default leaveOutUpdates;
