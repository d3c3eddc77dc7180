/*
 * Lists what to enter in another site's search as bulleted lines: both airports, the type of trip,
 * the dates and the passengers. A return trip changes the type and replaces the single date by two
 * indented ones. The styles are fixed outside the component, so the text colour is chosen from the
 * theme at render time and added to each line.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import type { Trip } from '@/core/trip/Trip';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, useTheme } from '@/ui/theme/theme';

interface Props {
	trip: Trip;
	tripReturn?: Trip;
	passengers: PassengerCounts;
}

/** What to type into another search to find the trip. */
export function SearchCriteriaStep({ trip, tripReturn, passengers }: Props) {
	const color = useTheme() === 'dark' ? DarkColors.marine : Colors.marine;
	const texts = LocalizedStrings.flights.booking.partnersLinks.alternateBookingStep2;
	// Used for both trips, so the return date is the day on which the flight back departs.
	const day = (of: Trip) => DateFormatter.flightDetailsDepartureDate(of.getDepartureDate());
	// The text is also the key, which the two dates in the array need. The passed style comes last
	// and would win over the base style and the colour; here it just adds the indent.
	const line = (text: string, style?: object) => (
		<Text key={text} style={[styles.line, { color }, style]}>
			{`•${text}`}
		</Text>
	);
	return (
		<View style={styles.lines}>
			{line(texts.from + trip.getSrcAirport())}
			{/* The ticket's end, beyond a hidden city: other searches know no other. */}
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

const styles = StyleSheet.create({
	lines: { alignSelf: 'stretch', paddingHorizontal: 24 },
	line: { fontFamily: Fonts.medium, fontSize: 14, lineHeight: 24 },
	indented: { marginLeft: 10 },
});
