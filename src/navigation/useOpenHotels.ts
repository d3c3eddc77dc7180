import { Config } from '@/core/config/Config';
import type { HotelSearch } from '@/core/searches/HotelSearch';
import { openHotelSearchBrowser } from '@/core/searches/partnerSites';
import { useAppNavigation } from './navigation';

/** Opens the results of a hotel search, in the current tab or on the partner's site. */
export function useOpenHotels() {
	const navigation = useAppNavigation();
	return (search: HotelSearch) => {
		if (Config.getBooleanValue('isHotelsRedirectionEnabled')) openHotelSearchBrowser(search);
		else navigation.navigate('Hotels', { screen: 'HotelsList', params: search });
	};
}
