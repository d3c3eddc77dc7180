import type { DeviceFacts } from '@/platform/contracts/DeviceFacts';

/** Below this width or height, in points, screens hide optional parts. */
const NARROW = 350;

export function describeDevice(facts: DeviceFacts) {
	const isIOS = facts.platform === 'ios';
	const [major, minor = '0'] = facts.osVersion.split('.');
	const { width, height } = facts.window;
	const mayBeNarrow = !facts.isTV && !(isIOS && facts.isTablet);
	return {
		platform: facts.platform,
		platformMajorVersionIOS: Number.parseInt(major ?? '', 10),
		platformMinorVersionIOS: Number.parseInt(minor, 10),
		platformFormattedText: isIOS ? 'iOS' : 'Android',
		model: `${facts.model} (${facts.brand})`,
		isUsing24HourClock: facts.uses24HourClock,
		/** Travels with the phone while the app runs. */
		get timezone() {
			return facts.timeZone;
		},
		language: facts.locales[0]?.languageCode,
		currentLocale: facts.locales[0]?.languageTag,
		metric: facts.usesMetricSystem,
		firstWeekday: facts.firstWeekday,
		// Phones can also be set to an area, such as Latin America ("419").
		country: facts.country.length === 2 ? facts.country : 'US',
		osVersion: facts.osVersion,
		buildNumber: facts.buildNumber,
		hasNotch: facts.hasNotch,
		hasDynamicIsland: facts.hasDynamicIsland,
		isPad: facts.isTablet,
		isIOS,
		isAndroid: !isIOS,
		/** The Android API level; 0 on other systems. */
		getApiLevel: () => facts.androidApiLevel,
		isIphoneX: facts.hasNotch,
		/** No supported device is that small any more. Set it to true to try out the layouts. */
		isIphone5: false,
		isNarrow: mayBeNarrow && Math.min(width, height) < NARROW,
		navigationBar: {
			height: isIOS ? 44 : 56,
			elevation: isIOS ? 0 : 4,
			statusBarHeight: facts.statusBarHeight + (facts.hasDynamicIsland ? 5 : 0),
		},
		/** The app's window when it started, in points. */
		screen: {
			width: Math.floor(width),
			height: Math.floor(height),
			scale: facts.pixelRatio,
		},
		bottomSafeAreaHeightWithNotch: 34,
	};
}
