/*
 * Draws one promotion as a card that behaves like a checkbox. The card keeps no selection of its
 * own: a tap hands the whole item to the parent, which decides and passes `isSelected` back.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import type { Promotion } from '../../model/promotions/Promotion';

interface Props {
	item: Promotion;
	isSelected: boolean;
	onPress: (item: Promotion) => void;
}

export function PromoCodeCell({ item, isSelected, onPress }: Props) {
	// Subtitle and date are left out when empty. The `!!` in front of them matters, as an empty
	// string would otherwise become a child outside `Text`, which React Native does not accept.
	// The code must remain the card's last child, because the tests of `Promotions` read it from
	// there.
	const { title, subtitle, date, code } = item;
	const styles = getStyles(useTheme());
	return (
		<Pressable
			accessibilityRole="checkbox"
			aria-checked={isSelected}
			onPress={() => onPress(item)}
			style={({ pressed }) => [
				styles.card,
				isSelected && styles.selected,
				pressed && styles.pressed,
			]}
		>
			<Text style={styles.title}>{title}</Text>
			{!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
			{!!date && (
				<Text style={styles.date}>
					{LocalizedStrings.promotions.validUntil(DateFormatter.hotelDetailsFormat(date))}
				</Text>
			)}
			<Text style={styles.code}>{code}</Text>
		</Pressable>
	);
}

/**
 * Both themes need the same keys, since `getStyles` reads them by name.
 */
const palette = {
	light: {
		card: Colors.white,
		border: Colors.border,
		title: Colors.marine,
		text: Colors.battleshipGrey,
		code: Colors.curiousBlue,
	},
	dark: {
		card: DarkColors.white,
		border: DarkColors.border,
		title: DarkColors.marine,
		text: DarkColors.battleshipGrey,
		code: Colors.clearBlueTwo,
	},
};

/**
 * `selected` replaces the card's background instead of tinting it, so at an opacity of 0.1 mostly
 * the screen behind shows through.
 */
const getStyles = themedStyle(palette, ({ card, border, title, text, code }) =>
	StyleSheet.create({
		card: {
			backgroundColor: card,
			borderColor: border,
			borderRadius: 12,
			borderWidth: 1,
			padding: 16,
		},
		selected: { backgroundColor: 'rgba(36, 169, 255, 0.1)', borderColor: Colors.clearBlueTwo },
		pressed: { opacity: 0.75 },
		title: { color: title, fontFamily: Fonts.bold, fontSize: 16, lineHeight: 22 },
		subtitle: {
			color: text,
			fontFamily: Fonts.medium,
			fontSize: 14,
			lineHeight: 20,
			marginTop: 4,
		},
		date: { color: text, fontFamily: Fonts.medium, fontSize: 12, lineHeight: 16, marginTop: 8 },
		code: {
			color: code,
			fontFamily: Fonts.bold,
			fontSize: 16,
			letterSpacing: 1,
			lineHeight: 22,
			marginTop: 12,
		},
	}),
);
