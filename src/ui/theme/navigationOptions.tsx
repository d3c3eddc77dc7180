/*
 * Gives React Navigation the app's look: stack headers, top tabs and the two navigation themes.
 * The header functions take a theme name and settle it through `getTheme` at each call, so they
 * have to be called again when the theme changes. The navigation themes are constants instead, one
 * per palette. `topTabs` links the two: it reads the `dark` flag of the current navigation theme
 * and builds the tab bar options from it.
 */
import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import type { Theme } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { PropsWithChildren } from 'react';
import { PixelRatio, StyleSheet } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { drawsBeneathBars } from '@/core/device/drawsBeneathBars';
import { SpokenTabBar } from '../headers/SpokenTabBar';
import { TabPage } from '../screen/TabPage';
import { Colors, DarkColors } from './Colors';
import { Style } from './Style';
import { Fonts, getTheme, type ThemeName } from './theme';

type Options = NativeStackNavigationOptions;

/**
 * A request for dark still gets `Colors` where the app doesn't allow dark mode.
 */
const palette = (scheme?: ThemeName) => (getTheme(scheme) === 'dark' ? DarkColors : Colors);

/**
 * The size is rounded to a whole number: at a font scale of 1.3 iOS gets 16 × 1.3 = 20.8, so 21.
 */
const titleStyle = (color: string) => ({
	fontFamily: Fonts.medium,
	// Android enlarges a header's title by itself.
	fontSize: DeviceProfile.isIOS ? Math.round(16 * PixelRatio.getFontScale()) : 16,
	color,
});

/**
 * When the header extends below the status bar it needs padding at the top, which "false" would
 * remove.
 */
const statusBarTranslucent = drawsBeneathBars() ? undefined : false;

/** The navy header of the tabs, the results and the booking flows. */
export const getThemeHeaderOptions = (scheme?: ThemeName): Options => ({
	headerBackButtonDisplayMode: 'minimal',
	headerTintColor: Colors.white,
	headerTitleAlign: 'center',
	headerTitleStyle: titleStyle(Colors.white),
	headerStyle: { backgroundColor: palette(scheme).lightNavyTwo },
	statusBarTranslucent,
});

export const getModalNavigationOptions = (scheme?: ThemeName): Options => ({
	headerStyle: { backgroundColor: palette(scheme).lightNavyTwo },
});

/** The white header of pickers and forms. `headerTintColorLight` colours its close buttons. */
export function getLightHeaderOptions(scheme?: ThemeName, overrides: Options = {}) {
	// The two styles are taken out to be merged key by key. `headerTransparent` only chooses the
	// background and isn't passed on. All other overrides replace whole options through `rest`.
	const { headerStyle, headerTitleStyle, headerTransparent, ...rest } = overrides;
	const { marine, white } = palette(scheme);
	// Later keys win, so a background in the caller's `headerStyle` beats the one chosen by
	// `headerTransparent`. A style left out flattens to undefined, and spreading that adds
	// nothing.
	return {
		headerTintColor: marine,
		headerTitleStyle: { ...titleStyle(marine), ...StyleSheet.flatten(headerTitleStyle) },
		headerStyle: {
			backgroundColor: headerTransparent ? Colors.transparent : white,
			...StyleSheet.flatten(headerStyle),
		},
		headerShadowVisible: false,
		statusBarTranslucent,
		headerTintColorLight: 'rgb(178, 185, 207)',
		...rest,
	};
}

function getTopTabBarOptions(scheme?: ThemeName): MaterialTopTabNavigationOptions {
	const isDark = getTheme(scheme) === 'dark';
	const tint = isDark ? Colors.white : Colors.greyishBrownTen;
	return {
		tabBarActiveTintColor: tint,
		tabBarInactiveTintColor: '#8d90a3',
		tabBarAllowFontScaling: true,
		tabBarStyle: {
			backgroundColor: isDark ? DarkColors.white : Colors.white,
			elevation: 0,
			borderBottomWidth: 2,
			borderBottomColor: isDark ? DarkColors.border : Colors.paleGrey,
		},
		tabBarLabelStyle: {
			fontFamily: Fonts.bold,
			fontSize: Style.compatibleFontSize(14),
			textTransform: 'none',
			marginHorizontal: 0,
		},
		// Covers the bar's bottom border.
		tabBarIndicatorStyle: { backgroundColor: tint, height: 2, marginBottom: -2 },
	};
}

/** The options that all screens with top tabs share. */
export const topTabs = {
	// By default, hidden tabs close the keyboard of any screen that opens above them.
	keyboardDismissMode: 'on-drag' as const,
	// The navigation theme has only a flag, so it is turned back into a theme name.
	screenOptions: ({ theme }: { theme: Theme }) =>
		getTopTabBarOptions(theme.dark ? 'dark' : 'light'),
	screenLayout: ({ children }: PropsWithChildren) => <TabPage>{children}</TabPage>,
	tabBar: DeviceProfile.isIOS ? SpokenTabBar : undefined,
};

/**
 * `Fonts.light` serves as the regular font, since its family is loaded from Roboto's 400 file.
 */
const fonts: Theme['fonts'] = {
	regular: { fontFamily: Fonts.light, fontWeight: '400' },
	medium: { fontFamily: Fonts.medium, fontWeight: '500' },
	bold: { fontFamily: Fonts.bold, fontWeight: '600' },
	heavy: { fontFamily: Fonts.black, fontWeight: '700' },
};

/**
 * Cards share the background of the page, so bars that take their colour from the theme blend into
 * it.
 */
const colors = (palette: typeof Colors | typeof DarkColors): Theme['colors'] => ({
	background: palette.background,
	border: palette.border,
	card: palette.background,
	notification: palette.darkishPink,
	primary: palette.clearBlueTwo,
	text: palette.marine,
});

/**
 * Built once, so each render can pass the same object.
 */
export const NavigationThemeLight: Theme = { dark: false, colors: colors(Colors), fonts };
export const NavigationThemeDark: Theme = { dark: true, colors: colors(DarkColors), fonts };
