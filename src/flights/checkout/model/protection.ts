import isEqual from 'fast-deep-equal';
import type { FormRecord } from '@/core/backend/encodeData';
import { roundToCents } from '@/core/prices/exact';

/** The insurer's quote. The booking sends it back, including fields that the app doesn't read. */
export type InsuranceQuote = {
	/** "Success": there is an offer. */
	status?: { code?: string } | null;
	/** `totalPrice`: for the whole booking, in the charged currency. */
	products?: (FormRecord & { totalPrice?: number })[] | null;
	transactionDetails?: FormRecord | null;
	/** `output`: the offer as HTML. */
	locations?: { output?: string }[] | null;
};

/** The insurance as requests and the charge summary use it. */
type FlightInsuranceData = {
	available: true;
	selected: boolean;
	cost: number;
	quote: Pick<InsuranceQuote, 'products' | 'transactionDetails'>;
};

export type BaggageProtectionProduct = {
	/** Per passenger with a seat. */
	ProductPrice: number;
	ProductCode: string;
	CurrencyCode: string;
	/** The compensation for a delayed bag. */
	BagCoverage: number;
};

/** The two offers of the last step and the traveller's answers. Undefined: not answered yet. */
export interface ProtectionState {
	/** The latest quote. A failed request clears it. */
	quote?: InsuranceQuote;
	/** The quote whose page didn't work. */
	failedQuote?: InsuranceQuote;
	wantsInsurance?: boolean;
	/** Once the insurance was refused, the baggage service stays visible. */
	hasRefusedInsurance: boolean;
	baggageProduct?: BaggageProtectionProduct;
	wantsBaggageService?: boolean;
}

/** Whether there is an insurance offer with a page that works. */
const isInsured = ({ quote, failedQuote }: ProtectionState) =>
	quote?.status?.code === 'Success' && !(failedQuote && isEqual(quote, failedQuote));

/** The visible offers: the insurer's page, and the baggage service once insurance is refused. */
export function protectionOffers(state: ProtectionState) {
	const { baggageProduct, hasRefusedInsurance, wantsBaggageService } = state;
	const insurerPage = isInsured(state) ? state.quote?.locations?.[0]?.output : undefined;
	const isBaggageDue = !insurerPage || hasRefusedInsurance || wantsBaggageService === true;
	return {
		insurerPage: insurerPage || undefined,
		baggageProduct: isBaggageDue ? baggageProduct : undefined,
	};
}

/** Whether the step has any content. It also explains rewards. */
export const hasProtection = (state: ProtectionState, credits: number) =>
	state.baggageProduct !== undefined || isInsured(state) || credits > 0;

/** Whether all visible offers are answered. */
export function isProtectionAnswered(state: ProtectionState): boolean {
	const { insurerPage, baggageProduct } = protectionOffers(state);
	return (
		(!insurerPage || state.wantsInsurance !== undefined) &&
		(!baggageProduct || state.wantsBaggageService !== undefined)
	);
}

/** The insurance in the booking. Only a visible offer can be selected. */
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

/** The baggage service in the booking, for all passengers with a seat. */
export function baggageServiceOf(state: ProtectionState, passengers: number) {
	const { baggageProduct, wantsBaggageService } = state;
	return {
		selected: baggageProduct !== undefined && wantsBaggageService === true,
		productCode: baggageProduct?.ProductCode,
		cost: roundToCents((baggageProduct?.ProductPrice ?? 0) * passengers),
	};
}
