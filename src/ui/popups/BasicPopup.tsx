/*
 * Puts one text into the frame of `BasePopup`, either as it is or, with `showHTML`, with its tags
 * parsed by `MarkupText`.
 */
import { StyleSheet, Text } from 'react-native';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';
import { BasePopup, type BasePopupProps } from './BasePopup';
import { MarkupText } from './MarkupText';

export interface BasicPopupProps extends Omit<BasePopupProps, 'children'> {
	text: string;
	/** Draws the inline tags of `text` instead of showing them. */
	showHTML?: boolean;
}

/**
 * Everything except the text and its flag goes to the frame unchanged, so the frame's defaults
 * apply here too.
 */
export function BasicPopup({ text, showHTML, ...frame }: BasicPopupProps) {
	const styles = getStyles(useTheme());
	return (
		<BasePopup {...frame}>
			{showHTML ? (
				<MarkupText style={styles.text}>{text}</MarkupText>
			) : (
				<Text style={styles.text}>{text}</Text>
			)}
		</BasePopup>
	);
}

/**
 * One colour for each theme, so the style callback receives a single colour, not a table.
 */
const palette = {
	light: Colors.greyishBrownFour,
	dark: DarkColors.greyishBrownSeven,
};

const getStyles = themedStyle(palette, (color) =>
	StyleSheet.create({
		text: {
			color,
			fontFamily: Fonts.light,
			fontSize: 14,
			lineHeight: 20,
			paddingBottom: 20,
			textAlign: 'center',
		},
	}),
);
