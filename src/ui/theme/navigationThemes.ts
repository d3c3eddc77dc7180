/*
 * Builds the light and dark React Navigation themes once, at load: `colors` translates a palette
 * into the library's colour names, and both themes share one set of fonts.
 */
import type { Theme } from '@react-navigation/native';
import { Colors, DarkColors } from './Colors';
import { Fonts } from './theme';

const fonts: Theme['fonts'] = {
	regular: { fontFamily: Fonts.light, fontWeight: '400' },
	medium: { fontFamily: Fonts.medium, fontWeight: '500' },
	bold: { fontFamily: Fonts.bold, fontWeight: '600' },
	heavy: { fontFamily: Fonts.black, fontWeight: '700' },
};

/**
 * Cards get the page's background, so bars coloured by the theme blend into it.
 */
const colors = (palette: typeof Colors | typeof DarkColors): Theme['colors'] => ({
	background: palette.background,
	border: palette.border,
	card: palette.background,
	notification: palette.darkishPink,
	primary: palette.clearBlueTwo,
	text: palette.marine,
});

export const NavigationThemeLight: Theme = { dark: false, colors: colors(Colors), fonts };
export const NavigationThemeDark: Theme = { dark: true, colors: colors(DarkColors), fonts };
