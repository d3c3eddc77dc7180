export type DeviceFacts = {
	readonly platform: 'android' | 'ios';
	readonly osVersion: string;
	/** 0 on other systems. */
	readonly androidApiLevel: number;
	readonly model: string;
	readonly brand: string;
	readonly buildNumber: string;
	readonly hasNotch: boolean;
	readonly hasDynamicIsland: boolean;
	readonly isTablet: boolean;
	readonly isTV: boolean;
	/** In the user's order of preference. */
	readonly locales: readonly { readonly languageCode: string; readonly languageTag: string }[];
	readonly uses24HourClock: boolean;
	readonly usesMetricSystem: boolean;
	/** The day that weeks begin with: from 0 for Sunday to 6 for Saturday. */
	readonly firstWeekday: number;
	readonly timeZone: string;
	/** Two letters for a country, three digits for an area. */
	readonly country: string;
	/** The current size in points. */
	readonly window: { readonly width: number; readonly height: number };
	readonly pixelRatio: number;
	readonly statusBarHeight: number;
};
