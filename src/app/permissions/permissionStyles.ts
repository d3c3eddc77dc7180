import { StyleSheet } from 'react-native';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle } from '@/ui/theme/theme';

const palette = {
	light: {
		background: Colors.white,
		text: Colors.marine,
		quietText: Colors.slate,
		line: Colors.paleGrey,
	},
	dark: {
		background: DarkColors.white,
		text: DarkColors.marine,
		quietText: DarkColors.battleshipGrey,
		line: DarkColors.placeholder,
	},
};

/** What the explaining screens have in common. */
export const getPermissionStyles = themedStyle(palette, ({ background, text, quietText, line }) =>
	StyleSheet.create({
		screen: { alignItems: 'center', backgroundColor: background, flex: 1 },
		column: { flex: 1, maxWidth: 500, width: '100%' },
		title: {
			color: text,
			fontFamily: Fonts.bold,
			fontSize: 24,
			lineHeight: 31,
			textAlign: 'center',
		},
		text: { color: quietText, fontFamily: Fonts.light, fontSize: 15, lineHeight: 22 },
		heading: { color: text, fontFamily: Fonts.medium, fontSize: 16, lineHeight: 22 },
		line: { backgroundColor: line },
		surface: { backgroundColor: background },
		button: { alignSelf: 'stretch', borderRadius: 25, minHeight: 50, paddingVertical: 12 },
		buttonText: { fontSize: 16 },
	}),
);
