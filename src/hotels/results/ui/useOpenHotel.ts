import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { HotelResult } from '@/core/hotels/HotelResult';
import { getAnalyticsIds } from '@/core/links/hotelLinks';
import { useAppNavigation } from '@/navigation/navigation';
import type { HotelResults } from '../data/HotelResults';

/** Opens a hotel from its card in the list or on the map. */
export function useOpenHotel(results: HotelResults, displayed: readonly HotelResult[]) {
	const navigation = useAppNavigation();
	const open = (tapped: HotelResult) => {
		AnalyticsHelper.sendHotelsViewItemListEvents(true);
		const { city, ...stay } = results.state.search;
		// The map may have older data, or a hotel that isn't in the list.
		const place = displayed.findIndex(({ id }) => id === tapped.id);
		const hotel = displayed[place] ?? tapped;
		const { listItemId } = getAnalyticsIds(
			{ ...hotel, city: hotel.city || city.city },
			stay.checkin,
			stay.checkout,
		);
		navigation.navigate('HotelDetails', {
			hotel,
			hotelId: hotel.id,
			...stay,
			listItemId,
			hotelPositionOnList: place < 0 ? undefined : place,
		});
	};
	return {
		openCard(hotel: HotelResult) {
			const position_in_list = displayed.indexOf(hotel) + 1;
			AnalyticsHelper.addTapButtonEvent('hotel', 'Hotels', { position_in_list });
			open(hotel);
		},
		openPinned(hotel: HotelResult) {
			AnalyticsHelper.addTapButtonEvent('show_room_details', 'Map');
			open(hotel);
		},
	};
}
