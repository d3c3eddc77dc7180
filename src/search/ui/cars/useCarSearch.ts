/*
 * Turns the car form into a search and opens it, or reopens a past one. Both ways end in the same
 * function, which tells from the search itself whether it belongs in the browser or on the app's
 * own list.
 */
import { Config } from '@/core/config/Config';
import type { RecentCarSearch } from '@/core/searches/RecentSearch';
import { RecentSuggestionsCache } from '@/core/searches/RecentSuggestionsCache';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { useAppNavigation } from '@/navigation/navigation';
import type { SearchForms } from '../../data/form/SearchForms';
import {
	type CarSearchDetails,
	carSearchOf,
	carSearchRedirectOf,
	openCarSearchBrowser,
} from '../../model/searches/carSearch';
import { didTap } from '../didTap';

/** Opens the cars that the form describes, or those of a past search. */
export function useCarSearch(forms: SearchForms) {
	const navigation = useAppNavigation();

	const open = (search: RecentCarSearch) => {
		// The field marks searches for the browser. A past search thus opens the way it was made,
		// whatever the configuration says now.
		if ('pickup_city' in search) openCarSearchBrowser(search);
		else navigation.navigate('Cars', { screen: 'CarsList', params: search });
	};

	return {
		search(details: CarSearchDetails) {
			const searchOf = Config.getBooleanValue('isNewCarsIntegrationEnabled')
				? carSearchOf
				: carSearchRedirectOf;
			const search = searchOf(forms.form, details);
			// No search could be made from the form, so nothing is reported, stored or opened.
			if (!search) return;
			didTap('search', 'car');
			LocalDataStorage.setSuggestionCarsPickupLocation(forms.form.carsSource);
			RecentSuggestionsCache.add(search);
			open(search);
		},
		repeat: open,
	};
}
