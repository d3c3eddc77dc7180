/*
 * Offers a single button in the form's usual frame, which reports the tap and then opens the car
 * site in the in-app browser.
 */
import { View } from 'react-native';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useTheme } from '@/ui/theme/theme';
import { didTap } from '../didTap';
import { getFormStyles } from '../form/getFormStyles';
import { SearchButton } from '../form/SearchButton';

/**
 * Needs nothing from props or hooks, so it can stay outside the component and be the same function
 * on every render.
 */
const openSite = () => {
	didTap('search_redirect', 'car');
	InAppBrowser.open(Constants.CAR_SEARCH_REDIRECT_URL);
};

/** All there is while cars are searched for on the partner's site alone. */
export const CarSiteButton = () => (
	<View style={getFormStyles(useTheme()).form}>
		<SearchButton onPress={openSite} title={LocalizedStrings.search.button.searchCars} />
	</View>
);
