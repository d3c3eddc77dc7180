/*
 * Draws a row of text tabs and reports presses on those not selected. The parent holds the
 * selection and has to pass the new key back for the highlight to move.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/theme';

interface Props<Tab extends string> {
	tabs: readonly { key: Tab; title: string }[];
	selected: Tab;
	onSelect: (tab: Tab) => void;
}

/**
 * The type parameter ties the keys, the selection and the callback together, so a misspelt key
 * fails to compile. The selected tab is disabled, so onSelect always means a change.
 */
export function SheetTabs<Tab extends string>({ tabs, selected, onSelect }: Props<Tab>) {
	return (
		<View role="tablist" style={styles.row}>
			{tabs.map(({ key, title }) => (
				<Pressable
					key={key}
					aria-selected={key === selected}
					disabled={key === selected}
					hitSlop={8}
					onPress={() => onSelect(key)}
					role="tab"
				>
					<Text style={[styles.title, key === selected && styles.selected]}>{title}</Text>
				</Pressable>
			))}
		</View>
	);
}

const styles = StyleSheet.create({
	row: { flexDirection: 'row', gap: 24, paddingBottom: 12 },
	title: { color: Colors.warmGreySix, fontFamily: Fonts.bold, fontSize: 24 },
	selected: { color: Colors.curiousBlue },
});
