/*
 * Gives the shared `Header` the look of a bottom sheet's title, and exports a height for sheets to
 * reckon with. The spacings feed both the styles and that height.
 */
import { StyleSheet } from 'react-native';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';
import { Header, type HeaderProps } from './Header';

/**
 * Changing one of these three changes layout and sum together: 25 + 5 + 2 × 11 + 50 = 102.
 */
const above = 25;
const below = 5;
const aroundText = 11;

/** What a sheet reserves for its big header when it works out its own height. */
export const BigHeaderHeight = above + below + 2 * aroundText + 50;

/** The title of a bottom sheet. */
export function BigHeader(props: Omit<HeaderProps, 'style'>) {
	return <Header {...props} style={getStyles(useTheme())} />;
}

/**
 * The palette is a bare color for each theme, so the callback gets a string.
 */
const getStyles = themedStyle({ light: Colors.white, dark: DarkColors.white }, (background) =>
	StyleSheet.create({
		container: {
			backgroundColor: background,
			flexDirection: 'row',
			paddingBottom: below,
			paddingTop: above,
		},
		textContainer: {
			alignItems: 'center',
			flex: 1,
			flexDirection: 'row',
			justifyContent: 'space-between',
			paddingHorizontal: 18,
			paddingVertical: aroundText,
		},
		titleLabel: { color: 'rgb(27, 127, 229)', fontFamily: Fonts.bold, fontSize: 20 },
		secondaryLabel: { color: Colors.lightblueTwo, fontFamily: Fonts.medium, fontSize: 14 },
	}),
);
