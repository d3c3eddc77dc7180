/*
 * Checks which rows the charge summary shows above its total, with their titles, costs and order.
 * Each case changes a few fields of one plain booking and compares the rows of `chargeRows` as
 * pairs of title and cost.
 */
import { Passengers } from '@/core/passengers/Passengers';
import { chargeRows } from './chargeRows';

type Charges = Parameters<typeof chargeRows>[0];

/**
 * The cases leave `total` as it is, since `chargeRows` doesn't read it.
 */
const charges: Charges = {
	srcCode: 'JFK',
	dstCode: 'LAX',
	fareClass: 'economy',
	passengers: new Passengers(2, 0, 1),
	affiliateMode: false,
	subtotal: 200.1,
	fee: null,
	discount: 0,
	baggageService: { selected: false, cost: 11.98 },
	insuranceData: { selected: false, cost: 20 },
	total: 200.1,
	currencyContext: { currency_code: 'USD', currency_rate: 1 },
	hasNoPlaneChangeStop: false,
	rewardsAmount: 0,
	showGuarantee: false,
};

const fee = { amount: 10, display: '5%' };
const travelers = '2 Adults, 1 Infant (lap)';
const addOns = {
	baggageService: { selected: true, cost: 11.98 },
	insuranceData: { selected: true, cost: 20 },
};

// With a fee of 10, a discount of 11 exceeds it by exactly 1 and stays hidden. At 11.2 it is
// shown, and the tickets rise to 200.1 + 11.2 = 211.3 to make up for the negative row.
test.each<[string, Partial<Charges>, Record<string, number | undefined>]>([
	['tickets alone', {}, { [travelers]: 200.1 }],
	[
		'a discount at most 1 above the fee',
		{ fee, discount: 11 },
		{ [travelers]: 200.1, 'Tarvolin Benefits (5%)': 10 },
	],
	[
		'a larger discount, with the old ticket price',
		{ fee: { amount: 10 }, discount: 11.2, showGuarantee: true },
		{ [travelers]: 211.3, 'Tarvolin Benefits*': 10, 'Tarvolin Discount': -11.2 },
	],
	[
		'both add-ons',
		addOns,
		{
			[travelers]: 200.1,
			'Baggage Protection (Blue Ribbon)': 11.98,
			'Trip Protection (Allianz)': 20,
		},
	],
	[
		'an add-on with an unknown price',
		{ insuranceData: { selected: true, cost: 0 } },
		{ [travelers]: 200.1, 'Trip Protection (Allianz)': undefined },
	],
	[
		'travel credit, without fee and baggage service',
		{ ...addOns, fee, affiliateMode: true, insuranceData: null },
		{ [travelers]: 200.1 },
	],
])('the rows of the total: %s', (_, changes, rows) => {
	const found = chargeRows({ ...charges, ...changes });
	// `Object.entries` keeps the order in which the titles are written, so the order of the rows
	// is checked too.
	expect(found.map(({ title, cost }) => [title, cost])).toEqual(Object.entries(rows));
});
