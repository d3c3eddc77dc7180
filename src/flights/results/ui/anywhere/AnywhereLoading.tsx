/*
 * Fills the screen while the destinations load, with the origin and the dates as its text.
 */
import { DateFormatter } from '@/core/dates/DateFormatter';
import { printableSuggestionTitle } from '@/core/places/FlightSuggestion';
import type { FlightSearchDraft } from '@/core/searches/FlightSearch';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';

/** Says what is being searched for, as soon as it is known where the device is. */
export function AnywhereLoading({ search }: { search: FlightSearchDraft }) {
	// Without an origin both the title and the subtitle are undefined, so the dates wait for the
	// origin too. With one, the title joins its printable name and the wildcard's name with a
	// dash.
	const { srcSuggestion: source, departureDate, returnDate } = search;
	const { flightWildcardName } = LocalizedStrings.suggestions;
	return (
		<LoadingScreen
			subtitle={source && DateFormatter.suggestionsFormat(departureDate, returnDate)}
			testID={TestIDGenerator.WildcardFlights.loading}
			title={source && `${printableSuggestionTitle(source)} - ${flightWildcardName}`}
		/>
	);
}
