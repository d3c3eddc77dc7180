/*
 * Shows one of three contents for a booking handoff: a loading page, a list of partners, or
 * instructions for booking elsewhere. A hook works out the place from the route's parameters, and
 * this component picks the view for it. It also supplies the checkout report that both views call
 * before they open a page outside.
 */
import type { RouteProp } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Passengers } from '@/core/passengers/Passengers';
import { Roles, useTheme } from '@/ui/theme/theme';
import { reportBeginCheckout } from '../../data/booking';
import type { FlightDetailsRoutes } from '../../routes';
import { FlightsBookLoadingScreen } from '../loading/FlightsBookLoadingScreen';
import { PartnerLinksAlternative } from '../partners/PartnerLinksAlternative';
import { PartnersLinkList } from '../partners/PartnersLinkList';
import { useWhereToBook } from './useWhereToBook';

interface Props {
	route: RouteProp<FlightDetailsRoutes, 'FlightsBookPartnerLinks'>;
}

/** Finds out where a booking continues, and shows the options if there are several. */
export function FlightsBookPartnerLinks({ route: { params: handoff } }: Props) {
	// Has no value until the place is known, which keeps the loading page up. The conditions below
	// exclude each other, so one content at most is drawn.
	const shown = useWhereToBook(handoff);
	const { plainPage } = Roles[useTheme()];
	const { trip, tripReturn, showBookOtherFlightReminder, bookParams } = handoff;
	// The Passengers constructor below takes these counts by position, so they have to keep this
	// order there.
	const { quantity, quantityChild, quantityInfantsLap, quantityInfantsSeat } = bookParams;
	return (
		<SafeAreaView edges={['bottom']} style={[styles.screen, { backgroundColor: plainPage }]}>
			{shown?.place === 'partners' && (
				<PartnersLinkList
					onBookNow={({ partnerName, price, currency }) =>
						reportBeginCheckout(handoff, partnerName, price, currency.currency_code)
					}
					options={shown.options}
					shouldShowPriceDiscrepancyNotice={shown.shouldShowPriceDiscrepancyNotice}
					showBookOtherFlightReminder={showBookOtherFlightReminder}
				/>
			)}
			{shown?.place === 'elsewhere' && (
				<PartnerLinksAlternative
					fareClass={bookParams.fareClass}
					links={shown.links}
					onBookNow={() => {
						// No partner has named a price here, so the trip's own cost is reported.
						// It is divided by 100 for the report: 12345 becomes 123.45 USD. The
						// return trip is used if there is one, as in the itinerary.
						const cents = (tripReturn ?? trip).getAnalyticsCost();
						reportBeginCheckout(handoff, 'Google Search', cents / 100, 'USD');
					}}
					passengers={
						new Passengers(quantity, quantityChild, quantityInfantsLap, quantityInfantsSeat)
					}
					showBookOtherFlightReminder={showBookOtherFlightReminder}
					trip={trip}
					tripReturn={tripReturn}
				/>
			)}
			{!shown && (
				<FlightsBookLoadingScreen
					showBookOtherFlightReminder={showBookOtherFlightReminder}
					style={styles.loading}
				/>
			)}
		</SafeAreaView>
	);
}

const styles = StyleSheet.create({ screen: { flex: 1 }, loading: { paddingTop: 20 } });
