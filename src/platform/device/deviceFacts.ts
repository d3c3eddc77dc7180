import { simulatedDevice } from '../browser/simulatedDevice';
import type { DeviceFacts } from '../contracts/DeviceFacts';

const imperialCountries = new Set(['US', 'LR', 'MM']);

const isIOS = () => simulatedDevice.get('platform') === 'ios';
const isTablet = () => simulatedDevice.get('isTablet');

const locales = () => {
	const chosen = simulatedDevice.get('locale');
	return (chosen ? [chosen] : navigator.languages).flatMap(readLocale);
};

/** Some browsers report invalid tags, such as "en-US@posix" on a computer without a language. */
function readLocale(tag: string): Intl.Locale[] {
	try {
		return [new Intl.Locale(tag)];
	} catch {
		return [];
	}
}

const country = () => locales()[0]?.maximize().region ?? 'US';

/** In most other countries weeks begin on Monday. */
const sundayCountries = new Set(
	(
		'AG AS BD BR BS BT BW BZ CA CO DM DO ET GT GU HK HN ID IL IN JM JP KE KH KR LA MH MM MO ' +
		'MT MX MZ NI NP PA PE PH PK PR PT PY SA SG SV TH TT TW US VE VI WS YE ZA ZW'
	).split(' '),
);

type WeekInfo = { firstDay: number };

/** Safari and older browsers have a property, newer ones a method, and Firefox has neither. */
type LocaleWithWeeks = Intl.Locale & { weekInfo?: WeekInfo; getWeekInfo?: () => WeekInfo };

function firstDayOf(locale?: LocaleWithWeeks) {
	const known = locale?.getWeekInfo?.() ?? locale?.weekInfo;
	return known?.firstDay ?? (sundayCountries.has(country()) ? 7 : 1);
}

/** The phone chosen on the device panel, with the browser's languages, time zone and window. */
export const deviceFacts: DeviceFacts = {
	get platform() {
		return simulatedDevice.get('platform');
	},
	get osVersion() {
		return isIOS() ? '17.4' : '14';
	},
	get androidApiLevel() {
		return isIOS() ? 0 : 34;
	},
	get model() {
		if (isIOS()) return isTablet() ? 'iPad Air' : 'iPhone 15';
		return isTablet() ? 'Pixel Tablet' : 'Pixel 7';
	},
	get brand() {
		return isIOS() ? 'Apple' : 'google';
	},
	buildNumber: '1',
	get hasNotch() {
		return isIOS() && !isTablet();
	},
	get hasDynamicIsland() {
		return isIOS() && !isTablet();
	},
	get isTablet() {
		return isTablet();
	},
	isTV: false,
	get locales() {
		return locales().map((locale) => ({
			languageCode: locale.language,
			languageTag: locale.toString(),
		}));
	},
	get uses24HourClock() {
		const cycle = new Intl.DateTimeFormat(locales()[0]?.toString(), {
			hour: 'numeric',
		}).resolvedOptions().hourCycle;
		return cycle === 'h23' || cycle === 'h24';
	},
	get usesMetricSystem() {
		return !imperialCountries.has(country());
	},
	get firstWeekday() {
		// Browsers count from 1 for Monday to 7 for Sunday.
		return firstDayOf(locales()[0]) % 7;
	},
	get timeZone() {
		return Intl.DateTimeFormat().resolvedOptions().timeZone;
	},
	get country() {
		return country();
	},
	get window() {
		return { width: innerWidth, height: innerHeight };
	},
	get pixelRatio() {
		return devicePixelRatio;
	},
	// The device panel draws the status bar above the page, not over it.
	statusBarHeight: 0,
};
