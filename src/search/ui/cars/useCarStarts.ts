/*
 * Gathers three ways to cars: a search from the form, a past search, and the partner's site
 * without any details. The first two share one function that chooses between browser and app,
 * while the third needs nothing from the form.
 */
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Config } from '@/core/config/Config';
import { Constants } from '@/core/constants/Constants';
import type { RecentCarSearch } from '@/core/searches/RecentSearch';
import { RecentSuggestionsCache } from '@/core/searches/RecentSuggestionsCache';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { SearchForms } from '../../data/form/SearchForms';
import {
	type CarSearchDetails,
	carSearchOf,
	carSearchRedirectOf,
} from '../../model/starts/carSearch';
import { openCarSearchBrowser } from '../../model/starts/openCarSearchBrowser';
import { didTap } from '../didTap';

/** The ways from the search screen to cars. */
export function useCarStarts(forms: SearchForms) {
	const navigation = useAppNavigation();

	const open = (search: RecentCarSearch) => {
		// The shape of the search decides, not the configuration, so stored searches of both kinds
		// can be opened.
		if ('pickup_city' in search) openCarSearchBrowser(search);
		else navigation.navigate('Cars', { screen: 'CarsList', params: search });
	};

	return {
		search(details: CarSearchDetails) {
			// The configuration decides which kind of search is built, and so where a new one
			// opens.
			const searchOf = Config.getBooleanValue('isNewCarsIntegrationEnabled')
				? carSearchOf
				: carSearchRedirectOf;
			const search = searchOf(forms.form, details);
			if (!search) return;
			didTap('search', 'car');
			// The pickup place and the search are stored before the screen is left. Repeating a
			// past search skips this and goes straight to opening.
			LocalDataStorage.setSuggestionCarsPickupLocation(forms.form.carsSource);
			RecentSuggestionsCache.add(search);
			open(search);
		},
		repeat: open,
		openPartnerSite() {
			didTap('search_redirect', 'car');
			InAppBrowser.open(Constants.CAR_SEARCH_REDIRECT_URL);
		},
	};
}
