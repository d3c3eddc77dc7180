/*
 * Shows a booking's reference in large, bold, centred text below an optional title, with colours
 * from the current theme.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Fonts, Roles, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	title?: string;
	reference: string | number;
}

/** The reference of a booking, which can be copied. */
export function BookingReference({ title, reference }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View>
			{title && <Text style={styles.title}>{title}</Text>}
			<Text selectable style={styles.reference}>
				{reference}
			</Text>
		</View>
	);
}

/**
 * Defined below the component that uses it, which works because the module has finished loading
 * before anything renders.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		title: { ...Typography.body2, color: colors.text, lineHeight: 20, textAlign: 'center' },
		reference: {
			color: colors.text,
			fontFamily: Fonts.bold,
			fontSize: 28,
			lineHeight: 36,
			textAlign: 'center',
		},
	}),
);
