import { useStore } from 'zustand';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import type { FlightResults } from '../../data/FlightResults';
import { hasModifiedFilters } from '../../model/results/ResultsState';

/** Nothing found, or nothing left by the filters; without a connection it offers to search again. */
export function NoFlights({ results }: { results: FlightResults }) {
	const state = useStore(results.store);
	const { noResults, resetFiltersButton } = LocalizedStrings.flights;
	return (
		<NoResultsScreen
			buttonAction={() => results.resetFilters()}
			buttonTitle={resetFiltersButton}
			fetchError={state.error}
			image={Images.flights.noResults}
			message={noResults}
			retry={() => results.load()}
			showButton={hasModifiedFilters(state) || undefined}
			style={{ flex: 1, minHeight: 0 }}
		/>
	);
}
