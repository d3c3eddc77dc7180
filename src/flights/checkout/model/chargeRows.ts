/*
 * Turns the charge summary into the rows that are listed above the total. `chargeRows` starts with
 * the tickets and appends the fee, the discount and the selected add-ons in a fixed order, each
 * under its own condition. Two helpers build the titles that depend on the travellers and on the
 * fee.
 */
import { exact, roundToCents } from '@/core/prices/exact';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { ChargeSummaryInfo } from './ChargeSummaryInfo';

export interface ChargeRow {
	section: 'subtotal' | 'fee' | 'discount' | 'baggage' | 'insurance';
	title: string;
	/** Absent if the price is unknown. */
	cost?: number;
}

type Charges = Omit<ChargeSummaryInfo, 'trip'>;

const texts = LocalizedStrings.chargeSummary;

/** The rows above the total, which add up to it. */
export function chargeRows(info: Charges): ChargeRow[] {
	const { affiliateMode, subtotal, discount, baggageService, insuranceData } = info;
	// A missing fee counts as 0: it gets no row, and the discount is then shown from just above 1.
	const fee = info.fee?.amount ?? 0;
	// The discount is only shown if it exceeds the fee.
	const hasDiscount = exact(discount - fee) > 1;
	// A shown discount is added to the tickets here and subtracted again in its own row, so the
	// sum stays the same: 211.3 - 11.2 = 200.1.
	const rows: ChargeRow[] = [
		{
			section: 'subtotal',
			title: travelersOf(info),
			cost: hasDiscount ? roundToCents(subtotal + discount) : subtotal,
		},
	];
	// With travel credit there is no service fee and no baggage service.
	if (fee > 0 && !affiliateMode) rows.push({ section: 'fee', title: feeTitle(info), cost: fee });
	if (hasDiscount) {
		rows.push({ section: 'discount', title: texts.tarvolinDiscount, cost: -discount });
	}
	if (baggageService.selected && !affiliateMode) {
		// A cost of 0 means that the price is unknown. The row stays, but without a cost.
		const cost = baggageService.cost || undefined;
		rows.push({ section: 'baggage', title: texts.baggageProtection, cost });
	}
	if (insuranceData?.selected) {
		const cost = insuranceData.cost || undefined;
		rows.push({ section: 'insurance', title: texts.tripProtection, cost });
	}
	return rows;
}

/**
 * Groups without travellers yield false and are filtered out, so two adults and a lap infant
 * become "2 Adults, 1 Infant (lap)".
 */
function travelersOf({ passengers }: Charges) {
	const { adults, children, infantsLap, infantsSeat } = passengers;
	return [
		adults > 0 && texts.numberOfAdults(adults),
		children > 0 && texts.numberOfChildren(children),
		infantsLap > 0 && texts.numberOfInfantsLap(infantsLap),
		infantsSeat > 0 && texts.numberOfInfantsSeat(infantsSeat),
	]
		.filter(Boolean)
		.join(', ');
}

/**
 * The asterisk comes before the display text of the fee, which is left out with its brackets if
 * there is none.
 */
function feeTitle({ fee, showGuarantee }: Charges) {
	const title = `${texts.tarvolinBenefits}${showGuarantee ? '*' : ''}`;
	return fee?.display ? `${title} (${fee.display})` : title;
}
