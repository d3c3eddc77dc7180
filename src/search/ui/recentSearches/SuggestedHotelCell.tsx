/*
 * Draws one search row as a card: an icon, the title over its description, and a block that looks
 * like a button. The whole card is a single tap target and hands the same `row` object back
 * through `onPress`, so its owner decides what the tap does. Colors come from `palette` by way of
 * `getStyles`, according to the current theme.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { AnimatedTouchableOpacity } from '@/ui/buttons/AnimatedTouchableOpacity';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { FittedText } from '@/ui/text/FittedText';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import type { SearchRow } from '../../model/recentSearches/searchRows';

type Props = { row: SearchRow; onPress: (row: SearchRow) => void };

/** Offers a room in the city where the user is. */
export function SuggestedHotelCell({ row, onPress }: Props) {
	const styles = getStyles(useTheme());
	// The block with the price label is a plain view with no handler of its own, so a tap on it
	// counts as a tap on the card.
	return (
		<AnimatedTouchableOpacity onPress={() => onPress(row)} style={styles.card}>
			<Picture size={14} source={Images.suggestions.currentLocationIcon} tint={Colors.clearBlue} />
			<View style={styles.texts}>
				<Text numberOfLines={1} style={styles.title}>
					{row.title}
				</Text>
				<FittedText style={styles.desc}>{row.desc}</FittedText>
			</View>
			<View style={styles.button}>
				<Text style={styles.buttonText}>{LocalizedStrings.search.button.checkPrices}</Text>
			</View>
		</AnimatedTouchableOpacity>
	);
}

/**
 * Both themes carry the same keys because the style function below takes all five by name.
 */
const palette = {
	light: {
		card: Colors.white,
		title: Colors.marine,
		desc: Colors.battleshipGrey,
		button: Colors.greenyBlue,
		shadow: 'rgba(195, 210, 219, 0.5)',
	},
	dark: {
		card: DarkColors.white,
		title: DarkColors.marine,
		desc: DarkColors.battleshipGrey,
		button: DarkColors.greenyBlue,
		shadow: 'rgba(0, 0, 0, 0.5)',
	},
};

/**
 * `shadow` becomes part of a string: in the light theme the card gets `0 1px 5px rgba(195, 210,
 * 219, 0.5)`.
 */
const getStyles = themedStyle(palette, ({ card, title, desc, button, shadow }) =>
	StyleSheet.create({
		card: {
			alignItems: 'center',
			backgroundColor: card,
			borderRadius: 5,
			boxShadow: `0 1px 5px ${shadow}`,
			flexDirection: 'row',
			gap: 14,
			marginHorizontal: 20,
			marginVertical: 16,
			padding: 20,
		},
		texts: { flex: 1, gap: 4 },
		title: { color: title, fontFamily: Fonts.medium, fontSize: 14 },
		desc: { color: desc, fontFamily: Fonts.medium, fontSize: 12 },
		button: {
			backgroundColor: button,
			borderRadius: 2,
			justifyContent: 'center',
			minHeight: 36,
			paddingHorizontal: 16,
		},
		buttonText: { color: Colors.white, fontFamily: Fonts.medium, fontSize: 13 },
	}),
);
