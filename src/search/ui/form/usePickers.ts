/*
 * Opens the place and date pickers as screens of `InnerModal` and hands each a callback for its
 * result. Neither function returns the picked value; it reaches the caller only through `take`.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { PickedPlace } from '@/core/searches/SuggestionProps';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LiveParam } from '@/navigation/LiveParam';
import { useAppNavigation } from '@/navigation/navigation';
import type { DatePickerParams, PickedDates, SuggestionDirection } from '../../routes';

/**
 * What the tapped field searches for. When it is left out, the event is sent without parameters.
 */
type SearchKind = 'flight' | 'flight_with_miles' | 'hotel' | 'car';

/** Reports a tap on the search screen. */
export const didTap = (name: string, type?: SearchKind) =>
	AnalyticsHelper.addTapButtonEvent(name, 'Search', type && { type });

/** Opens the pickers for places and dates. */
export function usePickers() {
	const navigation = useAppNavigation();
	return {
		pickPlace: (direction: SuggestionDirection, take: (picked: PickedPlace) => void) =>
			navigation.navigate('InnerModal', {
				screen: 'LocationSuggestions',
				params: { direction, onPress: new LiveParam(take) },
			}),
		// The title and the callback are left out of the type of `asked` because they are set
		// here. They follow the spread, so they would win over entries of the same name.
		pickDates: (
			asked: Omit<DatePickerParams, 'didTapSearchButton' | 'searchButtonTitle'>,
			take: (dates: PickedDates) => void,
		) =>
			navigation.navigate('InnerModal', {
				screen: 'DatePicker',
				params: {
					...asked,
					searchButtonTitle: LocalizedStrings.suggestions.searchButtonSelect,
					didTapSearchButton: new LiveParam(take),
				},
			}),
	};
}
