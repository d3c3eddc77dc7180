import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { keptForScreenReaders } from '../text/keptForScreenReaders';
import { Fonts, Roles, Typography, themedStyle, useTheme } from '../theme/theme';

interface Props {
	/** Local time at the airport, as in the reply. */
	time: string;
	/** Start of the trip: an arrival on a later day is marked. */
	originalDepartureTime: string;
	airportCode: string;
	/** Part of the ticket, but the traveller has left the trip before. */
	isUnflown?: boolean;
	style?: StyleProp<ViewStyle>;
}

/** Where and when a flight leaves or lands. */
export function FlightStop({
	time,
	originalDepartureTime,
	airportCode,
	isUnflown = false,
	style,
}: Props) {
	const styles = getStyles(useTheme());
	const days = DateFormatter.flightStopTimeShift(originalDepartureTime, time);
	const struck = isUnflown && styles.struck;
	const clock = (
		<Text numberOfLines={1} style={[styles.time, struck]}>
			{DateFormatter.flightTimeFormat(time)}
		</Text>
	);
	return (
		<View {...keptForScreenReaders} style={[styles.stop, style]}>
			{days === 0 ? (
				clock
			) : (
				<View style={styles.clock}>
					{clock}
					<Text style={[styles.days, struck]}>{days > 0 ? `+${days}` : `−${-days}`}</Text>
				</View>
			)}
			<Text numberOfLines={1} style={[styles.airport, struck]}>
				{airportCode}
			</Text>
		</View>
	);
}

interface UnflownStopProps {
	airportCode: string;
	style?: StyleProp<ViewStyle>;
}

/** The end of a hidden-city ticket, struck through: the traveller gets off before. */
export function UnflownStop({ airportCode, style }: UnflownStopProps) {
	const styles = getStyles(useTheme());
	return (
		<View style={[styles.unflownStop, style]}>
			<View style={styles.track}>
				<View style={styles.line} />
				<View style={styles.dot} />
			</View>
			<Text aria-hidden numberOfLines={1} style={[styles.airport, styles.small, styles.struck]}>
				{airportCode}
			</Text>
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		stop: { alignItems: 'center' },
		clock: { flexDirection: 'row' },
		time: { ...Typography.heading, color: colors.text, lineHeight: 20 },
		days: { color: colors.deal, fontFamily: Fonts.medium, fontSize: 10, lineHeight: 12 },
		airport: { color: colors.mutedText, fontFamily: Fonts.light, fontSize: 13, lineHeight: 16 },
		small: { fontSize: 12 },
		struck: { textDecorationLine: 'line-through' },
		unflownStop: { alignItems: 'flex-end', minWidth: 30 },
		track: { alignItems: 'center', alignSelf: 'stretch', flexDirection: 'row', height: 20 },
		line: { backgroundColor: colors.route, flex: 1, height: 1, minWidth: 15 },
		dot: { borderColor: colors.route, borderRadius: 4, borderWidth: 1, height: 7, width: 7 },
	}),
);
