/*
 * Builds the header options of the flight details modal for a theme: a title with the airports, a
 * close button and a share button. The title and the share button read the trip and the search
 * from the route params themselves, so the options depend on nothing but the theme. A tap on share
 * records an event, then opens the share sheet with texts and a link made from those params.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { showShareSheet } from '@/core/sharing/showShareSheet';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { ThemedOptions } from '@/navigation/ScreenTable';
import { FlightDetailsNavigationHeader } from '@/ui/flights/itinerary/FlightDetailsNavigationHeader';
import {
	NavigationBarCloseButton,
	NavigationBarShareButton,
} from '@/ui/screen/navigationBarButtons';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { getModalNavigationOptions } from '@/ui/theme/navigationOptions';
import type { FlightDetailsRoutes } from '../../routes';

export const FlightDetailsNavigationOptions: ThemedOptions = ({ theme }) => ({
	...getModalNavigationOptions(theme.dark ? 'dark' : 'light'),
	// Title is rendered as an element, not called, so that its useRoute hook runs inside a
	// component.
	headerTitle: () => <Title />,
	headerLeft: () => (
		<NavigationBarCloseButton _testID={TestIDGenerator.FlightDetails.button.back} />
	),
	headerRight: () => <ShareButton />,
});

const useItinerary = () => useRoute<RouteProp<FlightDetailsRoutes, 'FlightDetails'>>().params;

function Title() {
	const { trip } = useItinerary();
	// Without a depart trip, the trip itself supplies both airports.
	const departTrip = trip.getDepartTrip() ?? trip;
	return (
		<FlightDetailsNavigationHeader
			dstCode={departTrip.getDstAirport()}
			srcCode={departTrip.getSrcAirport()}
			title={LocalizedStrings.flights.tripDetails}
		/>
	);
}

function ShareButton() {
	const itinerary = useItinerary();
	return <NavigationBarShareButton onPress={() => shareItinerary(itinerary)} />;
}

/** The link opens this itinerary. */
function shareItinerary({ trip, search }: FlightDetailsRoutes['FlightDetails']) {
	AnalyticsHelper.addTapButtonEvent('share', 'FlightDetails');
	const departTrip = trip.getDepartTrip() ?? trip;
	// Both texts name the cities of the way out, while the link carries the flight code of the
	// whole trip.
	const [fromCity, toCity] = [departTrip.getSrcCityName(), departTrip.getDstCityName()];
	const { shareText, shareEmailSubject } = LocalizedStrings.flights;
	return showShareSheet({
		message: shareText(fromCity, toCity),
		subject: shareEmailSubject(fromCity, toCity),
		url: Router.buildFlightURL({
			fromAirport: search.srcSuggestion._slug,
			toAirport: search.dstSuggestion._slug,
			fromDate: search.departureDate,
			toDate: search.returnDate,
			selectedFlight: trip.getFlightCode(),
			passengers: search.passengers,
			fareClass: search.fareClass,
		}),
	});
}
