import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { type CarFilters, modifiedFilters } from '../../model/results/CarFilters';

interface Props {
	filters: CarFilters;
	isFailed: boolean;
	retry: () => void;
	resetFilters: () => void;
}

const { cars, errors } = LocalizedStrings;

/** Says why the list is empty (an error, no cars, or the filters) and offers the next step. */
export function NoCars({ filters, isFailed, retry, resetFilters }: Props) {
	return (
		<NoResultsScreen
			buttonAction={isFailed ? retry : resetFilters}
			buttonTitle={isFailed ? cars.button.retry : cars.button.resetFilters}
			image={Images.shared.noResults}
			message={isFailed ? errors.somethingWentWrong : cars.noResults}
			showButton={isFailed || modifiedFilters(filters).length > 0}
			style={{ flex: 1, minHeight: 0 }}
			testID={TestIDGenerator.Cars.noResultsScreen}
		/>
	);
}
