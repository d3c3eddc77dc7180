import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Tabs that aren't on show stay drawn. In browsers the Tab key would walk through them unseen. */
export function TabPage({ children }: { children: ReactNode }) {
	// Only browsers know it.
	const keys = { inert: !useIsFocused() };
	return (
		<View {...keys} style={styles.page}>
			{children}
		</View>
	);
}

const styles = StyleSheet.create({ page: { flex: 1 } });
