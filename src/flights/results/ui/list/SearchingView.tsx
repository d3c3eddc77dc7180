import { DateFormatter } from '@/core/dates/DateFormatter';
import { printableSuggestionTitle } from '@/core/places/FlightSuggestion';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import type { ResultsState } from '../../model/results/ResultsState';

/** Says what is being searched for; on the way back, in that direction. */
export function SearchingView({ search, departure }: Pick<ResultsState, 'search' | 'departure'>) {
	const { from, to, departureDate, returnDate } = search;
	const places = departure ? [to, from] : [from, to];
	return (
		<LoadingScreen
			subtitle={
				departure && returnDate
					? DateFormatter.suggestionsFormat(returnDate)
					: DateFormatter.suggestionsFormat(departureDate, returnDate)
			}
			testID={TestIDGenerator.Flights.loadingPage}
			title={places.map(printableSuggestionTitle).join(' - ')}
		/>
	);
}
