import { StyleSheet } from 'react-native';
import { Roles, Space, Typography, themedStyle } from '@/ui/theme/theme';

/** Styles that the permission screens share. */
export const getPermissionStyles = themedStyle(Roles, ({ surface, text, mutedText, line }) =>
	StyleSheet.create({
		screen: { alignItems: 'center', backgroundColor: surface, flex: 1 },
		column: { flex: 1, maxWidth: 500, width: '100%' },
		title: { ...Typography.title, color: text, textAlign: 'center' },
		text: { ...Typography.body2, color: mutedText, lineHeight: 20 },
		heading: { ...Typography.heading, color: text },
		line: { backgroundColor: line },
		surface: { backgroundColor: surface },
		button: { alignSelf: 'stretch', borderRadius: 25, minHeight: 50, paddingVertical: Space.m },
		buttonText: { fontSize: 16 },
	}),
);
