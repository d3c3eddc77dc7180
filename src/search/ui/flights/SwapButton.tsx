/*
 * Draws a button for use between two place fields and leaves the exchange itself to the caller's
 * onPress. Leaving out onPress is the way to turn it off: the press is disabled and the picture
 * fades to 0.4 opacity.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { useTheme } from '@/ui/theme/theme';
import { formIconTint, getFormStyles } from '../form/getFormStyles';

/**
 * The two field labels, renamed to build the spoken label, since the picture alone has no text to
 * read.
 */
const { flightsTopTextFieldPlaceholder: from, flightsBottomTextFieldPlaceholder: to } =
	LocalizedStrings.suggestions;

/** Exchanges the two places that it stands between. */
export function SwapButton({ onPress }: { onPress?: () => void }) {
	const theme = useTheme();
	const formStyles = getFormStyles(theme);
	return (
		<Pressable
			accessibilityLabel={`${from} ⇄ ${to}`}
			accessibilityRole="button"
			disabled={!onPress}
			onPress={onPress}
			style={({ pressed, hovered }) => [styles.button, (pressed || hovered) && formStyles.touched]}
		>
			<View style={[styles.line, formStyles.swapDivider]} />
			<View style={[styles.picture, formStyles.swapPicture]}>
				<Picture
					size={20}
					source={Images.search.swap}
					style={!onPress && styles.disabled}
					tint={formIconTint[theme]}
				/>
			</View>
		</Pressable>
	);
}

/**
 * The line is positioned absolutely, so it takes no room beside the picture. It comes first in the
 * JSX, which puts the picture on top of it; changing that order would draw the line across the
 * arrows.
 */
const styles = StyleSheet.create({
	button: { alignItems: 'center', justifyContent: 'center', width: 44 },
	line: { position: 'absolute' },
	// The picture's arrows point up and down, the places stand side by side.
	picture: { borderRadius: 12, padding: 2, transform: [{ rotate: '90deg' }] },
	disabled: { opacity: 0.4 },
});
