/*
 * Checks how passenger counts are read, stored and described, how fare classes are named and how
 * offers are made from an airline's terms.
 */
import { convertOldTerms, FareClass, FareClassName } from './FareClass';
import { Passengers } from './Passengers';

test('counts are read in both spellings and as texts; infants may count as children', () => {
	const counts = { infants_lap: 1, adults: '2', children: 1, infantsSeat: 1, pets: 3 };
	expect(Passengers.from(counts, true)).toEqual(new Passengers(2, 1, 1, 1));
	// The lap infant and the seat infant join the one child: 1 + 1 + 1 = 3.
	expect(Passengers.from(counts, false)).toEqual(new Passengers(2, 3));
	// A text without a number is skipped, which leaves the default of one adult.
	expect(Passengers.from({ adults: 'many' }, true)).toEqual(new Passengers());
});

test('the JSON text, which stored keys contain, doesn’t change', () => {
	expect(String(new Passengers(2))).toBe(
		'{"adults":2,"children":0,"infantsLap":0,"infantsSeat":0}',
	);
});

test('a description leaves out age groups without passengers', () => {
	const family = new Passengers(2, 0, 1);
	expect(Passengers.getDescription(family)).toBe('2 Adults, 1 Infant (lap)');
	// The lap infant disappears from the text and doesn't turn up as a child.
	expect(Passengers.getDescription(family, false, ' | ')).toBe('2 Adults');
	expect(Passengers.getDescription(new Passengers(0, 1))).toBe('1 Child');
});

test('an unknown class is named after its slug', () => {
	// "premium" is a known class with a name of its own; only "main-cabin-2" takes the path
	// through its slug.
	expect(['premium', 'main-cabin-2'].map(FareClassName)).toEqual(['Premium Economy', 'Main Cabin']);
});

describe('fare offers from an airline’s terms', () => {
	// The first term names economy before basic economy, which sets the order of the offers
	// expected below.
	const terms = [
		{ message: 'carry_on', fare_class: [FareClass.ECONOMY, FareClass.BASIC_ECONOMY] },
		{ message: 'refund', fare_class: [FareClass.ECONOMY, FareClass.FIRST] },
	];

	test('with an upsell: economy and basic economy, in the order of the terms', () => {
		const offers = convertOldTerms(terms, {
			fareClass: 'basic-economy',
			fee: { amount: 5 },
			upsellCost: 40,
			upsellFee: { amount: 7 },
		});
		// Economy gets the extra 40 and the upsell fee of 7, while basic economy keeps the booked
		// fee of 5. Each offer lists both terms; "refund" is disabled for basic economy because
		// that term doesn't name it.
		expect(offers).toEqual([
			{
				fare_class: 'economy',
				name: 'Economy',
				upsell_per_person: 40,
				fee: { amount: 7 },
				terms: [
					{ message: 'carry_on', enabled: true },
					{ message: 'refund', enabled: true },
				],
			},
			{
				fare_class: 'basic-economy',
				name: 'Basic Economy',
				upsell_per_person: 0,
				fee: { amount: 5 },
				terms: [
					{ message: 'carry_on', enabled: true },
					{ message: 'refund', enabled: false },
				],
			},
		]);
	});

	test('without one: only the booked class, if any term names it', () => {
		// With no `upsellCost` it counts as 0, so only the booked class passes the filter.
		const offered = (fareClass: FareClass) =>
			convertOldTerms(terms, { fareClass }).map((offer) => offer.fare_class);
		// Business is booked but named by no term, so there is no offer for it.
		expect([offered('first'), offered('business')]).toEqual([['first'], []]);
	});
});
