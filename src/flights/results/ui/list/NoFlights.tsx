import { useStore } from 'zustand';
import { Router } from '@/core/backend/Router';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import type { FlightResults } from '../../data/FlightResults';
import { foundTrips, hasModifiedFilters } from '../../model/results/ResultsState';

/** The search has failed, found nothing, or only what the filters hide: each has its way on. */
export function NoFlights({ results }: { results: FlightResults }) {
	const state = useStore(results.store);
	const error = foundTrips(state).length === 0 ? state.error : undefined;
	const { flights, errors } = LocalizedStrings;
	const retry = () => results.load();
	return (
		<NoResultsScreen
			buttonAction={error ? retry : () => results.resetFilters()}
			buttonTitle={error ? errors.retry : flights.resetFiltersButton}
			fetchError={error}
			image={Images.flights.noResults}
			message={
				error ? Router.printableErrorMessage(error, errors.somethingWentWrong) : flights.noResults
			}
			retry={retry}
			showButton={error !== undefined || hasModifiedFilters(state)}
			style={{ flex: 1, minHeight: 0 }}
		/>
	);
}
