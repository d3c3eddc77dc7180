/*
 * Turns checkout and browsing moments for flights into e-commerce events. Trips become items
 * through getEcommerceData or, once a charge exists, through checkoutItems, which puts the ticket
 * first and the fees after it. The events then go out through logECommerceEvent directly or
 * through its begin-checkout and purchase wrappers. List views are gathered in a shared cache
 * first, while the other events are sent at once.
 */
import { roundToCents } from '@/core/prices/exact';
import type { FlightSearchRequest } from '@/core/trip/FlightSearchResponse';
import type { Trip } from '@/core/trip/Trip';
import type { FlightCharge } from './flightCheckout';
import {
	checkoutItems,
	checkoutParameters,
	getEcommerceData,
	searchParameters,
} from './flightCheckout';
import { ItemListCache } from './ItemListCache';
import { addBeginCheckoutEvent, addPurchaseEvent, logECommerceEvent } from './logECommerceEvent';

/**
 * Shared by the whole module, so trips from successive calls gather here until a batch is due.
 */
const seenFlights = new ItemListCache();

export const flightEvents = {
	/** Reports the trips that came into view. `firstIndex` is the list position of the first. */
	addFlightsViewItemListEvent(
		trips: readonly Trip[],
		request: FlightSearchRequest,
		firstIndex: number,
		fareClass?: string,
	) {
		// A trip without an item yields an empty array, which flatMap drops. The index still
		// counts its place: with firstIndex 10, the third trip gets 12.
		seenFlights.add(
			trips.flatMap(
				(trip, place) => getEcommerceData(trip, request, { index: firstIndex + place }) ?? [],
			),
		);
		// Until the batch is due the trips just wait in the cache; the call that finds it due
		// supplies the search parameters for the whole batch.
		if (!seenFlights.isDue) return;
		logECommerceEvent('view_item_list', {
			items: seenFlights.take(),
			content_type: trips.some((trip) => trip.isHiddenCity()) ? 'hc' : undefined,
			...searchParameters(request, fareClass),
		});
	},

	/** For a trip on two separate tickets pass both, the departure first. */
	addFlightViewItemEvent(trips: readonly Trip[], request: FlightSearchRequest, fareClass?: string) {
		// With two tickets the departure is reported as one-way, so its item gets neither the
		// return date nor the round-trip price.
		const hasTwoTickets = trips.length === 2;
		logECommerceEvent('view_item', {
			items: trips.flatMap(
				(trip, place) =>
					getEcommerceData(trip, request, { isOneWay: hasTwoTickets && place === 0 }) ?? [],
			),
			...searchParameters(request, fareClass),
		});
	},

	/** Reports the start of a booking. On a round trip, pass the return leg. */
	addFlightSelectItemEvent(trip: Trip, request: FlightSearchRequest, fareClass?: string) {
		// A trip with no departure leg attached is booked by itself, so it counts as one-way even
		// if the search was for a round trip.
		const item = getEcommerceData(trip, request, { isOneWay: !trip.getDepartTrip() });
		logECommerceEvent('select_item', {
			items: item ? [item] : [],
			...searchParameters(request, fareClass),
		});
	},

	/** `seller` is the airline or, with `isRedirect`, the partner whose site sells the ticket. */
	addBeginFlightCheckoutEvent(
		charge: FlightCharge,
		request: FlightSearchRequest,
		fareClass: string | undefined,
		seller: string | undefined,
		isRedirect = false,
	) {
		// The ticket is missing when the search has no date, and then nothing is sent, not even
		// the fees.
		const [ticket, ...fees] = checkoutItems(charge, request, fareClass);
		if (!ticket) return;
		// On a redirect the seller moves to the ticket's own affiliation. The undefined must be
		// spread after checkoutParameters to override the affiliation set there; absent values are
		// dropped before sending.
		addBeginCheckoutEvent(
			roundToCents(charge.total),
			charge.currencyContext.currency_code,
			[isRedirect ? { ...ticket, affiliation: seller } : ticket, ...fees],
			{
				...checkoutParameters(charge, request, fareClass, seller),
				...(isRedirect && { affiliation: undefined }),
			},
		);
	},

	addPaymentInfoEvent(
		charge: FlightCharge,
		request: FlightSearchRequest,
		fareClass: string | undefined,
		seller: string | undefined,
		upsellCost?: number,
	) {
		const items = checkoutItems(charge, request, fareClass);
		if (items.length === 0) return;
		logECommerceEvent('add_payment_info', {
			items,
			currency: charge.currencyContext.currency_code,
			value: roundToCents(charge.total),
			payment_type: charge.affiliateMode ? 'Travel Credit' : 'Credit Card',
			...checkoutParameters(charge, request, fareClass, seller, upsellCost),
		});
	},

	addFlightsPurchaseEvent(
		charge: FlightCharge,
		request: FlightSearchRequest,
		fareClass: string | undefined,
		seller: string | undefined,
		transactionId: string,
		upsellCost?: number,
	) {
		const items = checkoutItems(charge, request, fareClass);
		if (items.length === 0) return;
		// Fee items in this list also cause a separate profit event, which logECommerceEvent
		// derives from the purchase.
		addPurchaseEvent(roundToCents(charge.total), charge.currencyContext.currency_code, items, {
			transaction_id: transactionId,
			...checkoutParameters(charge, request, fareClass, seller, upsellCost),
		});
	},
};
