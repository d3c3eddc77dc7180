import { Router } from '@/core/backend/Router';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import {
	getSuggestionAirportCodeOrSlug,
	isSuggestionAnAirport,
} from '@/core/places/FlightSuggestion';
import { showShareSheet } from '@/core/sharing/showShareSheet';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { AnywhereJourney } from '../../model/anywhere/AnywhereSearch';
import { didTap } from './didTap';

export function shareAnywhere(journey: AnywhereJourney, source: FlightSuggestion) {
	didTap('share');
	const name = (isSuggestionAnAirport(source) && source.code) || source.title;
	const { shareWildcardText, shareWildcardEmailSubject } = LocalizedStrings.flights;
	return showShareSheet({
		message: shareWildcardText(name),
		subject: shareWildcardEmailSubject(name),
		url: Router.buildFlightURL({
			fromAirport: getSuggestionAirportCodeOrSlug(source),
			fromDate: journey.departureDate,
			toDate: journey.returnDate,
		}),
	});
}
