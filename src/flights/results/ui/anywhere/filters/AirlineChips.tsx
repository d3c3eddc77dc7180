/*
 * Shows the selected airlines as chips with a remove button, in a row that scrolls sideways. The
 * selection belongs to the caller: a tap reports the id, and the chip goes when new ids come back.
 * The row measures its content and its visible width to decide whether to draw the fades.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { AirlineName } from '@/flights/results/model/anywhere/airlines';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	/**
	 * Used to look up names; the chips themselves follow selectedIds and its order.
	 */
	airlines: readonly AirlineName[];
	selectedIds: readonly string[];
	onRemove: (id: string) => void;
}

/** The selected airlines in a row that fades at an end where it can be scrolled. */
export function AirlineChips({ airlines, selectedIds, onRemove }: Props) {
	const theme = useTheme();
	const styles = getStyles(theme);
	// Two callbacks fill in one width each, in either order, so both build on the previous state
	// to keep the other's value. Before that 0 > 0 + 1 is false and nothing fades. The spare 1
	// absorbs rounding: with 300 visible, a row of 301 has no fades and one of 302 has.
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
					// A selected airline that is not in the list still gets a chip, labelled with
					// its id, so that it can be removed.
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

/**
 * The left fade runs from start to end and the right one from end to start, so both are solid at
 * the outer edge.
 */
const start = { x: 0, y: 0 };
const end = { x: 1, y: 0 };

/**
 * Appending 00 sets the alpha to zero while keeping the colour, which requires the surface to be a
 * six-digit hex colour.
 */
const fades = {
	light: [Roles.light.surface, `${Roles.light.surface}00`],
	dark: [Roles.dark.surface, `${Roles.dark.surface}00`],
} as const;

const palette = {
	light: { ...Roles.light, chip: 'rgb(219, 226, 231)' },
	dark: { ...Roles.dark, chip: '#333033' },
};

/**
 * The fades lie on top of the chips and must let touches through to them. The remove button is at
 * least 32 wide and high, and its hitSlop of 8 on each side brings the touch area to 48.
 */
const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		row: { gap: Space.s },
		chip: {
			alignItems: 'center',
			backgroundColor: colors.chip,
			borderRadius: 16,
			flexDirection: 'row',
			minHeight: 32,
			paddingLeft: Space.m,
		},
		text: { ...Typography.body, color: colors.text },
		remove: { alignItems: 'center', justifyContent: 'center', minHeight: 32, minWidth: 32 },
		pressed: { opacity: 0.5 },
		fade: { bottom: 0, pointerEvents: 'none', position: 'absolute', top: 0, width: 6 },
	}),
);
