/*
 * Renders one segment of a trip, picked by its index: the airline, both stops joined by a line,
 * then duration, flight number and an optional mark. The index also decides whether the flight
 * counts as flown, and that one flag drives the strike-through, the fading and the hiding from
 * screen readers. Whatever the parent passes as children stays outside that treatment.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSwitch } from '@/contexts/useSwitch';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { secondsInFlight } from '@/core/trip/flightFacts';
import type { Trip } from '@/core/trip/Trip';
import { Fonts, Roles, themedStyle, useTheme } from '../../theme/theme';
import { AirlineIcon } from '../AirlineIcon';
import { FlightStop } from '../FlightStop';
import { markOf, SegmentMark } from './SegmentMark';

interface Props {
	trip: Trip;
	/** Index of the trip's segment. */
	index: number;
	/** Shown below the flight. */
	children?: ReactNode;
}

/** One flight of an itinerary; struck through when the traveller doesn't take it. */
export function FlightCell({ trip, index, children }: Props) {
	const styles = getStyles(useTheme());
	const hasIcon = useSwitch('isAirlineIconEnabled');
	const segment = trip.getSegments()[index];
	// An index past the last segment renders nothing. The hooks have to stay above this return, so
	// that they run in the same order on each render.
	if (!segment) return null;
	const { airline, flight_number, departure, arrival } = segment;
	// Segments from this index on are not taken: when `getNumFlights()` gives 1, index 0 is flown
	// and index 1 is struck through.
	const isUnflown = index >= trip.getNumFlights();
	const struck = isUnflown && styles.struck;
	const mark = markOf(trip, index);
	// Filtering first avoids a stray space when the airline or the number is empty.
	const name = [airline, flight_number].filter(Boolean).join(' ');
	// Both stops measure their day shift from the start of the whole trip, not of this segment. A
	// later segment that leaves on the following day is therefore marked as well.
	const stop = { originalDepartureTime: trip.getDepartureDate(), isUnflown };
	return (
		<View style={styles.cell}>
			<View aria-hidden={isUnflown} style={isUnflown && styles.faded}>
				<Text numberOfLines={1} style={[styles.airline, struck]}>
					{trip.getAirlineName(airline).toUpperCase()}
				</Text>
				<View style={styles.route}>
					{hasIcon && (
						<View style={styles.icon}>
							<AirlineIcon code={airline} />
						</View>
					)}
					<FlightStop
						{...stop}
						airportCode={departure.airport}
						style={styles.start}
						time={departure.time}
					/>
					<View style={styles.line} />
					<FlightStop
						{...stop}
						airportCode={arrival.airport}
						style={styles.end}
						time={arrival.time}
					/>
				</View>
				<View style={[styles.details, hasIcon && styles.underTimes]}>
					<Text numberOfLines={1} style={[styles.detail, struck]}>
						{`${DateFormatter.flightDetailsDuration(secondsInFlight(segment))} | ${name}`}
					</Text>
					{mark && <Text style={styles.detail}>|</Text>}
					{mark && <SegmentMark kind={mark} />}
				</View>
			</View>
			{children}
		</View>
	);
}

/**
 * Matches the width that AirlineIcon draws. Together with the gap it indents the details by 25 +
 * 12 = 37, which lines them up with the departure time; without the icon there is no indent.
 */
const ICON_WIDTH = 25;
const GAP = 12;

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		cell: { gap: 16, paddingHorizontal: 20, paddingVertical: 18 },
		/** Looks as if covered by the cell's background colour. */
		faded: { opacity: 0.7 },
		airline: {
			color: colors.mutedText,
			fontFamily: Fonts.medium,
			fontSize: 11,
			letterSpacing: 0.6,
		},
		route: { flexDirection: 'row', gap: GAP, marginTop: 10 },
		icon: { height: 20, justifyContent: 'center', width: ICON_WIDTH },
		start: { alignItems: 'flex-start' },
		line: { backgroundColor: colors.route, flex: 1, height: 1, marginTop: 10 },
		end: { alignItems: 'flex-end' },
		details: {
			alignItems: 'center',
			flexDirection: 'row',
			flexWrap: 'wrap',
			gap: 6,
			marginTop: 10,
		},
		underTimes: { marginLeft: ICON_WIDTH + GAP },
		detail: { color: colors.mutedText, fontFamily: Fonts.light, fontSize: 13, lineHeight: 18 },
		struck: { textDecorationLine: 'line-through' },
	}),
);
