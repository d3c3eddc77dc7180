/*
 * Turns car offers and booked contracts into e-commerce items and reports them from the list to
 * the purchase. Offers that come into view are collected in one cache shared by all lists, which
 * sends them at once or holds them during a pause. Offers and contracts have different shapes, so
 * offeredItem and bookedItem map them to the common carItem.
 */
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { AnalyticsItem } from './AnalyticsItem';
import { AFFILIATE_RIDEVADIR } from './AnalyticsItem';
import { ItemListCache } from './ItemListCache';
import { addBeginCheckoutEvent, addPurchaseEvent, logECommerceEvent } from './logECommerceEvent';

interface CarOffer {
	contract_token: string;
	company: { name: string };
	price: { total: string | number };
}

interface CarSearch {
	listItemId: string;
	pickupCityName: string;
	pickupDate: string;
	dropoffDate: string;
}

/** The fields that have loaded by the time the booking screen shows. */
interface CarContract {
	company?: { name?: string | null } | null;
	pickup?: { city?: string | null; date?: string | null } | null;
	dropoff?: { date?: string | null } | null;
	price?: { total?: string | number | null } | null;
}

/** The list or link that led the user to the offer. */
interface CarOrigin {
	/**
	 * Becomes the item_id of the booking, as contract_token does for an offer.
	 */
	contractToken: string;
	listId?: string;
	index?: number;
}

const seenCars = new ItemListCache();

/**
 * The end of a pause sends nothing by itself: items held back wait for the next offers in view or
 * for a forced call.
 */
function sendCarsViewItemListEvents(isForced = false) {
	// The check for an empty cache also holds for a forced call, which would otherwise send an
	// event without items and begin a pause.
	if (seenCars.isEmpty || !(isForced || seenCars.isDue)) return;
	logECommerceEvent('view_item_list', { items: seenCars.take() });
}

export const carEvents = {
	/** Reports the offers that came into view. `firstIndex` is the list position of the first. */
	addCarsViewItemListEvent(cars: readonly CarOffer[], search: CarSearch, firstIndex: number) {
		// With a firstIndex of 10, the second car gets index 11. A car that is already waiting in
		// the cache for the same list isn't added twice.
		seenCars.add(cars.map((car, place) => offeredItem(car, search, firstIndex + place)));
		sendCarsViewItemListEvents();
	},

	/** Called with force when the list is left, so that no item is lost. */
	sendCarsViewItemListEvents,

	addCarSelectItemEvent(car: CarOffer, search: CarSearch) {
		logECommerceEvent('select_item', { items: [offeredItem(car, search)] });
	},

	addCarViewItemEvent(car: CarOffer, search: CarSearch, index?: number) {
		logECommerceEvent('view_item', { items: [offeredItem(car, search, index)] });
	},

	addCarsBeginCheckoutEvent(contract: CarContract, origin: CarOrigin) {
		const item = bookedItem(contract, origin);
		// The price of the single item is also the value of the checkout. Nothing is reported
		// while a date is missing.
		if (item) addBeginCheckoutEvent(item.price, 'USD', [item]);
	},

	addCarsPurchaseEvent(contract: CarContract, origin: CarOrigin, transactionId: string) {
		const item = bookedItem(contract, origin);
		if (!item) return;
		// The seller is given for the whole purchase, not on the item.
		addPurchaseEvent(item.price, 'USD', [item], {
			transaction_id: transactionId,
			affiliation: AFFILIATE_RIDEVADIR,
		});
	},
};

/**
 * Prices are cut to whole dollars: "123.45" gives 123, and a missing total gives 0 instead of NaN.
 * The fields are spread last, so they can replace the defaults.
 */
const carItem = (
	from: string,
	to: string,
	total: string | number | null | undefined,
	fields: Partial<AnalyticsItem>,
) => ({
	item_name: 'CAR' as const,
	item_variant: 'regular',
	item_category: 'cars' as const,
	number_of_days: DateFormatter.daysBetween(from, to),
	item_category4: from,
	item_category5: to,
	price: Number.parseInt(String(total), 10) || 0,
	quantity: 1,
	...fields,
});

const offeredItem = (car: CarOffer, search: CarSearch, index?: number) =>
	carItem(search.pickupDate, search.dropoffDate, car.price.total, {
		item_list_id: search.listItemId,
		item_id: car.contract_token,
		item_brand: car.company.name,
		item_category2: search.pickupCityName,
		index,
	});

/**
 * The contract supplies dates, city, company and price; the ids and the index come from the
 * origin. Null becomes undefined, since the item's fields don't accept null.
 */
function bookedItem({ company, pickup, dropoff, price }: CarContract, origin: CarOrigin) {
	// Without both dates, the number of days can't be calculated, so there is no item.
	if (!pickup?.date || !dropoff?.date) return undefined;
	return carItem(pickup.date, dropoff.date, price?.total, {
		item_list_id: origin.listId,
		item_id: origin.contractToken,
		item_brand: company?.name ?? undefined,
		item_category2: pickup.city ?? undefined,
		index: origin.index,
	});
}
