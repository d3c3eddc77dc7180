/*
 * Draws a city as a small dot with the city's name as its label; hidden-city trips get another
 * color.
 */
import { StyleSheet, View } from 'react-native';
import { MapMarker } from '@/platform/MapMarker';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import type { Destination } from '../../../model/anywhere/Destination';

/** A city whose price has no room at this zoom. */
export function WildcardDotPin({ trip }: { trip: Destination }) {
	// The lowest level, so that a dot doesn't cover a price pin.
	return (
		<MapMarker
			accessibilityLabel={trip.cityName}
			coordinate={trip.coordinate}
			testID={TestIDGenerator.WildcardFlights.mapPin}
			zIndex={0}
		>
			<View style={[styles.dot, trip.hidden_city && styles.hiddenCity]} />
		</MapMarker>
	);
}

/**
 * A radius of half the size makes a circle; the border leaves 12 − 2 × 2 = 8 points of color.
 */
const styles = StyleSheet.create({
	dot: {
		backgroundColor: Colors.green,
		borderColor: Colors.white,
		borderRadius: 6,
		borderWidth: 2,
		boxShadow: '0 1px 2px rgba(0, 0, 0, 0.25)',
		height: 12,
		width: 12,
	},
	hiddenCity: { backgroundColor: Colors.darkishPink },
});
