import { StyleSheet } from 'react-native';
import { Roles, Space, Typography, themedStyle } from '@/ui/theme/theme';

/** Styles that the permission screens share. */
export const getPermissionStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { alignItems: 'center', backgroundColor: colors.plainPage, flex: 1 },
		column: { flex: 1, maxWidth: 500, width: '100%' },
		title: { ...Typography.title, color: colors.text, textAlign: 'center' },
		text: { ...Typography.body2, color: colors.mutedText, lineHeight: 20 },
		heading: { ...Typography.heading, color: colors.text },
		line: { backgroundColor: colors.line },
		surface: { backgroundColor: colors.surface },
		button: { alignSelf: 'stretch', borderRadius: 25, minHeight: 50, paddingVertical: Space.m },
		buttonText: { fontSize: 16 },
	}),
);
