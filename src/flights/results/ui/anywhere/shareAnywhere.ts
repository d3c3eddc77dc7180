import { Router } from '@/core/backend/Router';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import { isSuggestionAnAirport } from '@/core/places/isSuggestionAnAirport';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { showShareSheet } from '@/ui/screen/showShareSheet';
import type { AnywhereSearch } from '../../model/anywhere/AnywhereSearch';
import { didTap } from './didTap';

export function shareAnywhere(search: AnywhereSearch, source: FlightSuggestion) {
	didTap('share');
	const name = (isSuggestionAnAirport(source) && source.code) || source.title;
	const { shareWildcardText, shareWildcardEmailSubject } = LocalizedStrings.flights;
	return showShareSheet({
		message: shareWildcardText(name),
		subject: shareWildcardEmailSubject(name),
		url: Router.buildFlightURL({
			fromAirport: search.from,
			fromDate: search.departureDate,
			toDate: search.returnDate,
		}),
	});
}
