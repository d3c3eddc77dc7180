/*
 * Opens the share sheet with a message, subject and link for a search from one origin to anywhere,
 * after recording the tap.
 */
import { Router } from '@/core/backend/Router';
import {
	getSuggestionAirportCodeOrSlug,
	isSuggestionAnAirport,
} from '@/core/places/FlightSuggestion';
import type { FlightSearch } from '@/core/searches/FlightSearch';
import { showShareSheet } from '@/core/sharing/showShareSheet';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { didTap } from './didTap';

export function shareAnywhere({ srcSuggestion: source, departureDate, returnDate }: FlightSearch) {
	didTap('share');
	// An airport goes by its code if it has one; any other place, or an airport without a code,
	// goes by its title.
	const name = (isSuggestionAnAirport(source) && source.code) || source.title;
	const { shareWildcardText, shareWildcardEmailSubject } = LocalizedStrings.flights;
	return showShareSheet({
		message: shareWildcardText(name),
		subject: shareWildcardEmailSubject(name),
		url: Router.buildFlightURL({
			fromAirport: getSuggestionAirportCodeOrSlug(source),
			fromDate: departureDate,
			toDate: returnDate,
		}),
	});
}
