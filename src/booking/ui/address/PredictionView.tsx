/*
 * Draws one row of the address search: a title, an optional second line and a spinner while its
 * address loads. The typed text is highlighted in both lines, and the press is left to the caller,
 * so the same row serves for suggestions and for the text itself.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Spinner } from '@/ui/screen/Spinner';
import { HighlightedText } from '@/ui/text/Highlighter';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

type Props = {
	/**
	 * Missing if a suggestion comes without formatted texts.
	 */
	title?: string;
	subtitle?: string;
	/** The typed text, which is highlighted in both lines. */
	query: string;
	isLoading?: boolean;
	onPress: () => void;
};

/** A suggested address. */
export function PredictionView({ title, subtitle, query, isLoading = false, onPress }: Props) {
	const styles = getStyles(useTheme());
	// Spread into both lines, so that they mark the query alike.
	const marked = { highlightedStyle: styles.marked, query };
	return (
		<Pressable
			accessibilityRole="button"
			onPress={onPress}
			style={({ pressed }) => [styles.row, pressed && styles.pressed]}
		>
			<View style={styles.texts}>
				<HighlightedText {...marked} style={styles.title} title={title} />
				{!!subtitle && <HighlightedText {...marked} style={styles.subtitle} title={subtitle} />}
			</View>
			{isLoading && <Spinner size={24} />}
		</Pressable>
	);
}

/**
 * Adds the highlight colour to the roles of each theme, so that `getStyles` finds it among the
 * other colours.
 */
const palette = {
	light: { ...Roles.light, marked: Colors.black },
	dark: { ...Roles.dark, marked: DarkColors.marine },
};

/**
 * Title and subtitle are both muted, which makes the marked part stand out.
 */
const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		row: {
			alignItems: 'center',
			borderBottomColor: colors.line,
			borderBottomWidth: StyleSheet.hairlineWidth,
			flexDirection: 'row',
			gap: Space.m,
			minHeight: 68,
			paddingHorizontal: Space.l,
		},
		pressed: { opacity: 0.7 },
		texts: { flex: 1, gap: Space.xs },
		title: { ...Typography.body, color: colors.mutedText },
		subtitle: { ...Typography.caption, color: colors.mutedText },
		marked: { color: colors.marked },
	}),
);
