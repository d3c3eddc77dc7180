/*
 * Builds the loading screen for a running search from its places and dates. A chosen departure
 * switches both title and subtitle to the way back.
 */
import { DateFormatter } from '@/core/dates/DateFormatter';
import { printableSuggestionTitle } from '@/core/places/FlightSuggestion';
import { flipPlaces } from '@/core/searches/FlightSearch';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import type { ResultsState } from '../../model/results/ResultsState';

/** Says what is being searched for; on the way back, in that direction. */
export function SearchingView({ search, departure }: Pick<ResultsState, 'search' | 'departure'>) {
	const { departureDate, returnDate } = search;
	// Flips a JFK to LAX search into LAX to JFK for the title; the search itself stays as it is.
	const { srcSuggestion, dstSuggestion } = departure ? flipPlaces(search) : search;
	return (
		<LoadingScreen
			subtitle={
				departure && returnDate
					? DateFormatter.suggestionsFormat(returnDate)
					: DateFormatter.suggestionsFormat(departureDate, returnDate)
			}
			testID={TestIDGenerator.Flights.loadingPage}
			title={[srcSuggestion, dstSuggestion].map(printableSuggestionTitle).join(' - ')}
		/>
	);
}
