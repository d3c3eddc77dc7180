import { DateFormatter } from '@/core/dates/DateFormatter';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import { printableSuggestionTitle } from '@/core/places/FlightSuggestion';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import type { AnywhereJourney } from '../../model/anywhere/AnywhereSearch';

interface Props {
	journey: AnywhereJourney;
	/** Absent until it is known where the device is. */
	source: FlightSuggestion | undefined;
}

/** Says what is being searched for. */
export function AnywhereLoading({ journey, source }: Props) {
	const { flightWildcardName } = LocalizedStrings.suggestions;
	return (
		<LoadingScreen
			subtitle={
				source && DateFormatter.suggestionsFormat(journey.departureDate, journey.returnDate)
			}
			testID={TestIDGenerator.WildcardFlights.loading}
			title={source && `${printableSuggestionTitle(source)} - ${flightWildcardName}`}
		/>
	);
}
