/*
 * Holds the colours and shapes of a day for both themes. Day draws the band first and the box
 * after it, so a chosen square covers the band; at the ends of a range the band keeps to one half,
 * from the middle to the right edge or from the left edge to the middle.
 */
import { StyleSheet } from 'react-native';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, Roles, themedStyle } from '@/ui/theme/theme';

/**
 * Band and plain square share this height and the cap below, so their edges line up. In a row of
 * 36 the cap is 33.12 and wins; in one of 40 it is 36.8 and the full 34 shows.
 */
const SQUARE = 34;
/** Leaves a gap between weeks when rows are lowest. */
const maxHeight = '92%';

const palette = {
	light: {
		number: Colors.greyishBrownSeven,
		otherNumber: '#bdbdbd',
		square: Roles.light.action,
		ring: Colors.clearBlueTwoDisabled,
		band: '#d7ebfc',
		price: 'rgb(165, 165, 165)',
		lowPrice: Colors.green,
	},
	dark: {
		number: DarkColors.greyishBrownSeven,
		otherNumber: '#66666b',
		square: Roles.dark.action,
		ring: 'hsl(204, 60%, 60%)',
		band: 'hsl(204, 55%, 20%)',
		price: '#98989d',
		lowPrice: Colors.greenishTeal,
	},
};

/**
 * Derived from the sheet, so a new style reaches the parts of a day without a change here.
 */
export type DayStyles = ReturnType<typeof getDayStyles>;

/** The band of a range runs through its squares, however wide the days are. */
export const getDayStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		day: { alignItems: 'center', flex: 1, justifyContent: 'center' },
		band: {
			backgroundColor: colors.band,
			height: SQUARE,
			maxHeight,
			position: 'absolute',
			pointerEvents: 'none',
			left: 0,
			right: 0,
		},
		fromMiddle: { left: '50%' },
		toMiddle: { right: '50%' },
		box: {
			alignItems: 'center',
			borderRadius: 2,
			height: SQUARE,
			maxHeight,
			justifyContent: 'center',
			minWidth: SQUARE,
		},
		chosen: { backgroundColor: colors.square },
		double: { borderColor: colors.ring, borderWidth: 3, height: SQUARE + 6, minWidth: SQUARE + 6 },
		number: { color: colors.number, fontFamily: Fonts.light, fontSize: 16, lineHeight: 19 },
		otherNumber: { color: colors.otherNumber },
		strongNumber: { fontFamily: Fonts.medium },
		chosenText: { color: Roles.light.textOnColor },
		price: {
			color: colors.price,
			fontFamily: Fonts.light,
			fontSize: 10,
			height: 11,
			lineHeight: 11,
		},
		lowPrice: { color: colors.lowPrice, fontFamily: Fonts.medium },
	}),
);
