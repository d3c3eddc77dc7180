/*
 * Draws a labelled swatch for every entry of the two colour tables. The tables are read at render
 * time, so a colour added to either appears here without a change, in the order of its table.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts } from '../theme/theme';
import { Sample, Section } from './Section';

export function ColorsSection() {
	return (
		<Section title="Colours">
			{Object.entries({ Colors, DarkColors }).map(([name, colors]) => (
				<Sample key={name} name={name}>
					<View style={styles.grid}>
						{Object.entries(colors).map(([color, value]) => (
							<View key={color} style={styles.cell}>
								<View style={[styles.swatch, { backgroundColor: value }]} />
								<Text style={styles.name}>{color}</Text>
							</View>
						))}
					</View>
				</Sample>
			))}
		</Section>
	);
}

/**
 * The border keeps a swatch visible when its colour equals the ground behind it.
 */
const styles = StyleSheet.create({
	grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
	cell: { gap: 4, width: 92 },
	swatch: { borderColor: Colors.border, borderRadius: 8, borderWidth: 1, height: 40 },
	name: { color: Colors.battleshipGrey, fontFamily: Fonts.light, fontSize: 10 },
});
