/*
 * Draws a title bar with an optional second text at the right, in a plain form and in a larger one
 * for sheets. The larger one is the same component with another set of styles, which takes the
 * place of the themed default. Spacing constants are shared between the large styles and the
 * exported height, so that both change together.
 */
import {
	type StyleProp,
	StyleSheet,
	Text,
	type TextStyle,
	TouchableOpacity,
	View,
	type ViewStyle,
} from 'react-native';
import { buttonIf } from '../buttons/buttonIf';
import { useColumnPadding } from '../screen/Column';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, Roles, Typography, themedStyle, useTheme } from '../theme/theme';

export interface HeaderProps {
	title: string;
	/** Shown at the right; a link if `onSecondaryTitlePress` is set. */
	secondaryTitle?: string;
	/**
	 * Without it the second text is still shown, but `buttonIf` gets false.
	 */
	onSecondaryTitlePress?: () => void;
	secondaryLabelStyle?: StyleProp<TextStyle>;
	/** Aligns the title with a `Column` below; the header itself stays as wide as the screen. */
	isOverColumn?: boolean;
	/** Replaces all default styles. */
	style?: Record<'container' | 'textContainer', ViewStyle> &
		Record<'titleLabel' | 'secondaryLabel', TextStyle>;
	testID?: string;
}

/** The title bar of a section. */
export function Header({
	title,
	secondaryTitle,
	onSecondaryTitlePress,
	secondaryLabelStyle,
	isOverColumn = false,
	style,
	testID,
}: HeaderProps) {
	// Hooks have to run in the same order on every render, so the theme and the column padding are
	// read even when `style` or `isOverColumn` makes them unneeded.
	const themed = getStyles(useTheme());
	// Replaced as a whole, not merged: a passed `style` has to bring all four parts.
	const styles = style ?? themed;
	const columnPadding = useColumnPadding();
	return (
		<View
			style={[styles.container, isOverColumn && { paddingHorizontal: columnPadding }]}
			testID={testID}
		>
			<View style={styles.textContainer}>
				<Text accessibilityRole="header" style={[styles.titleLabel, shrinking.label]}>
					{title}
				</Text>
				{secondaryTitle !== undefined && (
					<TouchableOpacity
						{...buttonIf(!!onSecondaryTitlePress)}
						activeOpacity={0.7}
						hitSlop={12}
						onPress={onSecondaryTitlePress}
					>
						<Text style={[styles.secondaryLabel, secondaryLabelStyle]}>{secondaryTitle}</Text>
					</TouchableOpacity>
				)}
			</View>
		</View>
	);
}

/**
 * The height below comes to 25 + 5 + 2 × 11 + 50 = 102.
 */
const above = 25;
const below = 5;
const aroundText = 11;

/** The height of `BigHeader`, for sheets that calculate their own height. */
export const BigHeaderHeight = above + below + 2 * aroundText + 50;

/** The title of a bottom sheet. */
export function BigHeader(props: Omit<HeaderProps, 'style'>) {
	return <Header {...props} style={getBigStyles(useTheme())} />;
}

/**
 * Laid over the title in both forms. Views don't shrink by default in React Native, so a long
 * title would otherwise push the second text out of the row.
 */
const shrinking = StyleSheet.create({ label: { flexShrink: 1, marginRight: 12 } });

const palette = {
	light: { ...Roles.light, bar: Colors.whiteTwo },
	dark: { ...Roles.dark, bar: DarkColors.border },
};

/**
 * Outside the themed styles, so both forms and both themes share it.
 */
const secondaryLabel = { ...Typography.body, color: Colors.lightblueTwo };

const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		container: { backgroundColor: colors.bar },
		textContainer: {
			alignItems: 'center',
			flexDirection: 'row',
			justifyContent: 'space-between',
			paddingHorizontal: 20,
			paddingVertical: 11,
		},
		titleLabel: { ...Typography.body, color: colors.text, fontFamily: Fonts.bold },
		secondaryLabel,
	}),
);

/**
 * `flex: 1` stretches the text row over the container, which is itself a row here; otherwise the
 * second text wouldn't reach the right end.
 */
const getBigStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		container: {
			backgroundColor: colors.surface,
			flexDirection: 'row',
			paddingBottom: below,
			paddingTop: above,
		},
		textContainer: {
			alignItems: 'center',
			flex: 1,
			flexDirection: 'row',
			justifyContent: 'space-between',
			paddingHorizontal: 18,
			paddingVertical: aroundText,
		},
		titleLabel: { ...Typography.title, color: 'rgb(27, 127, 229)' },
		secondaryLabel,
	}),
);
