/*
 * Records the tap on share, then opens the share sheet with a message, a subject and a link. The
 * texts use the trip, while the link combines the search with the flight code of the trip.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { showShareSheet } from '@/core/sharing/showShareSheet';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { FlightDetailsProps } from '../../routes';

/** The link opens this very itinerary. */
export function shareItinerary({ trip, search }: FlightDetailsProps) {
	AnalyticsHelper.addTapButtonEvent('share', 'FlightDetails');
	// Without a depart trip, the trip itself names the cities. The link takes its code from the
	// whole trip either way.
	const wayOut = trip.getDepartTrip() ?? trip;
	const [fromCity, toCity] = [wayOut.getSrcCityName(), wayOut.getDstCityName()];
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
