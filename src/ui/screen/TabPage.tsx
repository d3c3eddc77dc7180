import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Hidden tabs stay mounted, and stories leave the tabs below them in view. `inert` keeps the Tab key
 * out of them in browsers.
 */
export function TabPage({ children }: { children: ReactNode }) {
	// Only browsers support `inert`, so React Native's types don't include it.
	const keys = { inert: !useIsFocused() };
	return (
		<View {...keys} style={styles.page}>
			{children}
		</View>
	);
}

const styles = StyleSheet.create({ page: { flex: 1 } });
