/*
 * Opens the place and date pickers as screens of `InnerModal`. The answer does not come back from
 * `navigate` but through the caller's `take`, which travels among the params wrapped in a
 * `LiveParam`.
 */
import type { PickedPlace } from '@/core/searches/SuggestionProps';
import type {
	DatePickerParams,
	LocationSuggestionsParams,
	PickedDates,
	SuggestionDirection,
} from '@/search/routes';
import { LiveParam } from './LiveParam';
import { useAppNavigation } from './navigation';

/** Opens the pickers for places and dates. */
export function usePickers() {
	const navigation = useAppNavigation();
	return {
		// `direction` and `onPress` stand after the spread, so nothing in `options` can replace
		// them.
		pickPlace: (
			direction: SuggestionDirection,
			take: (picked: PickedPlace) => void,
			options?: Omit<LocationSuggestionsParams, 'direction' | 'onPress'>,
		) =>
			navigation.navigate('InnerModal', {
				screen: 'LocationSuggestions',
				params: { ...options, direction, onPress: new LiveParam(take) },
			}),
		pickDates: (
			asked: Omit<DatePickerParams, 'didTapSearchButton'>,
			take: (dates: PickedDates) => void,
		) =>
			navigation.navigate('InnerModal', {
				screen: 'DatePicker',
				params: { ...asked, didTapSearchButton: new LiveParam(take) },
			}),
	};
}
