/*
 * Provides two building blocks for booking instructions: a centred box with a badge, a text and
 * further content, and a list of search criteria that can go inside such a box. The criteria are
 * worked out from the trips and passengers at render time, and a round trip gets two date lines
 * where a one-way trip gets one. Both share the themed styles at the end and hold no state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import type { Trip } from '@/core/trip/Trip';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	/** "Step 2" */
	badge: string;
	/**
	 * Can be left out when the children say everything, as in the box of tips.
	 */
	text?: string;
	children?: ReactNode;
}

/** One step of the instructions for booking elsewhere. */
export function BookingStep({ badge, text, children }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.box}>
			<Text style={styles.badge}>{badge}</Text>
			{text && <Text style={styles.text}>{text}</Text>}
			{children}
		</View>
	);
}

interface CriteriaProps {
	trip: Trip;
	/**
	 * Its presence alone makes the search a round trip; there is no separate flag.
	 */
	tripReturn?: Trip;
	passengers: PassengerCounts;
}

/** The search criteria that find the trip on another site. */
export function SearchCriteriaStep({ trip, tripReturn, passengers }: CriteriaProps) {
	const styles = getStyles(useTheme());
	const texts = LocalizedStrings.flights.booking.partnersLinks.alternateBookingStep2;
	// Takes the departure of whichever trip it is given, so the return date is the day the flight
	// back leaves, not the day it lands.
	const day = (of: Trip) => DateFormatter.flightDetailsDepartureDate(of.getDepartureDate());
	// The text doubles as the key, which React needs for the two dates passed as an array. Nothing
	// separates the bullet from the text, so each text has to bring its own leading blank, as the
	// passenger line does.
	const line = (text: string, style?: object) => (
		<Text key={text} style={[styles.line, style]}>
			{`•${text}`}
		</Text>
	);
	return (
		<View style={styles.lines}>
			{line(texts.from + trip.getSrcAirport())}
			{/* Other sites only find the trip with the end of its ticket, beyond the hidden city. */}
			{line(texts.to + trip.getDstAirportSkipped())}
			{line(texts.type + (tripReturn ? texts.roundTrip : texts.oneWay))}
			{tripReturn
				? [
						line(texts.departureDate + day(trip), styles.indented),
						line(texts.returnDate + day(tripReturn), styles.indented),
					]
				: line(texts.date + day(trip))}
			{line(` ${Passengers.getDescription(passengers)}`)}
		</View>
	);
}

const getStyles = themedStyle(Roles, ({ surface, page, text, mutedText }) =>
	StyleSheet.create({
		box: {
			alignItems: 'center',
			backgroundColor: surface,
			borderRadius: Radius.medium,
			gap: Space.m,
			overflow: 'hidden',
			paddingVertical: Space.l,
		},
		badge: {
			backgroundColor: page,
			borderRadius: 9,
			color: mutedText,
			fontFamily: Fonts.bold,
			fontSize: 10,
			letterSpacing: 0.5,
			overflow: 'hidden',
			paddingHorizontal: 10,
			paddingVertical: 3,
			textTransform: 'uppercase',
		},
		text: {
			...Typography.body,
			color: text,
			fontFamily: Fonts.bold,
			lineHeight: 20,
			paddingHorizontal: Space.l,
			textAlign: 'center',
		},
		lines: { alignSelf: 'stretch', paddingHorizontal: Space.l },
		line: { ...Typography.body, color: text, lineHeight: 24 },
		indented: { marginLeft: 10 },
	}),
);
