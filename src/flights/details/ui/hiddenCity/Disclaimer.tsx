import { StyleSheet, Text } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Colors } from '@/ui/theme/Colors';
import { DarkColors } from '@/ui/theme/DarkColors';
import { Fonts } from '@/ui/theme/Fonts';
import { useTheme } from '@/ui/theme/useTheme';

export function Disclaimer() {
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
