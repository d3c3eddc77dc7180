/*
 * Fills the place of the list when it has nothing to show, with one button whose action depends on
 * the store. An error takes precedence over the filters: it sets the text, the title and the
 * action.
 */
import { useStore } from 'zustand';
import { failureText } from '@/core/backend/ApiResponse';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import type { HotelResults } from '../../data/HotelResults';
import { hasModifiedFilters } from '../../model/HotelsState';

/** Replaces an empty list. Offers to search again after a failure, or to reset the filters. */
export function NoHotels({ results }: { results: HotelResults }) {
	const error = useStore(results.store, (state) => state.error);
	// Hotels in the store mean that the filters hide them, so a reset helps. With no hotels and
	// unmodified filters the button is left out, unless there is an error.
	const isFiltered = useStore(
		results.store,
		(state) => state.hotels.length > 0 || hasModifiedFilters(state),
	);
	const { hotel, flights, errors } = LocalizedStrings;
	const retry = () => results.load();
	return (
		<NoResultsScreen
			buttonAction={error ? retry : () => results.resetFilters({ keepsOrder: true })}
			buttonTitle={error ? errors.retry : flights.resetFiltersButton}
			fetchError={error}
			image={Images.hotels.noResults}
			message={error ? failureText(error) : hotel.noResults}
			retry={retry}
			showButton={error !== undefined || isFiltered}
			style={{ flex: 1, minHeight: 0 }}
		/>
	);
}
