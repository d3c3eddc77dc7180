import { FareClassDefaultForBooking } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { exact, roundToCents } from '@/core/prices/exact';
import type { Trip } from '@/core/trip/Trip';
import type { AskedPrice } from './bookingEnding';
import type { ChargeSummaryInfo } from './ChargeSummaryInfo';
import { type CheckoutState, selectedFare } from './CheckoutState';
import type { ChargeData } from './FlightBookDetails';
import { baggageServiceOf, insuranceDataOf } from './protection';

/** The passengers who need a seat of their own. */
export const countedPassengers = ({ numAdults, numChildren, numInfantsSeat }: ChargeData) =>
	numAdults + numChildren + numInfantsSeat;

/** US dollars. Smaller rises aren't shown. */
const MIN_RISE = 5;

/** How much the tickets cost more than the price shown before; undefined for small differences. */
export function priceRise({ cost, quote, currency }: ChargeData): number | undefined {
	const rise = exact(cost - quote);
	return exact(rise / currency.rate) >= MIN_RISE ? rise : undefined;
}

const upToCents = (amount: number) => Math.ceil(exact(amount * 100)) / 100;

/** The backend's latest price of all tickets in the chosen class. Sent with the booking. */
export function expectedSubtotal(state: CheckoutState): number {
	const { chargeData } = state.details.misc;
	if (!chargeData.cost) return 0;
	const upsell = selectedFare(state)?.upsell_per_person ?? 0;
	return upToCents(chargeData.cost + upsell * countedPassengers(chargeData));
}

/** The shown price: like `expectedSubtotal`, or the airline's newer price. */
export function subtotalOf(state: CheckoutState): number {
	const subtotal = expectedSubtotal(state);
	const { amount, currency, insteadOf } = state.reportedPrice ?? {};
	const isMeant =
		currency === currencyOf(state) &&
		insteadOf?.subtotal === subtotal &&
		insteadOf.fareClass === state.fareClass;
	return isMeant && amount ? upToCents(amount) : subtotal;
}

/**
 * Stores the airline's new price. It applies until the fare class or the backend's price changes.
 */
export const withReportedPrice = (
	state: CheckoutState,
	{ amount, currency = currencyOf(state) }: AskedPrice,
): CheckoutState => ({
	...state,
	reportedPrice: {
		amount,
		currency,
		insteadOf: { subtotal: expectedSubtotal(state), fareClass: state.fareClass },
	},
});

export const currencyOf = ({ details }: CheckoutState) =>
	details.misc.chargeData.currency.currency_code;

export const feeOf = (state: CheckoutState) =>
	selectedFare(state)?.fee ?? state.details.misc.fee ?? null;

interface BookedTrip {
	/** The departure; also contains the return if both are one booking. */
	trip: Trip;
	tripReturn?: Trip;
	srcCode: string;
	dstCode: string;
}

/**
 * The charge summary, in whole cents so that its rows add up. Travel credit pays no service fee.
 */
export function chargeSummaryOf(
	state: CheckoutState,
	{ trip, tripReturn, srcCode, dstCode }: BookedTrip,
): ChargeSummaryInfo {
	const { chargeData, credits, hasNoPlaneChangeStop, fareClass } = state.details.misc;
	const { numAdults, numChildren, numInfantsLap, numInfantsSeat, quote, cost } = chargeData;
	const fee = feeOf(state);
	const { insuranceData, baggageService } = addOnsOf(state);
	return {
		trip: tripReturn ?? trip,
		srcCode,
		dstCode,
		fareClass: state.fareClass ?? fareClass ?? FareClassDefaultForBooking,
		passengers: new Passengers(numAdults, numChildren, numInfantsLap, numInfantsSeat),
		affiliateMode: state.affiliateMode,
		subtotal: subtotalOf(state),
		fee: fee && { ...fee, amount: roundToCents(fee.amount) },
		discount: roundToCents(quote - cost),
		insuranceData: insuranceData && {
			...insuranceData,
			cost: roundToCents(insuranceData.cost),
		},
		baggageService,
		total: totalOf(state, !state.affiliateMode),
		currencyContext: { currency_code: currencyOf(state), currency_rate: 1 },
		hasNoPlaneChangeStop,
		rewardsAmount: credits,
		showGuarantee: false,
	};
}

/** The add-ons in the form that requests use. */
export const addOnsOf = ({ details, protection }: CheckoutState) => ({
	insuranceData: insuranceDataOf(protection),
	baggageService: baggageServiceOf(protection, countedPassengers(details.misc.chargeData)),
});

/** The total price of the booking. */
export function totalOf(state: CheckoutState, withFee = true): number {
	const { insuranceData, baggageService } = addOnsOf(state);
	const parts = [
		subtotalOf(state),
		withFee ? (feeOf(state)?.amount ?? 0) : 0,
		insuranceData?.selected ? insuranceData.cost : 0,
		baggageService.selected ? baggageService.cost : 0,
	];
	return roundToCents(parts.reduce((sum, part) => sum + roundToCents(part), 0));
}
