/*
 * Draws a labelled switch that keeps no state: value comes from the caller, and a tap goes back
 * through onChange without the new value, so the caller has to work that out itself.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, useTheme } from '@/ui/theme/theme';
import { FormSwitch } from '../form/FormSwitch';
import { getFormStyles } from '../form/getFormStyles';

type Props = { value: boolean; onChange: () => void };

/** Sends the search to the site for tickets that are paid with miles. */
export function MilesSwitch(choice: Props) {
	// airlineMiles is used twice: FormSwitch hands label on to the toggle but draws only its
	// children, so the visible text has to be passed as a child too.
	const { airlineMiles, airlineMilesBeta } = LocalizedStrings.search;
	return (
		<FormSwitch label={airlineMiles} {...choice}>
			<View style={styles.texts}>
				<Text style={styles.badge}>{airlineMilesBeta}</Text>
				<Text numberOfLines={1} style={getFormStyles(useTheme()).text}>
					{airlineMiles}
				</Text>
			</View>
		</FormSwitch>
	);
}

const styles = StyleSheet.create({
	texts: { alignItems: 'flex-end' },
	badge: {
		color: Colors.bright_blue,
		fontFamily: Fonts.bold,
		fontSize: 10,
		fontStyle: 'italic',
		textTransform: 'lowercase',
	},
});
