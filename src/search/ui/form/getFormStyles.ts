import { StyleSheet } from 'react-native';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, Radius, Roles, Space, themedStyle } from '@/ui/theme/theme';

const palette = {
	light: {
		...Roles.light,
		label: Colors.battleshipGrey,
		value: Colors.black,
		swapLine: Colors.whiteFive,
	},
	dark: {
		...Roles.dark,
		label: Colors.battleshipGrey,
		value: Colors.white,
		swapLine: DarkColors.border,
	},
};

export const formIconTint = { light: Colors.battleshipGrey, dark: Colors.white };

/**
 * Shared by the flight, hotel and car forms: a card of rows, with thin lines between all fields.
 */
export const getFormStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		form: { gap: Space.m, paddingBottom: 28, paddingHorizontal: Space.l, paddingTop: Space.m },
		card: {
			backgroundColor: colors.surface,
			borderColor: colors.line,
			borderRadius: Radius.large,
			borderWidth: 1,
			boxShadow: '0 2px 12px rgba(6, 37, 67, 0.08)',
			overflow: 'hidden',
		},
		/** Fields wrap when they don't fit beside each other. */
		row: { flexDirection: 'row', flexWrap: 'wrap' },
		/**
		 * Draws the lines between fields. Its outer edges lie outside the card, which clips their
		 * lines.
		 */
		box: {
			borderColor: colors.line,
			borderLeftWidth: 1,
			borderTopWidth: 1,
			flexDirection: 'row',
			flexGrow: 1,
			marginLeft: -1,
			marginTop: -1,
		},
		field: {
			alignItems: 'center',
			flexDirection: 'row',
			flexGrow: 1,
			flexShrink: 1,
			gap: Space.s,
			minHeight: 52,
			paddingHorizontal: 16,
			paddingVertical: Space.s,
		},
		// Share of a row's width, independent of its content.
		oneShare: { flexBasis: 0, flexGrow: 1 },
		twoShares: { flexBasis: 0, flexGrow: 2 },
		/** Half of the card on tablets; phones have room for only one. */
		half: { flexBasis: 240 },
		growing: { flexGrow: 1 },
		centered: { justifyContent: 'center' },
		touched: { backgroundColor: colors.pressed },
		text: { color: colors.value, flexShrink: 1, fontFamily: Fonts.medium, fontSize: 13 },
		placeholder: {
			color: colors.label,
			flexShrink: 1,
			fontFamily: Fonts.light,
			fontSize: 14,
		},
		divider: { alignSelf: 'center', backgroundColor: colors.line, height: 20, width: 1 },
		swapDivider: { backgroundColor: colors.swapLine, height: '80%', width: 1 },
		swapPicture: { backgroundColor: colors.surface },
		button: { backgroundColor: colors.action, borderRadius: 2, minHeight: 52 },
	}),
);
