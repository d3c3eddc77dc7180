import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { PixelRatio, StyleSheet } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { drawsBeneathBars } from '@/core/device/drawsBeneathBars';
import { Colors, DarkColors } from './Colors';
import { Fonts, getTheme, type ThemeName } from './theme';

type Options = NativeStackNavigationOptions;

const palette = (scheme?: ThemeName) => (getTheme(scheme) === 'dark' ? DarkColors : Colors);

const titleStyle = (color: string) => ({
	fontFamily: Fonts.medium,
	fontSize: Math.round(16 * PixelRatio.getFontScale()),
	color,
});

/** Where the header lies beneath the status bar it must keep its top free, and "false" would forbid that. */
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

/** The white header of pickers and forms. `headerTintColorLight` tints its close buttons. */
export function getLightHeaderOptions(scheme?: ThemeName, overrides: Options = {}) {
	const { headerStyle, headerTitleStyle, headerTransparent, ...rest } = overrides;
	const { marine, white } = palette(scheme);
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

/** A full-screen route without any header furniture. */
export const EmptyHeaderOptions: Options = {
	title: '',
	headerStyle: { backgroundColor: Colors.transparent },
	// On iOS a screen may only rule the status bar in apps where nothing else does.
	...(DeviceProfile.isAndroid && { statusBarHidden: true }),
	headerLeft: () => null,
	headerRight: () => null,
};
