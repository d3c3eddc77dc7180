/*
 * Tests which offers of the protection step are visible, when the step counts as answered and when
 * the insurance is charged. The cases vary one starting state in which both offers are for sale
 * and neither has been answered.
 */
import { insuranceDataOf, isProtectionAnswered, protectionOffers } from './protection';

const baggageProduct = {
	ProductPrice: 5.99,
	ProductCode: 'B',
	CurrencyCode: 'USD',
	BagCoverage: 1000,
};
const quote = {
	status: { code: 'Success' },
	products: [{ totalPrice: 30 }],
	locations: [{ output: '<p>' }],
};
const start = { quote, baggageProduct, hasRefusedInsurance: false };

// The failed quote is a copy, so it must be recognized by its content and not by identity. A quote
// with other products counts as new and shows the insurance again. After a refusal the baggage
// service stays, even if the insurance is then taken, and needs its own answer.
test.each([
	['both are for sale', start, 'insurance', false],
	['the insurance is taken', { ...start, wantsInsurance: true }, 'insurance', true],
	[
		'it is refused',
		{ ...start, wantsInsurance: false, hasRefusedInsurance: true },
		'insurance, baggage',
		false,
	],
	[
		'it is refused and then taken',
		{ ...start, wantsInsurance: true, hasRefusedInsurance: true, wantsBaggageService: false },
		'insurance, baggage',
		true,
	],
	['its page fails', { ...start, failedQuote: { ...quote } }, 'baggage', false],
	[
		'there is a new quote since',
		{ ...start, failedQuote: { ...quote, products: [] } },
		'insurance',
		false,
	],
	['its page is missing', { ...start, quote: { ...quote, locations: [] } }, 'baggage', false],
	['there is none', { ...start, quote: { status: { code: 'No' } } }, 'baggage', false],
	['nothing is for sale', { hasRefusedInsurance: false }, '', true],
])('offers when %s: %s', (_, state, offers, isAnswered) => {
	const { insurerPage, baggageProduct: baggage } = protectionOffers(state);
	const names = [insurerPage && 'insurance', baggage && 'baggage'].filter(Boolean);
	expect(names.join(', ')).toBe(offers);
	expect(isProtectionAnswered(state)).toBe(isAnswered);
});

test('an accepted insurance isn’t charged once it is hidden', () => {
	const accepted = { ...start, wantsInsurance: true };
	expect(insuranceDataOf(accepted)).toMatchObject({ selected: true, cost: 30 });
	// A failed page removes the insurance altogether, although the traveller had accepted it.
	expect(insuranceDataOf({ ...accepted, failedQuote: quote })).toBeNull();
	// Here the quote itself is still valid, so its data remains, but without a page it can't be
	// selected.
	const withoutPage = { ...accepted, quote: { ...quote, locations: null } };
	expect(insuranceDataOf(withoutPage)).toMatchObject({ selected: false });
});
