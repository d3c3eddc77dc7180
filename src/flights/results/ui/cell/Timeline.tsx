/*
 * Draws a trip as one row of parts, in the order that the timeline model returns them. Part
 * chooses the view for each kind: a stop with its time, a line for a flight, an unflown stop, or a
 * layover. Widths come from the model, which receives the density; a flight without a width
 * stretches to fill the row, and a layover without one shrinks to a single ring.
 */
import { PixelRatio, StyleSheet, Text, View } from 'react-native';
import type { Trip } from '@/core/trip/Trip';
import { DashedLine } from '@/ui/flights/DashedLine';
import { FlightStop, UnflownStop } from '@/ui/flights/FlightStop';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Roles, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { type TimelinePart, timeline } from '../../model/cell/timeline';
import { fareColors } from './FareBadge';

interface Props {
	trip: Trip;
	density?: number;
}

/** The trip from left to right: departure, layovers, arrival. */
export function Timeline({ trip, density }: Props) {
	return (
		<View style={row}>
			{timeline(trip, density).map((part, place) => (
				// The parts of a trip never change their order.
				// biome-ignore lint/suspicious/noArrayIndexKey: two parts can be alike
				<Part key={place} begins={trip.getDepartureDate()} {...part} />
			))}
		</View>
	);
}

/**
 * The departure time of the whole trip is split off from the part, so it doesn't reach Layover
 * through the spread.
 */
function Part({ begins, ...part }: TimelinePart & { begins: string }) {
	const styles = getStyles(useTheme());
	switch (part.kind) {
		// A stop whose time equals the trip's departure is styled as the first, flush with the
		// left edge; others get room on both sides. The two are compared as they stand, so they
		// need the same format.
		case 'stop':
			return (
				<FlightStop
					airportCode={part.airport}
					originalDepartureTime={begins}
					style={part.time === begins ? styles.leaving : styles.landing}
					time={part.time}
				/>
			);
		// Flights without a width share the free space equally. One with a width keeps it, but may
		// shrink when the row is too narrow.
		case 'flight':
			return (
				<View
					style={[
						styles.flight,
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

type LayoverProps = Extract<TimelinePart, { kind: 'layover' }>;

/** A layover on the timeline: one ring, or two with a line whose width shows the duration. */
function Layover({ airport, nextAirport, isSelfTransfer, isUnflown, width }: LayoverProps) {
	const theme = useTheme();
	const styles = getStyles(theme);
	// Tested against undefined, so a width of 0 would still draw the line and not the single ring.
	if (width === undefined) {
		return (
			<View style={styles.point}>
				<Ring />
				<Text style={[styles.airport, styles.name]}>{airport}</Text>
			</View>
		);
	}
	// For an unflown stay the airport is struck through and hidden from screen readers, and the
	// next airport is left out even if it is given.
	return (
		<View style={{ width }}>
			{isSelfTransfer && (
				<Picture
					size={12}
					source={Images.flights.tourist}
					style={styles.selfTransfer}
					tint={fareColors[theme].selfTransfer}
				/>
			)}
			<View style={[styles.track, isUnflown && styles.gap]}>
				{!isUnflown && <Ring />}
				<DashedLine />
				{isUnflown && <View style={styles.line} />}
				<Ring />
			</View>
			<View style={styles.airports}>
				<Text
					aria-hidden={isUnflown}
					numberOfLines={1}
					style={[styles.airport, isUnflown && styles.struck]}
				>
					{airport}
				</Text>
				{!isUnflown && nextAirport && (
					<Text numberOfLines={1} style={styles.airport}>
						{nextAirport}
					</Text>
				)}
			</View>
		</View>
	);
}

function Ring() {
	return <View style={getStyles(useTheme()).ring} />;
}

/** The airport's name is wider than the ring. */
const NAME_WIDTH = 36 * PixelRatio.getFontScale();
/**
 * The offset of the name follows from both sizes: at font scale 1.5 the name is 54 wide, so left
 * is (7 - 54) / 2 = -23.5 and its middle stays on the ring's.
 */
const RING = 7;

/**
 * The const assertion keeps 'row' a literal type, which a style needs; as a plain string it would
 * not fit flexDirection.
 */
const row = { flex: 1, flexDirection: 'row' } as const;

const palette = {
	light: { line: Colors.pinkishGrey, text: Roles.light.mutedText },
	dark: { line: DarkColors.dark_grey, text: Roles.dark.mutedText },
};

/**
 * The heights here belong together. A flight's line lies 10 points down, the middle of a layover's
 * 20 point track, and a single ring has its middle at 7 + 3.5 = 10.5. Changing one of them alone
 * breaks the line between the parts.
 */
const getStyles = themedStyle(palette, ({ line, text }) =>
	StyleSheet.create({
		leaving: { alignItems: 'flex-start', paddingRight: 6 },
		landing: { paddingHorizontal: 6 },
		flight: { backgroundColor: line, height: 1, marginTop: 10 },
		shared: { flex: 1 },
		point: { paddingTop: 7, width: RING },
		ring: { borderColor: line, borderRadius: RING, borderWidth: 1, height: RING, width: RING },
		name: {
			left: (RING - NAME_WIDTH) / 2,
			position: 'absolute',
			textAlign: 'center',
			top: 20,
			width: NAME_WIDTH,
		},
		track: { alignItems: 'center', flexDirection: 'row', height: 20 },
		gap: { paddingLeft: 5 },
		line: { backgroundColor: line, height: 1, width: 10 },
		selfTransfer: { alignSelf: 'center', position: 'absolute', top: -4 },
		airports: { flexDirection: 'row', justifyContent: 'space-between' },
		airport: { ...Typography.label, color: text },
		struck: { flex: 1, textAlign: 'right', textDecorationLine: 'line-through' },
	}),
);
