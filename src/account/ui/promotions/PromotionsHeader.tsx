/*
 * Shows the field and the button for adding a promo code, below two lines of explanation in
 * selection mode. It has no state: the text and whether it can be added come from the parent, and
 * each edit goes back through `onChangeText`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { keyboard } from '@/platform/screen/keyboard';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import { PromotionButton } from './PromotionButton';

interface Props {
	selectionMode: boolean;
	promoCode: string;
	onChangeText: (text: string) => void;
	onAddCode: () => void;
	isAddButtonEnabled: boolean;
}

const texts = LocalizedStrings.promotions;

/** Explains the list and has a field to add a code. */
export function PromotionsHeader({
	selectionMode,
	promoCode,
	onChangeText,
	onAddCode,
	isAddButtonEnabled,
}: Props) {
	const styles = getStyles(useTheme());
	// Used by both the button and the keyboard's return key.
	const add = () => {
		keyboard.dismiss();
		// The return key works even while the button is disabled, so the condition is checked here
		// too. With only spaces typed, it closes the keyboard and adds nothing.
		if (isAddButtonEnabled) onAddCode();
	};
	return (
		<View style={styles.header}>
			{selectionMode && (
				<View style={styles.titles}>
					<Text accessibilityRole="header" style={styles.title}>
						{texts.header1}
					</Text>
					<Text style={styles.subtitle}>{texts.header2}</Text>
				</View>
			)}
			<TarvolinTextInput
				accessibilityLabel={texts.placeholder}
				autoCapitalize="characters"
				clearButtonMode="while-editing"
				containerStyle={styles.field}
				onChangeText={onChangeText}
				onSubmitEditing={add}
				placeholder={texts.placeholder}
				returnKeyType="done"
				style={styles.code}
				value={promoCode}
			/>
			<PromotionButton disabled={!isAddButtonEnabled} onPress={add} text={texts.add} />
		</View>
	);
}

const palette = {
	light: { title: Colors.marine, subtitle: Colors.battleshipGrey, field: Colors.white },
	dark: { title: DarkColors.marine, subtitle: DarkColors.battleshipGrey, field: DarkColors.white },
};

/**
 * Gaps and margins add up: the titles end 24 above the field, 12 from the header's `gap` and 12
 * from their own margin.
 */
const getStyles = themedStyle(palette, ({ title, subtitle, field }) =>
	StyleSheet.create({
		header: { gap: 12, marginBottom: 12 },
		titles: { gap: 8, marginBottom: 12, marginTop: 4 },
		title: {
			color: title,
			fontFamily: Fonts.bold,
			fontSize: 20,
			lineHeight: 26,
			textAlign: 'center',
		},
		subtitle: {
			color: subtitle,
			fontFamily: Fonts.medium,
			fontSize: 14,
			lineHeight: 20,
			textAlign: 'center',
		},
		field: { backgroundColor: field, borderRadius: 8 },
		code: { fontSize: 16, minHeight: 48 },
	}),
);
