/*
 * Generates the native projects in a temporary folder and compares what patterns find in them with
 * fixed lists. Before that, it asks Expo's autolinking whether the package for payments would be
 * linked, once without a key and once with one. The checks run in order, and the first difference
 * ends the command with the found and the expected values. The folder is removed only after all
 * checks have passed, so a failed run leaves its files to look at.
 */
import { spawnSync } from 'node:child_process';
import { copyFileSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { prepare } from './prepare.mjs';
import { stop } from './stop.mjs';

/**
 * These paths are relative to the temporary folder. They contain the app's name or its Android
 * package, so they must change together with those.
 */
const infoPlist = 'ios/Tarvolin/Info.plist';
const appDelegate = 'ios/Tarvolin/AppDelegate.swift';
const entitlements = 'ios/Tarvolin/Tarvolin.entitlements';
const xcodeProject = 'ios/Tarvolin.xcodeproj/project.pbxproj';
const androidManifest = 'android/app/src/main/AndroidManifest.xml';
const podfile = 'ios/Podfile';
const settingsGradle = 'android/settings.gradle';
const mainActivity = 'android/app/src/main/java/com/tarvolin/app/MainActivity.kt';

// iOS names Chinese by its script.
const translations = readdirSync('src/l10n/catalogues').map((file) =>
	file.replace('.ts', '').replace('zh', 'zh-Hans'),
);

/** The first groups of all matches of `pattern` in `file` must equal `expected`. */
const checks = [
	{
		name: 'The delegate of the scene on iOS',
		file: infoPlist,
		pattern: /<key>UISceneDelegateClassName<\/key>\s*<string>(\w+)/g,
		expected: ['EXExpoAppSceneDelegate'],
	},
	{
		name: 'What finds React Native for the scene',
		file: appDelegate,
		pattern: /class AppDelegate:.* (\w+) {/g,
		expected: ['ExpoReactNativeFactoryProvider'],
	},
	{
		name: 'Windows beside that of the scene',
		file: appDelegate,
		pattern: /(UIWindow)\(/g,
		expected: [],
	},
	...[podfile, settingsGradle].map((file) => ({
		name: 'What is left out without an address for updates',
		file,
		pattern: /exclude(?:: | = )\['([\w-]+)'/g,
		expected: ['expo-updates'],
	})),
	{
		name: 'Permissions on iOS',
		file: infoPlist,
		pattern: /<key>NS(\w+)UsageDescription/g,
		expected: [
			'Camera',
			'LocationAlwaysAndWhenInUse',
			'LocationWhenInUse',
			'Motion',
			'UserTracking',
		],
	},
	{
		name: 'The merchant for Apple Pay',
		file: entitlements,
		pattern: /in-app-payments<\/key>\s*<array>\s*<string>([\w.]+)/g,
		expected: ['merchant.tarvolin'],
	},
	{
		name: 'Languages with reasons for the permissions on iOS',
		file: xcodeProject,
		pattern: /path = "([\w-]+)\.lproj\/InfoPlist\.strings"/g,
		expected: ['en', 'en-GB', ...translations],
	},
	{
		name: 'Permissions on Android',
		file: androidManifest,
		pattern: /<uses-permission android:name="android\.permission\.(\w+)"\/>/g,
		expected: ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION', 'INTERNET', 'VIBRATE'],
	},
	{
		name: 'The scheme of links on iOS',
		file: infoPlist,
		pattern: /<key>CFBundleURLSchemes<\/key>\s*<array>\s*<string>(\w+)/g,
		expected: ['tarvolin'],
	},
	{
		name: 'Other apps that iOS may be asked for',
		file: infoPlist,
		pattern: /<string>(mailto|maps)<\/string>/g,
		expected: ['mailto', 'maps'],
	},
	{
		name: 'The schemes that Android is told, of other apps and of this one',
		file: androidManifest,
		pattern: /android:scheme="(\w+)"/g,
		expected: ['https', 'mailto', 'tarvolin'],
	},
	{
		name: 'New settings of the phone that keep the screens open on Android',
		file: androidManifest,
		pattern: /\b(density|font\w+|locale|layoutDirection|uiMode)\b/g,
		expected: [
			'uiMode',
			'density',
			'fontScale',
			'fontWeightAdjustment',
			'locale',
			'layoutDirection',
		],
	},
	{
		name: 'How the screen on Android takes links and goes back',
		file: mainActivity,
		pattern: /(FLAG_\w+|setIntent\(.+\)|moveTaskToBack|Build\.VERSION)/g,
		expected: [
			'FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY',
			'setIntent(Intent())',
			'setIntent(intent)',
			'moveTaskToBack',
		],
	},
];

/**
 * The entries after the spread win over keys from the developer's own environment.
 */
const withoutPayments = {
	...process.env,
	TARVOLIN_STRIPE_LIVE_KEY: '',
	TARVOLIN_STRIPE_TEST_KEY: '',
};
/**
 * Starts from withoutPayments, so that a live key from the environment stays out. The check of the
 * entitlements expects this same merchant.
 */
const withPayments = {
	...withoutPayments,
	TARVOLIN_STRIPE_TEST_KEY: 'pk_test_1',
	TARVOLIN_MERCHANT_ID: 'merchant.tarvolin',
};

/** Whether the projects would contain the package for payments. */
const linksPayments = (env) =>
	spawnSync(
		process.execPath,
		[
			'node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js',
			...['react-native-config', '--json', '--platform', 'ios'],
		],
		{ env, encoding: 'utf8' },
	).stdout.includes('/stripe-react-native.podspec"');

await prepare();

// The second call also guards the first: if the output of autolinking changed its form, the text
// would be found in neither case, and the first call alone would still pass.
if (linksPayments(withoutPayments) || !linksPayments(withPayments)) {
	stop('react-native.config.js should link the package for payments only with a key.');
}

// Use a temporary folder, since the project may contain a developer's own native projects.
const folder = mkdtempSync(join(tmpdir(), 'tarvolin-'));
// A copy, since prebuild may edit package.json, and through a link it would edit the project's
// own.
copyFileSync('package.json', join(folder, 'package.json'));
for (const name of ['app.config.ts', 'img', 'node_modules', 'plugins', 'src']) {
	symlinkSync(resolve(name), join(folder, name));
}

console.log('Making the projects for Xcode and Android Studio …');
/**
 * The option --no-install leaves out npm packages and CocoaPods, and CI keeps Expo from asking
 * questions. Payments are on because one check looks for the merchant.
 */
const { status } = spawnSync(
	process.execPath,
	['node_modules/expo/bin/cli', 'prebuild', folder, '--no-install'],
	{ stdio: ['ignore', 'ignore', 'inherit'], env: { ...withPayments, CI: '1' } },
);
if (status !== 0) stop('Expo could not make them: see above.');

for (const { name, file, pattern, expected } of checks) {
	// Each pattern needs the g flag, without which matchAll throws.
	const found = [...readFileSync(join(folder, file), 'utf8').matchAll(pattern)].map(
		([, value]) => value,
	);
	// Order and repeats count. A Podfile with one exclude list that starts with 'expo-updates'
	// gives expo-updates and passes; a second such list would give expo-updates,expo-updates and
	// fail. No match equals an empty list, as for UIWindow.
	if (found.join() !== expected.join()) {
		stop(
			`${name}: ${found.join(', ') || 'none'} instead of ${expected.join(', ') || 'none'}\nin ${join(folder, file)}`,
		);
	}
}
// This removes the links themselves, not the folders that they lead to.
rmSync(folder, { recursive: true });
