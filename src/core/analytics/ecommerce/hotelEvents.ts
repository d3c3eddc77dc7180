import { roundToCents } from '@/core/prices/exact';
import { AFFILIATE_RIDEVADIR } from './AnalyticsItem';
import {
	foundHotelItem,
	type HotelSearchDescription,
	hotelItem,
	type ReportedHotel,
} from './hotelItems';
import { ItemListCache } from './ItemListCache';
import { addBeginCheckoutEvent, addPurchaseEvent, logECommerceEvent } from './logECommerceEvent';

/** In US dollars, for all rooms. */
interface HotelCharge {
	numRooms: number;
	taxes: number;
	totalDueNow: number;
	discount?: number | null;
}

interface HotelBooking {
	hotel: ReportedHotel;
	check_in: string;
	check_out: string;
	/** The kind of rate. */
	type?: string;
	/** Our revenue from the booking. */
	revenue?: number | null;
}

const seenHotels = new ItemListCache();

function sendHotelsViewItemListEvents(isForced = false) {
	if (seenHotels.isEmpty || !(isForced || seenHotels.isDue)) return;
	logECommerceEvent('view_item_list', { items: seenHotels.take() });
}

export const hotelEvents = {
	/** Reports the hotels that came into view. `firstIndex` is the list position of the first. */
	addHotelsViewItemListEvent(
		hotels: readonly ReportedHotel[],
		search: HotelSearchDescription,
		firstIndex: number,
	) {
		seenHotels.add(hotels.map((hotel, place) => foundHotelItem(hotel, search, firstIndex + place)));
		sendHotelsViewItemListEvents();
	},

	/** Called with force when the list is left, so that no item is lost. */
	sendHotelsViewItemListEvents,

	addHotelViewItemEvent(hotel: ReportedHotel, search: HotelSearchDescription, index?: number) {
		logECommerceEvent('view_item', { items: [foundHotelItem(hotel, search, index)] });
	},

	addHotelSelectItemEvent(hotel: ReportedHotel, search: HotelSearchDescription) {
		logECommerceEvent('select_item', { items: [foundHotelItem(hotel, search)] });
	},

	addHotelsBeginCheckoutEvent(charge: HotelCharge, booking: HotelBooking, listId?: string) {
		addBeginCheckoutEvent(chargedValue(charge), 'USD', [bookedItem(charge, booking, listId)], {
			tax: charge.taxes,
		});
	},

	addHotelsPurchaseEvent(
		charge: HotelCharge,
		booking: HotelBooking,
		transactionId: string,
		listId?: string,
		coupon?: string | null,
	) {
		const room = { ...bookedItem(charge, booking, listId), coupon: coupon || undefined };
		const { revenue } = booking;
		addPurchaseEvent(
			chargedValue(charge),
			'USD',
			revenue ? [room, { item_name: 'HOTEL_SERVICE_FEE', price: revenue, quantity: 1 }] : [room],
			{
				transaction_id: transactionId,
				coupon: coupon || undefined,
				tax: charge.taxes,
				affiliation: AFFILIATE_RIDEVADIR,
			},
		);
	},

	/** Reports the start of a booking on the partner's site. */
	addBeginHotelRedirectionCheckoutEvent(price: number, currency = 'USD') {
		addBeginCheckoutEvent(price, currency, [{ item_name: 'HOTEL_ROOM', price, quantity: 1 }], {
			affiliation: AFFILIATE_RIDEVADIR,
		});
	},
};

const chargedValue = ({ totalDueNow, taxes }: HotelCharge) => roundToCents(totalDueNow - taxes);

const bookedItem = (charge: HotelCharge, booking: HotelBooking, listId?: string) =>
	hotelItem(booking.hotel, {
		listId,
		from: booking.check_in,
		to: booking.check_out,
		rooms: charge.numRooms,
		// Subtracts the taxes of the whole booking from each room, to stay comparable with earlier
		// reports.
		price: charge.totalDueNow / charge.numRooms - charge.taxes,
		rateType: booking.type,
		discount: charge.discount ?? undefined,
	});
