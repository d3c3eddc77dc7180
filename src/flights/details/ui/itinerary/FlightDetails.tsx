/*
 * Shows one itinerary with its price, price history and booking buttons. The screen component
 * looks up the current version of the tapped trip in the results store and passes it on with its
 * savings. `Details` draws the latest version until one half is tapped for booking, and the
 * version of that moment from then on. The buttons all go through `didTapBook` to `useBooking`,
 * whose `isBooking` brings up the loading screen.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { useSwitch } from '@/contexts/useSwitch';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { IsDateFromPast } from '@/core/dates/dayPredicates';
import type { Trip } from '@/core/trip/Trip';
import { foundTrips } from '@/flights/results/model/results/ResultsState';
import { savingsOf } from '@/flights/results/model/results/returns';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { useDateRenewal } from '@/navigation/useDateRenewal';
import { useNextScreen } from '@/navigation/useNextScreen';
import { FlightDetailsBody } from '@/ui/flights/itinerary/Itinerary';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { ReviewHelper } from '@/ui/review/ReviewHelper';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { usePriceHistory } from '../../data/usePriceHistory';
import type { SectionFlightDetailsType } from '../../model/booking';
import type { FlightDetailsProps, FlightDetailsRoutes } from '../../routes';
import { FlightDetailsFooter } from './FlightDetailsFooter';
import { PriceHistory } from './PriceHistory';
import { useBooking } from './useBooking';

interface ScreenProps {
	route: RouteProp<FlightDetailsRoutes, 'FlightDetails'>;
}

export function FlightDetailsScreen({ route }: ScreenProps) {
	const { trip: tapped, search, results } = route.params;
	const isSameFlight = (trip: Trip) => trip.getFlightKey() === tapped.getFlightKey();
	// New results may hold the same flight at another price, and the flight key finds it there. If
	// the flight is missing from them, the tapped trip stays on the screen.
	const trip = useStore(results.value, (state) => foundTrips(state).find(isSameFlight) ?? tapped);
	// Worked out for the trip found above, so the savings match the price shown.
	const savings = useStore(results.value, (state) => savingsOf(trip, state));
	const close = useCloseScreen();
	return (
		<FlightDetails
			// The results below search from today.
			onDayPassed={close}
			search={search}
			separateTicketsSavings={savings}
			trip={trip}
		/>
	);
}

/** One itinerary. The key resets the scroll position and all state for another trip. */
export const FlightDetails = (props: FlightDetailsProps) => (
	<Details key={props.trip.getFlightCode()} {...props} />
);

function Details(latest: FlightDetailsProps) {
	// A cheaper fare for both flights may arrive after one of them has been booked.
	const [halfBooked, setHalfBooked] = useState<FlightDetailsProps>();
	// Everything below reads this and not `latest`, so trip, search and savings come from the same
	// moment.
	const itinerary = halfBooked ?? latest;
	const { trip, search, separateTicketsSavings } = itinerary;
	const { passengers, fareClass } = search;
	const styles = getStyles(useTheme());
	const { book, isBooking } = useBooking(itinerary);
	useEffect(() => ReviewHelper.mark('FLIGHT_DETAILS'), []);
	// When the departure day has passed, the screen gives way, unless a half was tapped: its
	// traveller may still need the other one.
	useDateRenewal(() => {
		if (!halfBooked && IsDateFromPast(search.departureDate)) latest.onDayPassed?.();
	});
	useNextScreen('FlightsBookPartnerLinks');
	useNextScreen('FlightsBook');

	const price = trip.getCostInDollars();
	// A trip without a separate departure is itself the way out, so the price history is asked for
	// the outbound airports in either case.
	const departTrip = trip.getDepartTrip() ?? trip;
	const history = usePriceHistory(
		{
			from: departTrip.getSrcAirport(),
			to: departTrip.getDstAirport(),
			depart: search.departureDate,
			return: search.returnDate,
			flights: trip.getFlightCode(),
		},
		search,
		price,
	);

	// Returns a handler for one button. With a section it first fixes the itinerary as it is now;
	// without one the whole trip is booked at once and nothing needs fixing. A tap on the second
	// half sets the same itinerary again, as `itinerary` is the fixed one by then.
	const didTapBook = (type: string, section?: SectionFlightDetailsType) => () => {
		AnalyticsHelper.addTapButtonEvent('book', 'FlightDetails', { type });
		if (section) setHalfBooked(itinerary);
		book(section);
	};
	const hasSeparateTickets = trip.hasSeparateTickets();
	const showsSavings = useSwitch('isSeparateTicketsSavingsEnabled');
	// Turns cents into whole dollars, rounded down so as not to promise too much: 3,250 cents
	// become 32. With the switch off, or with no savings, this is undefined and the banner is left
	// out.
	const savings =
		showsSavings && separateTicketsSavings ? Math.floor(separateTicketsSavings / 100) : undefined;
	// Separate tickets are booked by the two buttons in the body, other trips by the one in the
	// footer, so a handler is undefined wherever its button does not apply. The loading screen
	// comes last so that it is painted over both.
	return (
		<View style={styles.container} testID={TestIDGenerator.FlightDetails.container}>
			<FlightDetailsBody
				fareClass={fareClass}
				footerComponent={history && <PriceHistory points={history} />}
				headerComponent={savings !== undefined && <SeparateTicketsBanner />}
				onBookDeparting={hasSeparateTickets ? didTapBook('departure', 'TRIP_TO') : undefined}
				onBookReturning={hasSeparateTickets ? didTapBook('return', 'TRIP_BACK') : undefined}
				passengers={passengers}
				trip={trip}
			/>
			<FlightDetailsFooter
				onBook={
					hasSeparateTickets ? undefined : didTapBook(trip.getDepartTrip() ? 'roundtrip' : 'oneway')
				}
				passengers={passengers}
				savingInDollars={savings}
				totalPriceInDollars={price}
			/>
			{isBooking && <LoadingScreen spinnerColor={Colors.white} style={styles.loading} />}
		</View>
	);
}

/** Explains why departure and return are booked separately. */
function SeparateTicketsBanner() {
	const styles = getStyles(useTheme());
	const { separateTicketsInfoPrefix, separateTicketsInfo } = LocalizedStrings.flights;
	// The bold prefix is nested in the outer text, so both wrap together as one paragraph.
	return (
		<Pressable
			accessibilityRole="link"
			onPress={() => InAppBrowser.open(Constants.SEPARATE_TICKETS_FAQ_URL)}
			style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
		>
			<Picture size={20} source={Images.flights.info} />
			<Text style={styles.text}>
				<Text style={styles.prefix}>{separateTicketsInfoPrefix}</Text>
				{separateTicketsInfo}
			</Text>
		</Pressable>
	);
}

/**
 * `flex: 1` on the text keeps it within the width beside the picture, where it wraps.
 */
const getStyles = themedStyle(Roles, ({ note, text }) =>
	StyleSheet.create({
		container: { flex: 1 },
		loading: { backgroundColor: '#2e3d68', opacity: 0.7 },
		banner: {
			alignItems: 'center',
			backgroundColor: note,
			flexDirection: 'row',
			gap: Space.m,
			paddingHorizontal: Space.l,
			paddingVertical: Space.m,
		},
		pressed: { opacity: 0.75 },
		text: { ...Typography.body2, color: text, flex: 1, lineHeight: 20 },
		prefix: { fontFamily: Fonts.bold },
	}),
);
