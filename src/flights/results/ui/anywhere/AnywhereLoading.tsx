import { DateFormatter } from '@/core/dates/DateFormatter';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import { printableSuggestionTitle } from '@/core/places/printableSuggestionTitle';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import type { AnywhereSearch } from '../../model/anywhere/AnywhereSearch';

interface Props {
	/** Both absent until it is known where the device is. */
	search: AnywhereSearch | undefined;
	source: FlightSuggestion | undefined;
}

/** Says what is being searched for. */
export function AnywhereLoading({ search, source }: Props) {
	const { flightWildcardName } = LocalizedStrings.suggestions;
	return (
		<LoadingScreen
			subtitle={search && DateFormatter.suggestionsFormat(search.departureDate, search.returnDate)}
			testID={TestIDGenerator.WildcardFlights.loading}
			title={source && `${printableSuggestionTitle(source)} - ${flightWildcardName}`}
		/>
	);
}
