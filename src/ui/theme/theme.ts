import { createContext, use, useSyncExternalStore } from 'react';
import { Config } from '@/core/config/Config';
import { appearance } from '@/platform/appearance';
import { Colors, DarkColors } from './Colors';

export type ThemeName = 'light' | 'dark';

/** The one asked for, else the device's; dark only where the app allows it. */
export function getTheme(scheme?: ThemeName): ThemeName {
	if (!Config.getBooleanValue('isDarkModeEnabled')) return 'light';
	return (scheme ?? appearance.getColorScheme()) === 'dark' ? 'dark' : 'light';
}

/** For what is drawn in one theme, whatever the device says: `<ThemeContext value="light">`. */
export const ThemeContext = createContext<ThemeName | undefined>(undefined);

/** The theme to draw in, following the device. Pass it to the getters of `themedStyle`. */
export function useTheme(): ThemeName {
	const theme = useSyncExternalStore(appearance.subscribe, () => getTheme());
	return use(ThemeContext) ?? theme;
}

/**
 * Builds a module's style sheet once per theme: `const getStyles = themedStyle(palette, build)`,
 * then `getStyles(theme)` at every draw. An extra value (it must survive JSON) has its own sheets.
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
 * What a colour is for, in both themes: `themedStyle(Roles, (colors) => …)`. A screen has a colour of its
 * own only where the place asks for it.
 */
export const Roles = {
	light: {
		text: Colors.marine,
		mutedText: Colors.battleshipGrey,
		placeholder: Colors.warmGreyThree,
		textOnColor: Colors.white,
		/** What can be chosen in a list. */
		option: Colors.greyishBrown,
		/** Marks and tracks of what isn't chosen. */
		unselected: Colors.whiteSix,

		/** Behind everything; cards, lists and sheets are surfaces on it. */
		page: Colors.background,
		/** The same for screens that are white in the light theme. */
		plainPage: Colors.white,
		surface: Colors.white,
		/** Behind what is worth a look, in the middle of a page. */
		note: Colors.aliceBlue,
		/** The band of the booking guarantee. */
		guarantee: Colors.cosmicLatte,
		headerBar: Colors.lightNavyTwo,
		line: Colors.border,
		/** From one airport to the next. */
		route: Colors.pinkishGrey,
		/** A row or card under the finger. */
		pressed: Colors.whitePressed,
		/** The fill of what can't be used now. */
		disabled: Colors.pinkishGreySeven,

		/** Main buttons, and what is selected. */
		action: Colors.clearBlueTwo,
		/** Links and marks. */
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

/** The faces that the app carries. `mediumTwo` is the popups' name for the same face. */
export const Fonts = {
	light: 'Roboto-Light',
	medium: 'Roboto-Medium',
	mediumTwo: 'Roboto-Medium',
	bold: 'Roboto-Bold',
	black: 'Roboto-Black',
} as const;

export const Typography = {
	/** Of a screen's page or a sheet. */
	title: { fontFamily: Fonts.bold, fontSize: 20, lineHeight: 26 },
	/** Of a card, a section or a row. */
	heading: { fontFamily: Fonts.medium, fontSize: 16, lineHeight: 22 },
	price: { fontFamily: Fonts.bold, fontSize: 20, lineHeight: 24 },
	body: { fontFamily: Fonts.medium, fontSize: 14, lineHeight: 17 },
	body2: { fontFamily: Fonts.light, fontSize: 14, lineHeight: 17 },
	caption: { fontFamily: Fonts.medium, fontSize: 12, lineHeight: 16 },
	/** Names a value that stands beside or below it. */
	label: { fontFamily: Fonts.light, fontSize: 12, lineHeight: 16 },
} as const;

/** Distances between and inside things. Screens keep `l` free at their sides. */
export const Space = { xs: 4, s: 8, m: 12, l: 20, xl: 32 } as const;

export const Radius = {
	/** Chips and tags. */
	small: 4,
	/** Buttons and fields. */
	medium: 8,
	/** Cards and sheets. */
	large: 12,
} as const;
