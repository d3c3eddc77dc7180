/*
 * Builds the handlers for a room's card: each one records its tap first, then opens a booking, the
 * details modal or the price summary. Choosing a room is the shared path, because the modal gets
 * the same handler, bound to its rate and wrapped in a `LiveParam`. The stay comes from the
 * route's params, where a missing room count or list item falls back to a default.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Config } from '@/core/config/Config';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { DEFAULT_NUMBER_OF_ROOMS } from '@/core/searches/HotelSearch';
import { LiveParam } from '@/navigation/LiveParam';
import { useAppNavigation } from '@/navigation/navigation';
import { showRoomPriceSummary } from '@/ui/hotels/RoomPriceSummary';
import { isSoldByBackend } from '../../data/hotelBook';
import { reportChoice } from '../../data/reports';
import { fullAddress, type HotelDetailsResponse } from '../../model/HotelDetails';
import { displayRateOf, type RoomRate } from '../../model/RoomRate';
import type { HotelDetailsParams } from '../../routes';

const didTap = (name: string) => AnalyticsHelper.addTapButtonEvent(name, 'HotelDetails');

/** The actions on a room's card. */
export function useRoomActions(hotel: HotelDetailsResponse, params: HotelDetailsParams) {
	const navigation = useAppNavigation();
	const { checkin, checkout, rooms = DEFAULT_NUMBER_OF_ROOMS, listItemId = '' } = params;

	const didSelectRoom = (rate: RoomRate) => {
		didTap('select_room');
		// Reported before the branch below, so a choice counts whichever way the booking
		// continues.
		reportChoice(params, hotel, rate);
		const { ppn_bundle, contract_page_url: link } = rate;
		// The in-app booking needs both the flag and a link that `isSoldByBackend` accepts.
		// Otherwise the link opens in the browser, and the early return keeps the booking flow
		// closed.
		if (!Config.getBooleanValue('isHotelCheckoutEnabled') || !isSoldByBackend(link)) {
			InAppBrowser.openTarvolinRedirect(link);
			return;
		}
		navigation.navigate('HotelsBookFlow', {
			screen: 'HotelsBook',
			params: {
				details: { ...hotel, address: fullAddress(hotel, { withCountry: true }) },
				ppn_bundle,
				link,
				checkin,
				checkout,
				numberOfRooms: rooms,
				hotelName: hotel.name,
				listItemId,
			},
		});
	};

	return {
		didSelectRoom,
		didTapMoreDetails(rate: RoomRate) {
			didTap('room_details');
			navigation.navigate('InnerModal', {
				screen: 'RoomDetails',
				params: { rate, checkin, didSelectRoom: new LiveParam(() => didSelectRoom(rate)) },
			});
		},
		didTapPriceInfo(rate: RoomRate) {
			didTap('price_info');
			const nights = DateFormatter.daysBetween(checkin, checkout);
			showRoomPriceSummary({ nights, rooms, rate: displayRateOf(rate) });
		},
	};
}
