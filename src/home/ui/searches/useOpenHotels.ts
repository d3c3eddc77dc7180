import { Config } from '@/core/config/Config';
import { hotelSearchParamsOf } from '@/core/searches/HotelSearch';
import { openHotelSearchBrowser } from '@/core/searches/partnerSites';
import type { RecentHotelSearch } from '@/core/searches/RecentSearch';
import { useAppNavigation } from '@/navigation/navigation';

/** Opens the hotels of a search, in the home tab or on the partner's site. */
export function useOpenHotels() {
	const navigation = useAppNavigation();
	return (search: RecentHotelSearch) => {
		if (Config.getBooleanValue('isHotelsRedirectionEnabled')) openHotelSearchBrowser(search);
		else {
			const params = hotelSearchParamsOf(search);
			navigation.navigate('Hotels', { screen: 'HotelsList', params });
		}
	};
}
