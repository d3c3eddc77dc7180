import { type ConfigPlugin, IOSConfig, withXcodeProject } from 'expo/config-plugins';
import permissionReasons from './permissionReasons.json';

interface Options {
	/** Reasons for permissions that this build never asks for. */
	unused: readonly string[];
}

/**
 * Gives iOS the reasons for permissions in all languages. Without such texts it takes the app for an
 * English one: the months on its wheels are English, and French Canadians get the 12-hour clock.
 */
const iosLanguages: ConfigPlugin<Options> = (config, { unused }) =>
	withXcodeProject(config, async (project) => {
		const locales = Object.entries(permissionReasons).map(([language, reasons]) => [
			language,
			Object.fromEntries(Object.entries(reasons).filter(([name]) => !unused.includes(name))),
		]);
		project.modResults = await IOSConfig.Locales.setLocalesAsync(
			{ locales: Object.fromEntries(locales) },
			{ projectRoot: project.modRequest.projectRoot, project: project.modResults },
		);
		return project;
	});

export default iosLanguages;
