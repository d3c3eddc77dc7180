import { FareClassDefaultForBooking } from '@/core/passengers/FareClass';
import type { FlightSearchRequest } from '@/core/trip/FlightSearchRequest';
import type { AnalyticsItem, EcommerceItemName } from './AnalyticsItem';
import { AFFILIATE_TARVOLIN } from './affiliations';
import type { FlightCharge } from './FlightCharge';
import { getEcommerceData } from './getEcommerceData';
import { roundToCents } from './roundToCents';

/** The passengers and the class of a search, as its events carry them. */
export const searchParameters = ({ counts }: FlightSearchRequest, fareClass?: string) => ({
	quantity_adults: counts.adults,
	quantity_children: counts.children,
	quantity_infants_lap: counts.infants_lap,
	quantity_infants_seat: counts.infants_seat,
	item_variant: fareClass ?? FareClassDefaultForBooking,
});

/** The ticket, then the fees; nothing when there is no ticket to report. */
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
