/*
 * Logs the tap, then passes the share sheet a message, an email subject and a link, all built from
 * the one results state it is given.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { printableSuggestionTitle } from '@/core/places/FlightSuggestion';
import { showShareSheet } from '@/core/sharing/showShareSheet';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { ResultsState } from '../../model/results/ResultsState';

/** The link opens the same search, on the returns of the same departure when one is chosen. */
export function shareSearch({ search, departure }: ResultsState) {
	AnalyticsHelper.addTapButtonEvent('share', 'Flights');
	const { srcSuggestion, dstSuggestion, departureDate, returnDate, fareClass } = search;
	// Serves both the message and the email subject, so the two name the destination alike.
	const destination = printableSuggestionTitle(dstSuggestion);
	const { shareText, shareFromListEmailSubject } = LocalizedStrings.flights;
	// The texts use printable titles, the link uses slugs. With no departure chosen,
	// `selectedFlight` is undefined and the link describes the search alone.
	return showShareSheet({
		message: shareText(printableSuggestionTitle(srcSuggestion), destination),
		subject: shareFromListEmailSubject(destination),
		url: Router.buildFlightURL({
			fromAirport: srcSuggestion._slug,
			toAirport: dstSuggestion._slug,
			fromDate: departureDate,
			toDate: returnDate,
			selectedFlight: departure?.getFlightCodeLimitedShort(),
			fareClass,
		}),
	});
}
