import { createContext, use, useSyncExternalStore } from 'react';
import { Config } from '@/core/config/Config';
import { appearance } from '@/platform/screen/appearance';
import { Colors, DarkColors } from './Colors';

export type ThemeName = 'light' | 'dark';

/** The given theme, or else the device's. Dark only if the app allows it. */
export function getTheme(scheme?: ThemeName): ThemeName {
	if (!Config.getBooleanValue('isDarkModeEnabled')) return 'light';
	return (scheme ?? appearance.getColorScheme()) === 'dark' ? 'dark' : 'light';
}

/** Forces a theme on its children: `<ThemeContext value="light">`. */
export const ThemeContext = createContext<ThemeName | undefined>(undefined);

/** The current theme, which follows the device. Pass it to the getters of `themedStyle`. */
export function useTheme(): ThemeName {
	const theme = useSyncExternalStore(appearance.subscribe, () => getTheme());
	return use(ThemeContext) ?? theme;
}

/**
 * Builds a module's style sheet once per theme: `const getStyles = themedStyle(palette, build)`,
 * then `getStyles(theme)` in each render. Each extra value, which has to be serialisable as JSON,
 * gets its own sheet.
 */
export function themedStyle<Palette, Sheet, Extra = undefined>(
	palette: Record<ThemeName, Palette>,
	build: (colors: Palette, extra?: Extra) => Sheet,
) {
	const sheets = new Map<string, Sheet>();
	return (scheme?: ThemeName, extra?: Extra): Sheet => {
		const theme = getTheme(scheme);
		const key = extra === undefined ? theme : `${theme}:${JSON.stringify(extra)}`;
		const sheet = sheets.get(key) ?? build(palette[theme], extra);
		sheets.set(key, sheet);
		return sheet;
	};
}

/**
 * What a colour is for, in both themes: `themedStyle(Roles, (colors) => …)`. Use other colours only
 * where a design needs them.
 */
export const Roles = {
	light: {
		text: Colors.marine,
		mutedText: Colors.battleshipGrey,
		placeholder: Colors.warmGreyThree,
		textOnColor: Colors.white,
		/** Options in a list. */
		option: Colors.greyishBrown,
		/** Icons and tracks of unselected options. */
		unselected: Colors.whiteSix,

		/** The background of a screen; cards, lists and sheets are surfaces on it. */
		page: Colors.background,
		/** `page` for screens that are white in the light theme. */
		plainPage: Colors.white,
		surface: Colors.white,
		/** Highlighted notes in a page. */
		note: Colors.aliceBlue,
		/** The background of the booking guarantee. */
		guarantee: Colors.cosmicLatte,
		headerBar: Colors.lightNavyTwo,
		line: Colors.border,
		/** The line between two airports. */
		route: Colors.pinkishGrey,
		/** A row or card while it is pressed. */
		pressed: Colors.whitePressed,
		/** The background of disabled controls. */
		disabled: Colors.pinkishGreySeven,

		/** Main buttons and selected options. */
		action: Colors.clearBlueTwo,
		/** Links and icons. */
		accent: Colors.curiousBlue,
		/** Savings, free cancellation, "valid". */
		success: Colors.dezivuvidUvavi,
		warning: Colors.review2_4,
		/** Errors, deleting, "non refundable". */
		danger: Colors.deleteButton,
		/** Exclusive rates, promotions, hidden cities. */
		deal: Colors.darkishPink,
	},
	dark: {
		text: DarkColors.marine,
		mutedText: DarkColors.battleshipGrey,
		placeholder: Colors.warmGreyNine,
		textOnColor: Colors.white,
		option: DarkColors.greyishBrownSeven,
		unselected: DarkColors.placeholder,

		page: DarkColors.background,
		plainPage: DarkColors.background,
		surface: DarkColors.white,
		note: DarkColors.darkSlateBlue,
		guarantee: '#2b2416',
		headerBar: DarkColors.lightNavyTwo,
		line: DarkColors.pinkishGreySeven,
		route: DarkColors.dark_grey,
		pressed: DarkColors.whitePressed,
		disabled: DarkColors.placeholder,

		action: DarkColors.clearBlueTwo,
		accent: Colors.skyBlue,
		success: Colors.greenishTeal,
		warning: Colors.creamCan,
		danger: Colors.salmonTwo,
		deal: Colors.darkishPink,
	},
} as const;

/** The app's fonts. `mediumTwo` is the name for `medium` in popups. */
export const Fonts = {
	light: 'Roboto-Light',
	medium: 'Roboto-Medium',
	mediumTwo: 'Roboto-Medium',
	bold: 'Roboto-Bold',
	black: 'Roboto-Black',
} as const;

export const Typography = {
	/** The title of a screen or sheet. */
	title: { fontFamily: Fonts.bold, fontSize: 20, lineHeight: 26 },
	/** The title of a card, section or row. */
	heading: { fontFamily: Fonts.medium, fontSize: 16, lineHeight: 22 },
	price: { fontFamily: Fonts.bold, fontSize: 20, lineHeight: 24 },
	body: { fontFamily: Fonts.medium, fontSize: 14, lineHeight: 17 },
	body2: { fontFamily: Fonts.light, fontSize: 14, lineHeight: 17 },
	caption: { fontFamily: Fonts.medium, fontSize: 12, lineHeight: 16 },
	/** Names the value beside or below it. */
	label: { fontFamily: Fonts.light, fontSize: 12, lineHeight: 16 },
} as const;

/** Distances between and inside views. Screens have `l` at their sides. */
export const Space = { xs: 4, s: 8, m: 12, l: 20, xl: 32 } as const;

export const Radius = {
	/** Chips and tags. */
	small: 4,
	/** Buttons and fields. */
	medium: 8,
	/** Cards and sheets. */
	large: 12,
} as const;
