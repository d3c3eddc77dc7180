import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { getCalendars, getLocales } from 'expo-localization';
import { Dimensions, PixelRatio, Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { DeviceFacts } from '../contracts/DeviceFacts';

const isIOS = Platform.OS === 'ios';
const topInset = initialWindowMetrics?.insets.top ?? 0;
const isTablet = Device.deviceType === Device.DeviceType.TABLET;

// Phones don't report whether they have a notch, but the safe area at the top is higher with one.
const hasNotch = isIOS ? !isTablet && topInset >= 44 : topInset > 28;
const hasDynamicIsland = isIOS && !isTablet && topInset >= 59;

export const deviceFacts: DeviceFacts = {
	platform: isIOS ? 'ios' : 'android',
	osVersion: Device.osVersion ?? '',
	androidApiLevel: Device.platformApiLevel ?? 0,
	model: Device.modelName ?? '',
	brand: Device.brand ?? '',
	buildNumber: Application.nativeBuildVersion ?? '',
	hasNotch,
	hasDynamicIsland,
	isTablet,
	isTV: Platform.isTV,
	get locales() {
		// Android uses old codes for Indonesian, Hebrew and Yiddish, except in the tag.
		return getLocales().map(({ languageTag }) => ({
			languageCode: languageTag.replace(/-.*/, ''),
			languageTag,
		}));
	},
	get uses24HourClock() {
		return getCalendars()[0]?.uses24hourClock ?? false;
	},
	get usesMetricSystem() {
		return getLocales()[0]?.measurementSystem === 'metric';
	},
	get firstWeekday() {
		// The package's numbers begin with 1 for Sunday.
		return (getCalendars()[0]?.firstWeekday ?? 1) - 1;
	},
	get timeZone() {
		return getCalendars()[0]?.timeZone ?? 'UTC';
	},
	get country() {
		return getLocales()[0]?.regionCode ?? 'US';
	},
	get window() {
		const { width, height } = Dimensions.get('window');
		return { width, height };
	},
	pixelRatio: PixelRatio.get(),
	// iOS may not know the status bar's height yet while the app's scene is opening.
	statusBarHeight: Constants.statusBarHeight || topInset,
};
