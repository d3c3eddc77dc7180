import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { AirlineName } from '@/flights/results/model/anywhere/airlines';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	airlines: readonly AirlineName[];
	selectedIds: readonly string[];
	onRemove: (id: string) => void;
}

/** The chosen airlines in a row. Where it goes on beyond an end, that end fades. */
export function AirlineChips({ airlines, selectedIds, onRemove }: Props) {
	const theme = useTheme();
	const styles = getStyles(theme);
	const [widths, setWidths] = useState({ row: 0, visible: 0 });
	const names = new Map(airlines.map(({ id, name }) => [id, name]));
	const fade = fades[theme];
	return (
		<View>
			<ScrollView
				contentContainerStyle={styles.row}
				horizontal
				keyboardShouldPersistTaps="handled"
				onContentSizeChange={(row) => setWidths((before) => ({ ...before, row }))}
				onLayout={({ nativeEvent }) =>
					setWidths((before) => ({ ...before, visible: nativeEvent.layout.width }))
				}
				showsHorizontalScrollIndicator={false}
			>
				{selectedIds.map((id) => {
					const name = names.get(id) ?? id;
					return (
						<View key={id} style={styles.chip}>
							<Text style={styles.text}>{name}</Text>
							<Pressable
								accessibilityLabel={`${LocalizedStrings.filters.clear}: ${name}`}
								accessibilityRole="button"
								hitSlop={8}
								onPress={() => onRemove(id)}
								style={({ pressed }) => [styles.remove, pressed && styles.pressed]}
								testID={TestIDGenerator.FlightFilters.airlinesAutocompleteChip(id)}
							>
								<Text style={styles.text}>×</Text>
							</Pressable>
						</View>
					);
				})}
			</ScrollView>
			{widths.row > widths.visible + 1 && (
				<>
					<LinearGradient
						colors={fade}
						end={end}
						start={start}
						style={[styles.fade, { left: 0 }]}
					/>
					<LinearGradient
						colors={fade}
						end={start}
						start={end}
						style={[styles.fade, { right: 0 }]}
					/>
				</>
			)}
		</View>
	);
}

const start = { x: 0, y: 0 };
const end = { x: 1, y: 0 };

const fades = {
	light: [Colors.white, `${Colors.white}00`],
	dark: [DarkColors.white, `${DarkColors.white}00`],
} as const;

const palette = {
	light: { fill: 'rgb(219, 226, 231)', text: Colors.greyishBrown },
	dark: { fill: '#333033', text: DarkColors.greyishBrownSeven },
};

const getStyles = themedStyle(palette, ({ fill, text }) =>
	StyleSheet.create({
		row: { gap: 8 },
		chip: {
			alignItems: 'center',
			backgroundColor: fill,
			borderRadius: 16,
			flexDirection: 'row',
			minHeight: 32,
			paddingLeft: 12,
		},
		text: { color: text, fontFamily: Fonts.medium, fontSize: 13 },
		remove: { alignItems: 'center', justifyContent: 'center', minHeight: 32, minWidth: 32 },
		pressed: { opacity: 0.5 },
		fade: { bottom: 0, pointerEvents: 'none', position: 'absolute', top: 0, width: 6 },
	}),
);
