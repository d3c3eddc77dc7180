import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FittedText } from '../text/FittedText';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/theme';

interface TitleProps {
	title: string;
	numberOfLines?: number;
	/** Without it the name isn't a button. */
	onPress?: () => void;
	testID?: string;
	style?: StyleProp<ViewStyle>;
}

/** A place in the first line of a `ResultsHeaderFrame`'s box; a tap changes it. */
export const SearchTitle = ({ title, numberOfLines = 1, onPress, testID, style }: TitleProps) => (
	<Pressable
		accessibilityRole="button"
		disabled={!onPress}
		hitSlop={{ left: 13, right: 13, top: 8 }}
		onPress={onPress}
		style={({ pressed }) => [styles.titleBox, style, pressed && styles.pressed]}
		testID={testID}
	>
		<FittedText
			maxFontSizeMultiplier={1.3}
			minimumFontScale={0.75}
			numberOfLines={numberOfLines}
			style={styles.title}
		>
			{title}
		</FittedText>
	</Pressable>
);

/**
 * The second line in the box of a `ResultsHeaderFrame`: `SearchDetail`s, separated by
 * `SearchDetailDivider`s.
 */
export const SearchDetailsRow = ({ children }: { children: ReactNode }) => (
	<View style={styles.row}>{children}</View>
);

interface Props {
	/** For screen readers, when the visible text isn't enough. */
	label?: string;
	onPress: () => void;
	testID?: string;
	mayShrink?: boolean;
	/** Icons and `SearchDetailText`s. */
	children: ReactNode;
}

/** One part of the search; a tap changes it. */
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
	<FittedText maxFontSizeMultiplier={1.3} minimumFontScale={0.7} style={styles.text}>
		{children}
	</FittedText>
);

export const SearchDetailDivider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
	// Enlarges the tap area mostly upwards: the next controls are close below.
	titleBox: { paddingBottom: 3, paddingTop: 8 },
	title: { color: Colors.white, fontFamily: Fonts.bold, fontSize: 16, lineHeight: 19 },
	// The limit lets dates shrink in lines that wrap.
	row: { alignItems: 'center', flexDirection: 'row', gap: 4, maxWidth: '100%' },
	detail: {
		alignItems: 'center',
		flexDirection: 'row',
		gap: 3,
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
