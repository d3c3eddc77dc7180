// Mocks of native modules whose packages bring none.
import 'react-native-gesture-handler/jestSetup';

/**
 * Features of Node that Hermes, the phones' JavaScript engine, lacks: using one crashes the app.
 * `core-js-compat` lists what Hermes supports, by the version of `hermes-compiler`.
 */
const missingOnPhones: [home: object, names: string][] = [
	[Array, 'fromAsync'],
	[Array.prototype, 'toSorted'],
	[Intl, 'DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat Segmenter'],
	[
		Object.getPrototypeOf(Object.getPrototypeOf([].values())),
		'drop every filter find flatMap forEach map reduce some take toArray',
	],
	[Map, 'groupBy'],
	[Object, 'groupBy'],
	[Promise, 'try withResolvers'],
	[RegExp, 'escape'],
];
for (const [home, names] of missingOnPhones) {
	// Returns a boolean instead of throwing, and deleting a missing property is harmless, so a
	// Node version without one of these still works. The names must be separated by single spaces.
	for (const name of names.split(' ')) Reflect.deleteProperty(home, name);
}

// The factory runs when the module is first loaded, so TEST_APP_CONFIG must hold the app's config
// as JSON by then.
jest.mock('expo-constants', () => ({
	__esModule: true,
	default: { expoConfig: JSON.parse(process.env.TEST_APP_CONFIG ?? ''), statusBarHeight: 47 },
}));
jest.mock('expo-notifications', () => {
	// Callers get a subscription they can remove, but no event ever arrives.
	const listen = () => ({ remove() {} });
	return {
		__esModule: true,
		IosAuthorizationStatus: { PROVISIONAL: 3 },
		addNotificationReceivedListener: listen,
		addNotificationResponseReceivedListener: listen,
		addPushTokenListener: listen,
		clearLastNotificationResponse() {},
		getDevicePushTokenAsync: async () => ({ data: 'token' }),
		getLastNotificationResponse: () => null,
		// Not granted yet, but open to asking, while the request below grants it. Nothing is
		// remembered: this still answers false after a request.
		getPermissionsAsync: async () => ({ granted: false, canAskAgain: true }),
		registerTaskAsync: async () => null,
		requestPermissionsAsync: async () => ({ granted: true, canAskAgain: true }),
		setBadgeCountAsync: async () => true,
		unregisterForNotificationsAsync: async () => {},
	};
});
// Location was never asked for. Only this function exists, so a test that needs another has to add
// it.
jest.mock('expo-location', () => ({
	getForegroundPermissionsAsync: async () => ({ granted: false, status: 'undetermined' }),
}));
jest.mock('expo-screen-capture', () => ({
	__esModule: true,
	addScreenshotListener: () => ({ remove() {} }),
	allowScreenCaptureAsync: async () => {},
	disableAppSwitcherProtectionAsync: async () => {},
	enableAppSwitcherProtectionAsync: async () => {},
	preventScreenCaptureAsync: async () => {},
}));
// Keeps the real package and replaces only the lookup of native modules; whatever name is asked
// for, the same small object comes back.
jest.mock('expo', () => ({
	...jest.requireActual('expo'),
	requireNativeModule: () => ({ setItems: async () => {}, addListener: () => ({ remove() {} }) }),
}));
jest.mock('react-native-mmkv', () => ({
	createMMKV() {
		// Each store gets its own map, so stores don't share keys. A missing key reads as
		// undefined.
		const texts = new Map<string, string>();
		return {
			getString: (key: string) => texts.get(key),
			set: (key: string, text: string) => texts.set(key, text),
			remove: (key: string) => texts.delete(key),
			getAllKeys: () => [...texts.keys()],
		};
	},
}));
jest.mock('react-native/Libraries/Settings/Settings', () => ({ default: { get: () => null } }));
// Can be imported, but calling any of its methods throws.
jest.mock('@preeternal/react-native-cookie-manager', () => ({}));
jest.mock('@react-native-community/datetimepicker', () => ({ default: () => null }));
// Packages that bring a mock are required inside the factory, because Jest moves these calls above
// the imports, where imported names aren't ready.
jest.mock('@react-native-async-storage/async-storage', () =>
	require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
	require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock(
	'react-native-safe-area-context',
	() => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => require('react-native-reanimated/mock'));
jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('react-native-maps', () => {
	const { useEffect } = jest.requireActual<typeof import('react')>('react');
	const Nothing = () => null;
	// Reports itself ready once after mounting, so code that waits for the map can go on. It
	// doesn't render its children, so markers and lines inside it never mount.
	const ReadyMap = ({ onMapReady }: { onMapReady?: () => void }) => {
		useEffect(() => onMapReady?.(), []);
		return null;
	};
	return { __esModule: true, default: ReadyMap, Marker: Nothing, Polyline: Nothing };
});
