/*
 * Draws one cabin class as a radio option, with a checkmark and a highlighted label when selected.
 * It holds no state: the parent decides which row is selected and changes that in onPress.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import type { FareClass } from '@/core/passengers/FareClass';
import { FareClassName } from '@/core/passengers/FareClass';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, useTheme } from '../theme/theme';

interface Props {
	fareClass: FareClass;
	isSelected: boolean;
	onPress: () => void;
}

export function FareClassRow({ fareClass, isSelected, onPress }: Props) {
	// Only the unselected label follows the theme; the selected blue is the same in both.
	const plainColor = useTheme() === 'dark' ? DarkColors.greyishBrownSeven : Colors.greyishBrown;
	return (
		<Pressable
			aria-checked={isSelected}
			onPress={onPress}
			role="radio"
			style={({ pressed }) => [styles.row, pressed && styles.pressed]}
		>
			<Text style={[styles.label, { color: isSelected ? Colors.clearBlueTwo : plainColor }]}>
				{FareClassName(fareClass)}
			</Text>
			{isSelected && <Picture size={18} source={Images.filters.checkmark} />}
		</Pressable>
	);
}

/**
 * The label's flex pushes the checkmark to the far edge, and the minimum height leaves room for
 * its 18 points, so selecting doesn't resize a one-line row.
 */
const styles = StyleSheet.create({
	row: { alignItems: 'center', flexDirection: 'row', minHeight: 56 },
	pressed: { opacity: 0.75 },
	label: { flex: 1, fontFamily: Fonts.medium, fontSize: 16 },
});
