/*
 * Draws a row with a radio mark, an optional label and an optional detail, and reports a tap with
 * the row's `name`. It keeps no state: `isSelected` decides the mark, the weight of the label and
 * what screen readers hear, so nothing changes until the owner passes a new value.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { selectableID } from '../testIds/TestIDGenerator';
import { Colors } from '../theme/Colors';
import { Fonts, Roles, themedStyle, useTheme } from '../theme/theme';

/**
 * Generic, so that `onPress` gets the same type that the caller gave as `name`, such as a union of
 * strings.
 */
interface Props<Name> {
	/** Passed to the tap handler. */
	name: Name;
	/**
	 * Without a label, no Text is rendered and the accessibility label is left undefined instead
	 * of empty.
	 */
	label?: string;
	isSelected: boolean;
	isEnabled?: boolean;
	/**
	 * Keeps the label in the heavier font even while the row isn't selected.
	 */
	boldLabel?: boolean;
	/**
	 * Changes only the margins of the mark: 10 on both sides instead of 20 and 19.
	 */
	isCompact?: boolean;
	/** Shown after the label. */
	detail?: ReactNode;
	style?: StyleProp<ViewStyle>;
	onPress: (name: Name) => void;
	_testID?: string;
}

/** One row of a single-choice list. */
export function RadioButton<Name>({
	name,
	label = '',
	isSelected,
	isEnabled = true,
	boldLabel = false,
	isCompact = false,
	detail,
	style,
	onPress,
	_testID,
}: Props<Name>) {
	// Needed beyond the styles: in the dark theme an unselected mark is tinted grey, while in all
	// other cases no tint is passed.
	const theme = useTheme();
	const styles = getStyles(theme);
	const { radioButtonOn, radioButtonOff } = Images.filters;
	return (
		<Pressable
			accessibilityLabel={label || undefined}
			accessibilityRole="radio"
			aria-checked={isSelected}
			disabled={!isEnabled}
			onPress={() => onPress(name)}
			style={[styles.row, style]}
			testID={selectableID(_testID, isSelected)}
		>
			<Picture
				size={18}
				source={isSelected ? radioButtonOn : radioButtonOff}
				style={isCompact ? styles.compactMark : styles.mark}
				tint={theme === 'dark' && !isSelected ? Colors.grayNickel : undefined}
			/>
			{!!label && (
				<Text style={[styles.label, (isSelected || boldLabel) && styles.boldLabel]}>{label}</Text>
			)}
			{detail}
		</Pressable>
	);
}

/**
 * The row has no left padding because the mark brings its own margin. The label's `flex: 1` takes
 * up the free width and so pushes `detail` to the right end.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			flexDirection: 'row',
			flexGrow: 1,
			paddingRight: 20,
			paddingVertical: 15,
		},
		mark: { marginLeft: 20, marginRight: 19 },
		compactMark: { marginHorizontal: 10 },
		label: {
			color: colors.option,
			flex: 1,
			fontFamily: Fonts.light,
			fontSize: 14,
			lineHeight: 20,
		},
		boldLabel: { fontFamily: Fonts.medium },
	}),
);
