import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/theme';

/** The small line in the box of a `ResultsHeaderFrame`: `SearchDetail`s with `SearchDetailDivider`s between them. */
export const SearchDetailsRow = ({ children }: { children: ReactNode }) => (
	<View style={styles.row}>{children}</View>
);

interface Props {
	/** For screen readers, where the text alone says too little. */
	label?: string;
	onPress: () => void;
	testID?: string;
	mayShrink?: boolean;
	/** Icons and `SearchDetailText`s. */
	children: ReactNode;
}

/** A part of the search, which a tap changes. */
export const SearchDetail = ({ label, onPress, testID, mayShrink, children }: Props) => (
	<Pressable
		accessibilityLabel={label}
		accessibilityRole="button"
		hitSlop={{ bottom: 8, left: 4, right: 4 }}
		onPress={onPress}
		style={({ pressed }) => [
			styles.detail,
			mayShrink && styles.shrinking,
			pressed && styles.pressed,
		]}
		testID={testID}
	>
		{children}
	</Pressable>
);

export const SearchDetailText = ({ children }: { children: ReactNode }) => (
	<Text maxFontSizeMultiplier={1.3} numberOfLines={1} style={styles.text}>
		{children}
	</Text>
);

export const SearchDetailDivider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
	row: { alignItems: 'center', flexDirection: 'row', gap: 6 },
	detail: {
		alignItems: 'center',
		flexDirection: 'row',
		gap: 4,
		paddingBottom: 8,
		paddingTop: 2,
	},
	shrinking: { flexShrink: 1 },
	divider: { backgroundColor: Colors.white30, height: 12, marginBottom: 6, width: 1 },
	text: {
		color: Colors.white,
		flexShrink: 1,
		fontFamily: Fonts.light,
		fontSize: 13,
		lineHeight: 17,
	},
	pressed: { opacity: 0.6 },
});
