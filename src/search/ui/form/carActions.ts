/*
 * Connects the car form to its pickers and starts car searches. Picked places and dates are
 * written back to `forms`, and a search is later built from that same object. Depending on its
 * shape, a search opens in the browser or on the app's own list screen. Searches from the form are
 * also stored for later, while repeated ones are just opened.
 */
import { Config } from '@/core/config/Config';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { openCarSearchBrowser } from '@/core/searches/partnerSites';
import type { RecentCarSearch } from '@/core/searches/RecentSearch';
import { RecentSuggestionsCache } from '@/core/searches/RecentSuggestionsCache';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { usePickers } from '@/navigation/usePickers';
import type { SearchForms } from '../../data/form/SearchForms';
import {
	type CarSearchDetails,
	carSearchOf,
	carSearchRedirectOf,
} from '../../model/searches/carSearch';
import { didTap } from './didTap';

/** Handles taps on the places and dates of the car form. */
export function useCarActions(forms: SearchForms) {
	const { pickPlace, pickDates } = usePickers();
	return {
		changeSource() {
			didTap('change_from', 'car');
			pickPlace('carsSource', ({ type, meta }) => {
				// Only picks of type `hint` carry a `meta` that the car form can use. Any other
				// pick leaves the source as it was.
				if (type === 'hint') forms.changeCarsSource(meta);
			});
		},
		changeDestination() {
			didTap('change_destination', 'car');
			pickPlace('carsDestination', ({ type, meta }) => {
				if (type === 'hint') forms.change({ carsDestination: meta });
			});
		},
		removeDestination() {
			didTap('remove_destination', 'car');
			forms.change({ carsDestination: undefined });
		},
		changeDates() {
			didTap('change_dates', 'car');
			// Read at the moment of the tap, so the picker starts from the dates that the form
			// holds then.
			const { initialPickupDate, initialDropoffDate } = forms.form.rental;
			pickDates(
				{
					viewType: SuggestionsViewType.CARS,
					type: DatePickerSelectionType.ROUND_TRIP,
					fromDate: initialPickupDate,
					toDate: initialDropoffDate,
					searchButtonTitle: LocalizedStrings.suggestions.searchButtonSelect,
				},
				(dates) => forms.changeDates(dates),
			);
		},
	};
}

/** Opens the car search of the form, or a recent one. */
export function useCarSearch(forms: SearchForms) {
	const navigation = useAppNavigation();

	// The presence of `pickup_city` tells the two kinds of recent search apart, so the check also
	// decides how TypeScript types `search` in each branch. `repeat` is this same function and
	// therefore neither reports a tap nor stores anything.
	const open = (search: RecentCarSearch) => {
		if ('pickup_city' in search) openCarSearchBrowser(search);
		else navigation.navigate('Cars', { screen: 'CarsList', params: search });
	};

	return {
		search(details: CarSearchDetails) {
			// The setting is read on each search, so a changed value counts from the next tap on.
			const searchOf = Config.getBooleanValue('isNewCarsIntegrationEnabled')
				? carSearchOf
				: carSearchRedirectOf;
			const search = searchOf(forms.form, details);
			// When no search can be built from the form, nothing is reported, stored or opened.
			if (!search) return;
			didTap('search', 'car');
			LocalDataStorage.setSuggestionCarsPickupLocation(forms.form.carsSource);
			RecentSuggestionsCache.add(search);
			open(search);
		},
		repeat: open,
	};
}
