/*
 * Draws a simple page for whichever route it is mounted on: the route's name as words, the names
 * of its parameters, and a button to leave if a screen lies beneath. Name, key and parameters come
 * from `useRoute`, so one component can serve different routes. The key is looked up in the open
 * navigation state to decide on the button.
 */
import { useRoute, useTheme } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { findRoute, navigationRef, useAppNavigation, useCloseScreen } from './navigation';

/** "FlightsBookPartnerLinks" reads as "Flights book partner links". */
const readable = (name: string) =>
	name.replace(/(?<=[a-z])[A-Z](?=[a-z])/g, (letter) => ` ${letter.toLowerCase()}`);

/** Stands in for a screen that the app doesn't have yet and shows what it would be given. */
export function PlaceholderScreen() {
	const { key, name, params } = useRoute();
	const { colors, fonts } = useTheme();
	const navigation = useAppNavigation();
	const close = useCloseScreen();
	const title = readable(name);
	// Only the names are shown, so objects and `LiveParam` values need no text form. Without
	// parameters the list is empty and its line is left out.
	const given = Object.keys(params ?? {});
	const places = navigationRef.isReady() ? findRoute(navigationRef.getRootState(), key) : [];
	// Counts stacks only, since index 1 among the tabs is just the second tab. The first screen of
	// a stack above the tabs has index 0 in its own stack but 1 in the outer one, so it gets the
	// button.
	const liesOverAnother = places.some(
		({ navigator, index }) => navigator.type === 'stack' && index > 0,
	);

	// Options can't be set while rendering; a layout effect still sets the title before the screen
	// is painted.
	useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

	return (
		<ScrollView
			contentContainerStyle={styles.content}
			style={{ backgroundColor: colors.background }}
			testID={`Placeholder.${name}`}
		>
			<View style={[styles.picture, { borderColor: colors.primary }]}>
				<View style={[styles.dot, { backgroundColor: colors.primary }]} />
			</View>
			<Text accessibilityRole="header" style={[styles.title, fonts.medium, { color: colors.text }]}>
				{title}
			</Text>
			<Text style={[styles.text, fonts.regular, { color: colors.text }]}>
				This screen is on its way.
			</Text>
			{given.length > 0 && (
				<Text style={[styles.text, fonts.regular, { color: colors.text }]}>{given.join(', ')}</Text>
			)}
			{liesOverAnother && (
				<Pressable
					accessibilityRole="button"
					onPress={close}
					style={({ pressed }) => [
						styles.button,
						{ backgroundColor: colors.primary, opacity: pressed ? 0.75 : 1 },
					]}
				>
					<Text style={[styles.buttonText, fonts.medium]}>Back</Text>
				</Pressable>
			)}
		</ScrollView>
	);
}

const styles = StyleSheet.create({
	content: { alignItems: 'center', flexGrow: 1, gap: 12, justifyContent: 'center', padding: 32 },
	picture: {
		alignItems: 'center',
		borderRadius: 40,
		borderStyle: 'dashed',
		borderWidth: 2,
		height: 80,
		justifyContent: 'center',
		marginBottom: 12,
		width: 80,
	},
	dot: { borderRadius: 8, height: 16, width: 16 },
	title: { fontSize: 20, textAlign: 'center' },
	text: { fontSize: 15, lineHeight: 22, opacity: 0.7, textAlign: 'center' },
	button: { borderRadius: 22, marginTop: 20, paddingHorizontal: 36, paddingVertical: 13 },
	buttonText: { color: 'white', fontSize: 15 },
});
