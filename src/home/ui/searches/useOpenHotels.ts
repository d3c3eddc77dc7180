import { Config } from '@/core/config/Config';
import type { RecentHotelSearch } from '@/core/searches/RecentSearch';
import { useAppNavigation } from '@/navigation/navigation';
import { hotelSearchParamsOf, openHotelSearchBrowser } from '@/search/model/searches/hotelSearch';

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
