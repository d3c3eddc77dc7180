/*
 * Draws one tappable choice: a round picture with a title below it, marked as selected both by
 * colour and in the accessibility state. It holds no state, so the parent must pass a new
 * isSelected after onTap for the look to change.
 */
import { StyleSheet, View } from 'react-native';
import { AnimatedTouchableOpacity } from '@/ui/buttons/AnimatedTouchableOpacity';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { FittedText } from '@/ui/text/FittedText';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';

type Props = { isSelected: boolean; icon: PictureSource; title: string; onTap: () => void };

/** Chooses what is searched for. */
export function TypeButton({ isSelected, icon, title, onTap }: Props) {
	// The look bundles the styles with two tints, because the picture takes its colour as a prop
	// and can't get it from a style sheet.
	const { styles, tint, selectedTint } = getLook(useTheme());
	return (
		<AnimatedTouchableOpacity
			accessibilityState={{ selected: isSelected }}
			onPress={onTap}
			style={styles.button}
		>
			<View style={[styles.holder, isSelected && styles.selected]}>
				<Picture size={40} source={icon} tint={isSelected ? selectedTint : tint} />
			</View>
			<FittedText style={styles.title}>{title}</FittedText>
		</AnimatedTouchableOpacity>
	);
}

/**
 * The resting tint is the same in both themes, which is why it stands outside the palette.
 */
const tint = '#5C5C72';

const palette = {
	light: {
		background: Colors.background,
		selected: '#F1F2F2',
		selectedTint: Colors.clearBlueThree,
		title: Colors.marine,
	},
	dark: {
		background: '#212121',
		selected: 'rgba(178, 185, 207, 0.2)',
		selectedTint: DarkColors.clearBlueTwo,
		title: DarkColors.marine,
	},
};

/**
 * The selected style holds nothing but a background. It is listed after the holder style in the
 * component, so it replaces that background and leaves radius and padding alone.
 */
const getLook = themedStyle(palette, ({ background, selected, selectedTint, title }) => ({
	tint,
	selectedTint,
	styles: StyleSheet.create({
		button: { alignItems: 'center', flexShrink: 1, gap: 8, marginHorizontal: 5, minWidth: 84 },
		holder: { backgroundColor: background, borderRadius: 30, padding: 10 },
		selected: { backgroundColor: selected },
		title: { color: title, fontFamily: Fonts.medium, fontSize: 16 },
	}),
}));
