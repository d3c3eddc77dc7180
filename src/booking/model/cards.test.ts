/*
 * Checks the card rules for grouping, brand, check digit, code, holder and expiry. The tables try
 * single values, and the last test combines the validators through `isValidCard`. A validator lets
 * an empty field pass unless told otherwise, so that test covers both modes.
 */
import {
	cardHolderValidator,
	cardNumberValidator,
	ccExpiryMonthValidator,
	ccExpiryYearValidator,
	ccValidator,
	formatCardNumber,
	getCardType,
	isValidCard,
	isWholeCardNumber,
} from './cards';

// The groups for 37 hold 4 + 6 + 5 = 15 digits, so a sixteenth leaves the number ungrouped. Digits
// after the sixteenth are cut off.
test.each([
	['4242424242424242', '4242 4242 4242 4242'],
	['4242 42', '4242 42'],
	['3', '3'],
	['378282246310005', '3782 822463 10005'],
	['3782822463100051', '3782822463100051'],
	['180012345678901', '1800 123456 78901'],
	['122000000000003', '1220 00000 000003'],
	['30011122223333', '3001 112222 3333'],
	[' 4242-4242-4242-4242\n', '4242 4242 4242 4242'],
	['4242 4242 4242 42425', '4242 4242 4242 4242'],
	['', ''],
])('%s is formatted as %s', (typed, shown) => {
	expect(formatCardNumber(typed)).toBe(shown);
});

// The two flags differ only for the Visa number of 13 digits, which is valid but may go on. In the
// row with an x the digits alone would pass as Visa; the letter makes it invalid.
test.each([
	['4242 4242 4242 4242', 'VISA', true, true],
	['4242-4242-4242-4242', 'VISA', true, true],
	// Two digits are swapped.
	['4242 4242 4242 2442', 'VISA', false, false],
	['4242 4242 4242 4243', 'VISA', false, false],
	['378282246310005', 'AMERICAN_EXPRESS', true, true],
	['5555555555554444', 'MASTER_CARD', true, true],
	['2223 0031 2200 3222', 'MASTER_CARD', true, true],
	['2221000000000009', 'MASTER_CARD', true, true],
	['2720990000000007', 'MASTER_CARD', true, true],
	['6011111111111117', 'DISCOVER', true, true],
	// The check digits are right, but these brands aren't accepted.
	['2220990000000002', undefined, false, false],
	['2721000000000004', undefined, false, false],
	['3566002020360505', undefined, false, false],
	// A complete short number, and the beginning of 4012 8888 8888 1881.
	['4012888888881', 'VISA', true, false],
	['4012888888881881', 'VISA', true, true],
	['4242x424242424242', 'VISA', false, false],
	['4242', undefined, false, false],
])('%s is a number of %s: %s', (number, type, isValid, isWhole) => {
	expect(getCardType(number)).toBe(type);
	expect(cardNumberValidator(number)).toBe(isValid);
	expect(isWholeCardNumber(number)).toBe(isWhole);
});

// Without a card number, three or four digits pass. A known brand demands its exact length.
test.each([
	['1234', undefined, true],
	['123', undefined, true],
	['1234', '4242424242424242', false],
	['123', '378282246310005', false],
	['1234', '378282246310005', true],
	['12', undefined, false],
	['12a', undefined, false],
])('the code %s of card %s: %s', (code, number, isValid) => {
	expect(ccValidator(code, number)).toBe(isValid);
});

// The first and the last word must consist of Latin letters, so a single name fails for lack of a
// last one.
test.each([
	['Ada Lovelace', true],
	['Anne-Marie van ’t Hoff', true],
	[' Ada Lovelace ', true],
	['Ada', false],
	['Jürgen Müller', true],
	['A. Lovelace', true],
	['Ada Lovelace Jr.', true],
	['Anne-Marie', false],
	['Ada .', false],
	['Ада Лавлейс', false],
])('the holder %s: %s', (name, isValid) => {
	expect(cardHolderValidator(name)).toBe(isValid);
});

test.each([
	['00', false],
	['1', true],
	['12', true],
	['13', false],
	['1a', false],
])('the month %s: %s', (month, isValid) => {
	expect(ccExpiryMonthValidator(month)).toBe(isValid);
});

test.each([
	['27', '04', false],
	['27', '05', true],
	['2027', '05', true],
	['27', '', true],
	['26', '12', false],
	['28', '01', true],
	['7', '12', false],
])('in May 2027 a card that ends in %s, month %s: %s', (year, month, isValid) => {
	// The date is passed in, with 4 for May, so the results don't depend on the day of the run. An
	// empty month becomes NaN, which is never less than 5, so "27" alone passes.
	expect(ccExpiryYearValidator(year, month, true, new Date(2027, 4, 31))).toBe(isValid);
});

test('empty fields are valid, but a complete card needs all of them', () => {
	expect([cardNumberValidator(), ccValidator(), cardHolderValidator()]).toEqual([true, true, true]);
	// `isValidCard` reads the real clock, hence the distant year.
	const card = {
		name: 'Ada Lovelace',
		cardNumber: '4242424242424242',
		expiryMonth: '12',
		expiryYear: '2099',
		securityCode: '123',
	};
	expect(isValidCard(card)).toBe(true);
	for (const field of Object.keys(card)) {
		// The field name in the pair tells, on a failure, which empty field was accepted.
		expect([field, isValidCard({ ...card, [field]: '' })]).toEqual([field, false]);
	}
	expect(isValidCard({ ...card, securityCode: undefined }, true)).toBe(true);
});
