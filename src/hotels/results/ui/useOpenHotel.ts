import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { HotelResult } from '@/core/hotels/HotelResult';
import { getAnalyticsIds } from '@/core/links/hotelLinks';
import { useAppNavigation } from '@/navigation/navigation';
import type { HotelResults } from '../data/HotelResults';

/** Opens the details of a hotel, from its card in the list or on the map. */
export function useOpenHotel(results: HotelResults, displayed: readonly HotelResult[]) {
	const navigation = useAppNavigation();
	return (tapped: HotelResult) => {
		AnalyticsHelper.sendHotelsViewItemListEvents(true);
		const { cityName, checkin, checkout, numberOfRooms, passengers } = results.state.search;
		// The map may hold an older record of it, or one that isn't in the list.
		const place = displayed.findIndex(({ id }) => id === tapped.id);
		const hotel = displayed[place] ?? tapped;
		const { listItemId } = getAnalyticsIds(
			{ ...hotel, city: hotel.city || cityName },
			checkin,
			checkout,
		);
		navigation.navigate('HotelDetails', {
			hotel,
			hotelId: hotel.id,
			checkin,
			checkout,
			rooms: numberOfRooms,
			adults: passengers.adults,
			children: passengers.children,
			listItemId,
			hotelPositionOnList: place < 0 ? undefined : place,
		});
	};
}
