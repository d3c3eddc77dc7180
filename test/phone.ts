// A phone's own parts that aren't JavaScript, and that the packages bring no stand-ins for.
import 'react-native-gesture-handler/jestSetup';

/** What Node has, and the Hermes of this React Native lacks: using it ends the app on phones. */
const missingOnPhones: [home: object, names: string[]][] = [
	[Array, ['fromAsync']],
	[Array.prototype, ['toSorted']],
	[Object, ['groupBy']],
	[Map, ['groupBy']],
	[Promise, ['try', 'withResolvers']],
	[RegExp, ['escape']],
	[
		Object.getPrototypeOf(Object.getPrototypeOf([].values())),
		['drop', 'every', 'filter', 'find', 'flatMap', 'forEach'].concat([
			'map',
			'reduce',
			'some',
			'take',
			'toArray',
		]),
	],
	[
		Intl,
		['DisplayNames', 'DurationFormat', 'ListFormat', 'Locale', 'PluralRules'].concat([
			'RelativeTimeFormat',
			'Segmenter',
			'supportedValuesOf',
		]),
	],
];
for (const [home, names] of missingOnPhones) {
	for (const name of names) Reflect.deleteProperty(home, name);
}

jest.mock('expo-constants', () => ({
	__esModule: true,
	default: { expoConfig: JSON.parse(process.env.TEST_APP_CONFIG ?? ''), statusBarHeight: 47 },
}));
jest.mock('expo-notifications', () => {
	const listen = () => ({ remove() {} });
	return {
		__esModule: true,
		IosAuthorizationStatus: { PROVISIONAL: 3 },
		addNotificationReceivedListener: listen,
		addNotificationResponseReceivedListener: listen,
		addPushTokenListener: listen,
		getDevicePushTokenAsync: async () => ({ data: 'token' }),
		getLastNotificationResponse: () => null,
		getPermissionsAsync: async () => ({ granted: false, canAskAgain: true }),
		registerTaskAsync: async () => null,
	};
});
jest.mock('expo-screen-capture', () => ({ addScreenshotListener: () => ({ remove() {} }) }));
jest.mock('expo', () => ({
	...jest.requireActual('expo'),
	requireNativeModule: () => ({ setItems: async () => {}, addListener: () => ({ remove() {} }) }),
}));
jest.mock('react-native-mmkv', () => ({
	createMMKV() {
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
jest.mock('@preeternal/react-native-cookie-manager', () => ({}));
jest.mock('@react-native-community/datetimepicker', () => ({ default: () => null }));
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
jest.mock('react-native-maps', () => {
	const Nothing = () => null;
	return { __esModule: true, default: Nothing, Marker: Nothing, Polyline: Nothing };
});
