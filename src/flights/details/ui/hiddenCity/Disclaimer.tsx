/*
 * Shows the no-affiliation text in small, light type.
 */
import { StyleSheet, Text } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, useTheme } from '@/ui/theme/theme';

export function Disclaimer() {
	// The colour is the one style that depends on the theme, so it is merged in at render.
	const color = useTheme() === 'dark' ? DarkColors.battleshipGrey : Colors.battleshipGrey;
	return (
		<Text style={[styles.text, { color }]}>
			{LocalizedStrings.flights.booking.hiddenCityCheckboxes.noAffiliation}
		</Text>
	);
}

const styles = StyleSheet.create({
	text: { fontFamily: Fonts.light, fontSize: 12, lineHeight: 17 },
});
