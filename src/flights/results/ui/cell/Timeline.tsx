import { StyleSheet, View } from 'react-native';
import type { Trip } from '@/core/trip/Trip';
import { FlightStop, UnflownStop } from '@/ui/flights/FlightStop';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { useTheme } from '@/ui/theme/theme';
import { type TimelinePart, timeline } from '../../model/cell/timeline';
import { Layover } from './Layover';

interface Props {
	trip: Trip;
	density?: number;
}

/** The trip from left to right: where it leaves, changes and lands. */
export function Timeline({ trip, density }: Props) {
	return (
		<View style={styles.row}>
			{timeline(trip, density).map((part, place) => (
				// The parts of one trip never trade places.
				// biome-ignore lint/suspicious/noArrayIndexKey: two parts can be alike
				<Part key={place} begins={trip.getDepartureDate()} {...part} />
			))}
		</View>
	);
}

function Part({ begins, ...part }: TimelinePart & { begins: string }) {
	const lineColor = useTheme() === 'dark' ? DarkColors.dark_grey : Colors.pinkishGrey;
	switch (part.kind) {
		case 'stop':
			return (
				<FlightStop
					airportCode={part.airport}
					originalDepartureTime={begins}
					style={part.time === begins ? styles.start : styles.end}
					time={part.time}
				/>
			);
		case 'flight':
			return (
				<View
					style={[
						styles.flight,
						{ backgroundColor: lineColor },
						part.width === undefined ? styles.shared : { flexShrink: 1, width: part.width },
					]}
				/>
			);
		case 'unflown':
			return <UnflownStop airportCode={part.airport} style={{ width: part.width }} />;
		case 'layover':
			return <Layover {...part} />;
	}
}

const styles = StyleSheet.create({
	row: { flex: 1, flexDirection: 'row' },
	start: { alignItems: 'flex-start', paddingRight: 6 },
	end: { paddingHorizontal: 6 },
	flight: { height: 1, marginTop: 10 },
	shared: { flex: 1 },
});
