import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Config } from '@/core/config/Config';
import { FlightDetailsBody } from '@/ui/flights/itinerary/FlightDetailsBody';
import { ReviewHelper } from '@/ui/review/ReviewHelper';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { usePriceHistory } from '../../data/usePriceHistory';
import type { SectionFlightDetailsType } from '../../model/booking';
import type { FlightDetailsProps } from '../../routes';
import { PriceHistory } from '../priceHistory/PriceHistory';
import { FlightDetailsFooter } from './FlightDetailsFooter';
import { SeparateTicketsBanner } from './SeparateTicketsBanner';
import { useBooking } from './useBooking';

/** One itinerary with all that speaks for and against it. Another trip begins at its top, with nothing left of the last one. */
export const FlightDetails = (props: FlightDetailsProps) => (
	<Details key={props.trip.getFlightCode()} {...props} />
);

function Details(props: FlightDetailsProps) {
	const { trip, search, separateTicketsSavings } = props;
	const { passengers, fareClass } = search;
	const { book, isBooking } = useBooking(props);
	useEffect(() => ReviewHelper.mark('FLIGHT_DETAILS'), []);

	const price = trip.getCostInDollars();
	const wayOut = trip.getDepartTrip() ?? trip;
	const history = usePriceHistory(
		{
			from: wayOut.getSrcAirport(),
			to: wayOut.getDstAirport(),
			depart: search.departureDate,
			return: search.returnDate,
			flights: trip.getFlightCode(),
		},
		passengers,
		price,
	);

	const didTapBook = (type: string, section?: SectionFlightDetailsType) => () => {
		AnalyticsHelper.addTapButtonEvent('book', 'FlightDetails', { type });
		book(section);
	};
	const hasSeparateTickets = trip.hasSeparateTickets();
	const savings =
		Config.getBooleanValue('isSeparateTicketsSavingsEnabled') && separateTicketsSavings
			? Math.floor(separateTicketsSavings / 100)
			: undefined;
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
				crossedPriceInDollars={savings && price + savings}
				onBook={
					hasSeparateTickets ? undefined : didTapBook(trip.getDepartTrip() ? 'roundtrip' : 'oneway')
				}
				passengers={passengers}
				totalPriceInDollars={price}
			/>
			{isBooking && <LoadingScreen spinnerColor={Colors.white} style={styles.loading} />}
		</View>
	);
}

const styles = StyleSheet.create({
	container: { flex: 1 },
	loading: { backgroundColor: '#2e3d68', opacity: 0.7 },
});
