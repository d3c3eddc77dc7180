import isEqual from 'fast-deep-equal';
import type { FormRecord } from '@/core/backend/encodeData';
import { roundToCents } from '@/core/prices/exact';

/** What the insurer answers for one booking. What the app doesn't read of it goes back with the booking. */
export type InsuranceQuote = {
	/** "Success": there is an offer. */
	status?: { code?: string } | null;
	/** `totalPrice`: for the whole booking, in the currency that is charged. */
	products?: (FormRecord & { totalPrice?: number })[] | null;
	transactionDetails?: FormRecord | null;
	/** `output`: the offer as a piece of a web page. */
	locations?: { output?: string }[] | null;
};

/** The insurance as requests and the charge summary carry it. */
type FlightInsuranceData = {
	available: true;
	selected: boolean;
	cost: number;
	quote: Pick<InsuranceQuote, 'products' | 'transactionDetails'>;
};

export type BaggageProtectionProduct = {
	/** For each passenger with a seat. */
	ProductPrice: number;
	ProductCode: string;
	CurrencyCode: string;
	/** What a bag brings that stays away. */
	BagCoverage: number;
};

/** Both offers of the last step, and what the traveller has answered; no answer yet is `undefined`. */
export interface ProtectionState {
	/** The insurer's latest answer. A request that failed takes it away. */
	quote?: InsuranceQuote;
	/** The quote whose page didn't work. */
	failedQuote?: InsuranceQuote;
	wantsInsurance?: boolean;
	/** Whoever has refused the insurance once goes on seeing the baggage service. */
	hasRefusedInsurance: boolean;
	baggageProduct?: BaggageProtectionProduct;
	wantsBaggageService?: boolean;
}

/** Whether the insurer sells, on a page that works. */
const isInsured = ({ quote, failedQuote }: ProtectionState) =>
	quote?.status?.code === 'Success' && !(failedQuote && isEqual(quote, failedQuote));

/** What the step shows: the insurer's piece of a page, and the baggage service once the insurance is refused. */
export function protectionOffers(state: ProtectionState) {
	const { baggageProduct, hasRefusedInsurance, wantsBaggageService } = state;
	const insurerPage = isInsured(state) ? state.quote?.locations?.[0]?.output : undefined;
	const isBaggageDue = !insurerPage || hasRefusedInsurance || wantsBaggageService === true;
	return {
		insurerPage: insurerPage || undefined,
		baggageProduct: isBaggageDue ? baggageProduct : undefined,
	};
}

/** Whether there is anything to show in the step. Rewards are explained there too. */
export const hasProtection = (state: ProtectionState, credits: number) =>
	state.baggageProduct !== undefined || isInsured(state) || credits > 0;

/** Whether each offer on show has its answer. */
export function isProtectionAnswered(state: ProtectionState): boolean {
	const { insurerPage, baggageProduct } = protectionOffers(state);
	return (
		(!insurerPage || state.wantsInsurance !== undefined) &&
		(!baggageProduct || state.wantsBaggageService !== undefined)
	);
}

/** The insurance of the booking; only an offer on show can have been accepted. */
export function insuranceDataOf(state: ProtectionState): FlightInsuranceData | null {
	const { quote, wantsInsurance } = state;
	if (!quote || !isInsured(state)) return null;
	const { products, transactionDetails } = quote;
	return {
		available: true,
		selected: wantsInsurance === true && protectionOffers(state).insurerPage !== undefined,
		cost: products?.[0]?.totalPrice ?? 0,
		quote: { products, transactionDetails },
	};
}

/** The baggage service of the booking, for all who have a seat. */
export function baggageServiceOf(state: ProtectionState, passengers: number) {
	const { baggageProduct, wantsBaggageService } = state;
	return {
		selected: baggageProduct !== undefined && wantsBaggageService === true,
		productCode: baggageProduct?.ProductCode,
		cost: roundToCents((baggageProduct?.ProductPrice ?? 0) * passengers),
	};
}
