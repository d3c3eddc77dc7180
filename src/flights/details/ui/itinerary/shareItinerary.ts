import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { showShareSheet } from '@/core/sharing/showShareSheet';
import type { FlightDetailsProps } from '@/flights/results/model/FlightDetailsProps';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** The link opens this very itinerary. */
export function shareItinerary(itinerary: FlightDetailsProps) {
	AnalyticsHelper.addTapButtonEvent('share', 'FlightDetails');
	const { trip, fromCity, toCity, searchSrcCode, searchDstCode, ...search } = itinerary;
	const { shareText, shareEmailSubject } = LocalizedStrings.flights;
	return showShareSheet({
		message: shareText(fromCity, toCity),
		subject: shareEmailSubject(fromCity, toCity),
		url: Router.buildFlightURL({
			fromAirport: searchSrcCode,
			toAirport: searchDstCode,
			fromDate: search.fromDate,
			toDate: search.toDate,
			selectedFlight: trip.getFlightCode(),
			passengers: search.passengers,
			fareClass: search.fareClass,
		}),
	});
}
