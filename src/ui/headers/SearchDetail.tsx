import type { ReactNode } from 'react';
import {
	Pressable,
	type StyleProp,
	StyleSheet,
	Text,
	useWindowDimensions,
	View,
	type ViewStyle,
} from 'react-native';
import { FittedText } from '../text/FittedText';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/theme';

interface TitleProps {
	title: string;
	numberOfLines?: number;
	/** Without it the name is no button. */
	onPress?: () => void;
	testID?: string;
	style?: StyleProp<ViewStyle>;
}

/** A place in the first line of the box of a `ResultsHeaderFrame`, which a tap changes. */
export const SearchTitle = ({ title, numberOfLines = 1, onPress, testID, style }: TitleProps) => (
	<Pressable
		accessibilityRole="button"
		disabled={!onPress}
		hitSlop={{ left: 13, right: 13, top: 8 }}
		onPress={onPress}
		style={({ pressed }) => [styles.titleBox, style, pressed && styles.pressed]}
		testID={testID}
	>
		<Text maxFontSizeMultiplier={1.3} numberOfLines={numberOfLines} style={styles.title}>
			{title}
		</Text>
	</Pressable>
);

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
	/** Has what the others leave: for an icon with a `SearchDetailWord`. */
	isLast?: boolean;
	/** Icons and `SearchDetailText`s. */
	children: ReactNode;
}

/** A part of the search, which a tap changes. */
export const SearchDetail = ({ label, onPress, testID, mayShrink, isLast, children }: Props) => (
	<Pressable
		accessibilityLabel={label}
		accessibilityRole="button"
		hitSlop={{ bottom: 8, left: 4, right: 4 }}
		onPress={onPress}
		style={({ pressed }) => [
			styles.detail,
			mayShrink && styles.shrinking,
			isLast && styles.last,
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

/** Adds to an icon what it means, and goes where there is no room for all of it. */
export function SearchDetailWord({ children }: { children: string }) {
	const { fontScale } = useWindowDimensions();
	return (
		<View style={[styles.word, { height: styles.text.lineHeight * Math.min(fontScale, 1.3) }]}>
			{/* Holds the only line that is seen: what doesn't fit beside it begins the next. */}
			<View style={styles.lineStart} />
			<SearchDetailText>{children}</SearchDetailText>
		</View>
	);
}

export const SearchDetailDivider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
	// The room around the text belongs to the control: the next ones are close below.
	titleBox: { paddingBottom: 3, paddingTop: 8 },
	title: { color: Colors.white, fontFamily: Fonts.bold, fontSize: 16, lineHeight: 19 },
	row: { alignItems: 'center', flexDirection: 'row', gap: 4 },
	detail: {
		alignItems: 'center',
		flexDirection: 'row',
		gap: 3,
		paddingBottom: 8,
		paddingTop: 2,
	},
	shrinking: { flexShrink: 1 },
	// At least the icon.
	last: { flexBasis: 12, flexGrow: 1 },
	word: { flexDirection: 'row', flexShrink: 1, flexWrap: 'wrap', overflow: 'hidden' },
	lineStart: { height: '100%', width: 1 },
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
