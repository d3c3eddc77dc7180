/*
 * Builds the look of the top tab bar for one theme. The palettes share their names, so
 * `DarkColors.white` is the dark bar's background.
 */
import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import { Colors, DarkColors } from './Colors';
import { Style } from './Style';
import { Fonts, getTheme, type ThemeName } from './theme';

export function getTopTabBarOptions(scheme?: ThemeName): MaterialTopTabNavigationOptions {
	// A missing scheme means the device's, and dark still becomes light where the app doesn't
	// allow it.
	const isDark = getTheme(scheme) === 'dark';
	// Colours both the active label and the line below it.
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
		// Lies over the bar's bottom border.
		tabBarIndicatorStyle: { backgroundColor: tint, height: 2, marginBottom: -2 },
	};
}
