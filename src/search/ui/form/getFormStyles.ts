import { StyleSheet } from 'react-native';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle } from '@/ui/theme/theme';

const palette = {
	light: {
		placeholder: Colors.battleshipGrey,
		text: Colors.black,
		border: Colors.border,
		swapBackground: Colors.whiteFive,
		surface: Colors.white,
		touched: Colors.whitePressed,
		buttonBackground: Colors.clearBlueTwo,
	},
	dark: {
		placeholder: Colors.battleshipGrey,
		text: Colors.white,
		border: DarkColors.border,
		swapBackground: DarkColors.border,
		surface: DarkColors.white,
		touched: DarkColors.whitePressed,
		buttonBackground: DarkColors.clearBlueTwo,
	},
};

export const formIconTint = { light: Colors.battleshipGrey, dark: Colors.white };

/** What the flight, hotel and car forms share. */
export const getFormStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		form: { gap: 12, paddingBottom: 24, paddingHorizontal: 20, paddingTop: 8 },
		row: { flexDirection: 'row', gap: 15 },
		box: {
			backgroundColor: colors.surface,
			borderColor: colors.border,
			borderRadius: 5,
			borderWidth: 1,
			flexDirection: 'row',
			overflow: 'hidden',
		},
		field: {
			alignItems: 'center',
			flexDirection: 'row',
			flexGrow: 1,
			flexShrink: 1,
			gap: 8,
			minHeight: 46,
			paddingHorizontal: 12,
			paddingVertical: 8,
		},
		// Of a row's width, whatever stands in the field.
		oneShare: { flexBasis: 0, flexGrow: 1 },
		twoShares: { flexBasis: 0, flexGrow: 2 },
		growing: { flexGrow: 1 },
		shrinking: { flexShrink: 1 },
		centered: { justifyContent: 'center' },
		/** Words in a large font or a long language get a row of their own before they shrink. */
		wrapping: { flexWrap: 'wrap', rowGap: 12 },
		/** Two of them share a box: they need their room for the words. */
		compact: { flexShrink: 0, gap: 6, paddingHorizontal: 10 },
		touched: { backgroundColor: colors.touched },
		text: { color: colors.text, flexShrink: 1, fontFamily: Fonts.medium, fontSize: 13 },
		placeholder: {
			color: colors.placeholder,
			flexShrink: 1,
			fontFamily: Fonts.light,
			fontSize: 14,
		},
		line: { backgroundColor: colors.border, width: 1 },
		divider: { alignSelf: 'center', backgroundColor: colors.border, height: 20, width: 1 },
		swapDivider: { backgroundColor: colors.swapBackground, height: '80%', width: 1 },
		swapPicture: { backgroundColor: colors.surface },
		button: { backgroundColor: colors.buttonBackground, borderRadius: 2, minHeight: 44 },
	}),
);
