/*
 * Fills the place of a list that has no trips to show, for departures and returns alike. One view
 * reads the store and offers a way out of an empty result; the other shows the route and dates
 * while a search runs.
 */
import { useStore } from 'zustand';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { printableSuggestionTitle } from '@/core/places/FlightSuggestion';
import { flipPlaces } from '@/core/searches/FlightSearch';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import type { FlightResults } from '../../data/FlightResults';
import { hasModifiedFilters, type ResultsState } from '../../model/results/ResultsState';

/** Says why the list is empty (an error, no trips, or the filters) and offers the next step. */
export function NoFlights({ results }: { results: FlightResults }) {
	const state = useStore(results.store);
	const { error } = state;
	const { flights, errors } = LocalizedStrings;
	const retry = () => results.load();
	// An error takes precedence: the button then loads again. Without one it resets the filters,
	// and it appears only if they were modified, because resetting untouched filters would bring
	// no trips back.
	return (
		<NoResultsScreen
			buttonAction={error ? retry : () => results.resetFilters()}
			buttonTitle={error ? errors.retry : flights.resetFiltersButton}
			fetchError={error}
			image={Images.flights.noResults}
			message={error ? errors.somethingWentWrong : flights.noResults}
			retry={retry}
			showButton={error !== undefined || hasModifiedFilters(state)}
			style={{ flex: 1, minHeight: 0 }}
		/>
	);
}

/** Shows the route while searching; for returns, in their direction. */
export function SearchingView({ search, departure }: Pick<ResultsState, 'search' | 'departure'>) {
	const { departureDate, returnDate } = search;
	// With a departure chosen, a search from JFK to LAX is titled from LAX to JFK.
	const { srcSuggestion, dstSuggestion } = departure ? flipPlaces(search) : search;
	// The subtitle follows the same rule: only the return date once a departure is chosen,
	// otherwise the departure date with the return date, if there is one.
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
