import { type ConfigPlugin, withAppDelegate, withInfoPlist } from 'expo/config-plugins';

/** Replacements in the AppDelegate.swift of Expo's template. */
const changes = [
	{
		from: 'import React\n',
		to: 'internal import ExpoQuickActions\nimport React\n',
	},
	{
		from: 'class AppDelegate: ExpoAppDelegate {',
		to: 'class AppDelegate: ExpoAppDelegate, ExpoReactNativeFactoryProvider {',
	},
	{
		from: `#if os(iOS) || os(tvOS)
    window = UIWindow(frame: UIScreen.main.bounds)
    factory.startReactNative(
      withModuleName: "main",
      in: window,
      launchOptions: launchOptions)
#endif

`,
		to: '',
	},
	{
		from: '  // Linking API\n',
		to: `  // Called before the scripts run if a shortcut starts the app. They ask for the shortcut later, and
  // expo-quick-actions only remembers one from the launch options.
  public override func application(
    _ application: UIApplication,
    performActionFor shortcutItem: UIApplicationShortcutItem,
    completionHandler: @escaping (Bool) -> Void
  ) {
    _ = ExpoQuickActionsAppDelegate().application(
      application, didFinishLaunchingWithOptions: [.shortcutItem: shortcutItem])
    super.application(application, performActionFor: shortcutItem, completionHandler: completionHandler)
  }

  // Linking API
`,
	},
];

const withSceneManifest: ConfigPlugin = (config) =>
	withInfoPlist(config, (project) => {
		project.modResults.UIApplicationSceneManifest = {
			UIApplicationSupportsMultipleScenes: false,
			UISceneConfigurations: {
				UIWindowSceneSessionRoleApplication: [
					{
						UISceneConfigurationName: 'Default Configuration',
						UISceneDelegateClassName: 'EXExpoAppSceneDelegate',
					},
				],
			},
		};
		return project;
	});

const withoutWindow: ConfigPlugin = (config) =>
	withAppDelegate(config, (project) => {
		const file = project.modResults;
		// Prebuild also runs on a folder that it has generated before.
		if (changes.every(({ to }) => file.contents.includes(to))) return project;
		for (const { from, to } of changes) {
			if (file.contents.split(from).length !== 2) {
				throw new Error(
					`plugins/iosScenes.ts no longer fits Expo's template: AppDelegate.swift should hold this once:\n${from}`,
				);
			}
			file.contents = file.contents.replace(from, to);
		}
		return project;
	});

/**
 * iOS 27 ends apps that don't use scenes. Expo 57 has a scene delegate, which creates the window
 * and starts React Native in it, but its template doesn't use it yet.
 */
const iosScenes: ConfigPlugin = (config) => withoutWindow(withSceneManifest(config));

export default iosScenes;
