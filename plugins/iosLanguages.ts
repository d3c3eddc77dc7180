import { type ConfigPlugin, IOSConfig, withXcodeProject } from 'expo/config-plugins';
import permissionReasons from './permissionReasons.json';

/**
 * Gives iOS the reasons for permissions in all languages. Without such texts it takes the app for an
 * English one: the months on its wheels are English, and French Canadians get the 12-hour clock.
 */
const iosLanguages: ConfigPlugin = (config) =>
	withXcodeProject(config, async (project) => {
		project.modResults = await IOSConfig.Locales.setLocalesAsync(
			{ locales: permissionReasons },
			{ projectRoot: project.modRequest.projectRoot, project: project.modResults },
		);
		return project;
	});

export default iosLanguages;
