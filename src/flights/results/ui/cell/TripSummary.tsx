import { StyleSheet, Text } from 'react-native';
import type { Trip } from '@/core/trip/Trip';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, useTheme } from '@/ui/theme/theme';

interface Props {
	trip: Trip;
	/** Off where the airline's sign stands in the row already. */
	namesAirline: boolean;
}

/** "5h30m | 1 stop | Delta" */
export function TripSummary({ trip, namesAirline }: Props) {
	const color = useTheme() === 'dark' ? DarkColors.battleshipGrey : Colors.battleshipGrey;
	const { numberOfStops, multipleAirlines } = LocalizedStrings.flights;
	const parts = [
		trip.getFormattedDuration(),
		numberOfStops(trip.getNumStops()),
		namesAirline && trip.getAirlinesLabel(multipleAirlines),
	];
	return (
		<Text numberOfLines={1} style={[styles.text, { color }]}>
			{parts.filter(Boolean).join(' | ')}
		</Text>
	);
}

const styles = StyleSheet.create({
	text: { fontFamily: Fonts.light, fontSize: 13, lineHeight: 18 },
});
