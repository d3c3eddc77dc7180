import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';

interface Props {
	/** As the reply has it: the clock at the airport. */
	time: string;
	/** When the trip begins: a landing on another day says so. */
	originalDepartureTime: string;
	airportCode: string;
	/** Ticketed, but the traveller has left before. */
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
		<View style={[styles.stop, style]}>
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

const palette = {
	light: { time: Colors.marine, airport: Colors.battleshipGrey },
	dark: { time: DarkColors.marine, airport: DarkColors.battleshipGrey },
};

const getStyles = themedStyle(palette, ({ time, airport }) =>
	StyleSheet.create({
		stop: { alignItems: 'center' },
		clock: { flexDirection: 'row' },
		time: { color: time, fontFamily: Fonts.medium, fontSize: 16, lineHeight: 20 },
		days: { color: Colors.darkishPink, fontFamily: Fonts.medium, fontSize: 10, lineHeight: 12 },
		airport: { color: airport, fontFamily: Fonts.light, fontSize: 13, lineHeight: 16 },
		struck: { textDecorationLine: 'line-through' },
	}),
);
