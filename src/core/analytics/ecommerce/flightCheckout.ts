import { FareClassDefaultForBooking } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { roundToCents } from '@/core/prices/exact';
import type { FlightSearchRequest } from '@/core/trip/FlightSearchResponse';
import type { Trip } from '@/core/trip/Trip';
import { AFFILIATE_TARVOLIN, type AnalyticsItem, type EcommerceItemName } from './AnalyticsItem';

/** The part of a checkout's charge summary that events need. Amounts in the checkout's currency. */
export interface FlightCharge {
	/** The return leg of a round trip, otherwise the trip itself. */
	trip: Trip;
	/** Price of the tickets for all passengers. */
	subtotal: number;
	/** What the user pays in total. */
	total: number;
	/** Whether it is paid with travel credit. */
	affiliateMode?: boolean;
	fee?: { amount: number } | null;
	insuranceData?: { selected: boolean; cost: number } | null;
	baggageService?: { selected: boolean; cost: number } | null;
	currencyContext: { currency_code: string };
}

interface Options {
	/** Position in the list that showed the trip. */
	index?: number;
	/** Report the departure of a round-trip search as a one-way ticket, which it also is. */
	isOneWay?: boolean;
}

/** A flight as an item; empty when the search has no date. */
export function getEcommerceData(
	trip: Trip,
	{ src, dst, when, whenBack, counts }: FlightSearchRequest,
	{ index, isOneWay = false }: Options = {},
): AnalyticsItem | undefined {
	if (!when) return undefined;
	const isRoundTrip = trip.isRoundTrip();
	const isRoundTripOption = !isOneWay && trip.isDepartingOfRoundTrip();
	const firstLeg = isRoundTrip ? trip.getDepartTrip() : trip;
	const isOutward = firstLeg?.getDepartureDate().slice(0, 10) === when;
	const [from, to, date] = isOutward ? [src, dst, when] : [dst, src, whenBack ?? undefined];
	const dateBack = isRoundTrip || isRoundTripOption ? (whenBack ?? undefined) : undefined;
	const code = isRoundTrip ? trip.getFlightCode() : trip.getFlightCodeLimitedShort();
	const quantity = Passengers.getTotalPassengersNumber(Passengers.fromSearchRequest({ counts }));

	return {
		item_list_id: path('flights', src, dst, when, whenBack),
		item_id: `${path('flights', from, to, date, dateBack)}_${code}`,
		item_name: 'FLIGHT_TICKET',
		item_brand: trip
			.getAirlines()
			.map((airline) => trip.getAirlineName(airline))
			.sort()
			.join(' / '),
		item_category: 'flights',
		item_category2: from,
		item_category3: to,
		item_category4: date,
		item_category5: dateBack,
		price: quantity > 0 ? Math.round(trip.getAnalyticsCost(isRoundTripOption) / quantity) / 100 : 0,
		quantity,
		index,
	};
}

const path = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join('/');

/** Passengers and fare class as event parameters. */
export const searchParameters = ({ counts }: FlightSearchRequest, fareClass?: string) => ({
	quantity_adults: counts.adults,
	quantity_children: counts.children,
	quantity_infants_lap: counts.infants_lap,
	quantity_infants_seat: counts.infants_seat,
	item_variant: fareClass ?? FareClassDefaultForBooking,
});

/** The ticket, then the fees. Empty when there is no ticket to report. */
export function checkoutItems(
	charge: FlightCharge,
	request: FlightSearchRequest,
	fareClass: string = FareClassDefaultForBooking,
): AnalyticsItem[] {
	const ticket = getEcommerceData(charge.trip, request, { isOneWay: true });
	if (!ticket) return [];
	const { affiliateMode, fee, insuranceData, baggageService } = charge;
	return [
		{
			...ticket,
			price: roundToCents(charge.subtotal / ticket.quantity),
			item_variant: fareClass,
		},
		...feeItem('FLIGHT_SERVICE_FEE', !affiliateMode && fee?.amount),
		...feeItem('FLIGHT_INSURANCE', insuranceData?.selected && insuranceData.cost),
		...feeItem('FLIGHT_BAGGAGE_INSURANCE', baggageService?.selected && baggageService.cost),
	];
}

const feeItem = (
	item_name: EcommerceItemName,
	price: number | false | undefined,
): AnalyticsItem[] => (price && price > 0 ? [{ item_name, price, quantity: 1 }] : []);

export const checkoutParameters = (
	{ trip }: FlightCharge,
	request: FlightSearchRequest,
	fareClass: string | undefined,
	seller: string | undefined,
	upsellCost?: number,
) => ({
	affiliation: AFFILIATE_TARVOLIN,
	item_affiliation: seller,
	...searchParameters(request, fareClass),
	item_category3_skipped: trip.isHiddenCity() ? trip.getDstAirportSkipped() : undefined,
	upsell_cost: upsellCost || undefined,
});
