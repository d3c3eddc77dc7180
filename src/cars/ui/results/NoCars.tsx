/*
 * Fills the place of an empty list with a message and, where it helps, a button.
 */
import { failureText } from '@/core/backend/ApiResponse';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { type CarFilters, modifiedFilters } from '../../model/results/CarFilters';

interface Props {
	filters: CarFilters;
	failure: Error | null;
	retry: () => void;
	resetFilters: () => void;
}

const { cars } = LocalizedStrings;

/** Says why the list is empty (an error, no cars, or the filters) and offers the next step. */
export function NoCars({ filters, failure, retry, resetFilters }: Props) {
	// An error comes before the filters: if both are present, the button retries and the filters
	// stay. Without an error the button resets the filters, and it is hidden if none is modified,
	// because there would be nothing to reset.
	return (
		<NoResultsScreen
			buttonAction={failure ? retry : resetFilters}
			buttonTitle={failure ? cars.button.retry : cars.button.resetFilters}
			fetchError={failure}
			image={Images.shared.noResults}
			message={failure ? failureText(failure) : cars.noResults}
			showButton={failure !== null || modifiedFilters(filters).length > 0}
			style={{ flex: 1, minHeight: 0 }}
			testID={TestIDGenerator.Cars.noResultsScreen}
		/>
	);
}
