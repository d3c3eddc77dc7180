/*
 * Follows a rental from the contract that the backend sends to the request that goes back.
 * `contract` passes a changed sample through `readCarBookInfo`, so the charges, child seats and
 * conditions are tested on data that were really parsed. The tests of a booking start from
 * `filled`, a state that can be booked, and change one part of it to see whether `canBook`, the
 * steps or the request react.
 */
import type { UserPreferences } from '@/core/user/UserPreferences';
import { asPrepaid, readCarBookInfo } from './CarBookInfo';
import { bookPostInfoOf, type CarBookState, startCarBook, welcomeUser } from './CarBookState';
import { chargeRows, feesWithTotal } from './charges';
import { canAddSeat, offeredSeats, wantedSeats } from './childSeats';
import { conditionsOf } from './conditions';
import { sampleContract } from './sampleContract.fixture';
import { canBook, stepOf } from './steps';

/**
 * `changes` replace whole top-level fields of the sample, so a test that sets `price` has to
 * repeat `total` and `cc_required`, without which the contract is rejected. The error reveals such
 * a slip at once and spares callers a check for undefined.
 */
function contract(changes?: object) {
	const bookInfo = readCarBookInfo(sampleContract(changes));
	if (!bookInfo) throw new Error('No contract');
	return bookInfo;
}

test.each([
	['a price without a total', { price: { cc_required: true } }, false],
	['no word on whether a card is needed', { price: { total: '1', cc_required: null } }, false],
	['no need of a card', { price: { total: '1', cc_required: false } }, true],
	['a desk without a place', { dropoff: { city: 'Boston' } }, false],
	['a desk that is only at an airport', { dropoff: { airport: 'BOS' } }, true],
	['invalid lists', { policies: {}, booking_conditions: 'None', important_information: 1 }, true],
])('a contract with %s', (_, changes, isUsable) => {
	expect(readCarBookInfo(sampleContract(changes)) !== undefined).toBe(isUsable);
});

describe('charges', () => {
	const rowsOf = (price: object, end = ['2030-03-15', '10:00']) => {
		const [date, time] = end;
		const { dropoff, ...info } = contract({
			price: { total: '1', cc_required: true, ...price },
			dropoff: { airport: 'BOS', date, time },
		});
		// The last argument formats only the rates within titles. Amounts stay numbers, so 210 has
		// no dollar sign and an absent amount reads "undefined".
		return chargeRows({ ...info, dropoff }, true, (amount) => `$${amount}`).map(
			({ title, amount }) => `${title}: ${amount}`,
		);
	};

	test('show the amounts due now and at pick-up', () => {
		// Amounts sent as texts are parsed before they are multiplied: 7 × 30 = 210 and 2 × 10.5 =
		// 21. Fees of 0 keep their row, since only undefined hides it.
		expect(
			rowsOf({
				days: 7,
				rate: '30',
				extra_hours: '2',
				extra_hours_rate: '10.5',
				fees: '0',
				pay_now: 5,
			}),
		).toEqual([
			'Daily Rate (7 x $30): 210',
			'Extra Hours Rate (2 x $10.5): 21',
			'Taxes and fees: 0',
			'Due Now: 5',
			'Due at Pick-Up: undefined',
		]);
	});

	// The clocks change on the 10th.
	test.each([
		[['2030-03-10', '09:59'], 'Daily Rate (1 x $90): 90'],
		[['2030-03-10', '10:00'], 'Rate: 90'],
		[['2030-03-10', undefined], 'Daily Rate (1 x $90): 90'],
	])('of one day until %s', (end, row) => {
		// The pick-up is on the 8th at 10:00. A minute less than two days still counts as one, so
		// the contract's single day is believed; from two days on, the title drops the count.
		// Where the clocks go forward that night only 47 hours pass, so days have to be counted by
		// local time. Without a time of return there is nothing to compare.
		expect(rowsOf({ days: 1, rate: '90' }, end as string[])[0]).toBe(row);
	});

	test.each([
		['its contract says so', { pay_now: '5.00' }, 5],
		['its contract says that nothing is', { pay_now: 0 }, 0],
		['its contract gives no amount', {}, 231],
	])('of a prepaid offer are due now as %s', (_, price, due) => {
		const offer = contract({ price: { total: '231.00', cc_required: true, ...price } });
		// Only a missing amount falls back to the total of 231. A test for truthiness would also
		// replace the 0 and demand the full price at once.
		expect(asPrepaid(offer).price.pay_now).toBe(due);
	});

	test('end with the sum of the fees, if these are listed', () => {
		// The null is an entry without title and total, which `readFees` drops.
		const fees_breakdown = [{ title: 'Tax', total: '2.5' }, null];
		const titles = (price: object) =>
			feesWithTotal(contract({ price: { total: 1, cc_required: 0, ...price } }).price).map(
				({ title }) => title,
			);
		expect(titles({ fees: '2.5', fees_breakdown })).toEqual([
			'Tax',
			'Total Taxes, Fees, and Surcharges',
		]);
		expect(titles({ fees_breakdown: { 1: fees_breakdown[0] } })).toEqual(['Tax']);
		expect(titles({ fees: '2.5' })).toEqual([]);
		// A sum of 0 adds no row, so an empty list stays empty instead of showing a lone total.
		expect(titles({ fees: '0', fees_breakdown: [] })).toEqual([]);
	});
});

test('conditions are readable texts, without empty or untitled ones', () => {
	// `conditionsOf` doesn't check for titles, so the nameless policy must already be gone when
	// `readCarBookInfo` returns.
	const { booking_conditions, policies, ...info } = contract({
		important_information: [null, ''],
		booking_conditions: ['Bring a card. #CARD_RULES#'],
		policies: [
			{ title: 'Caf&eacute; &amp; more', text: 'Open.<br><br>#HOURS#Until late.' },
			{ text: 'Nameless' },
		],
	});
	// The important information has no points left and disappears as a whole. Titles are decoded
	// before they are put in capitals, because "&EACUTE;" would no longer be a valid character
	// reference.
	expect(conditionsOf({ ...info, booking_conditions, policies })).toEqual([
		{ points: ['Bring a card.'] },
		{ title: 'CAFÉ & MORE', points: ['Open.', 'Until late.'] },
	]);
});

test('up to three child seats can be chosen, if the company has them', () => {
	const { car } = contract({
		car: {
			child_seats: { infant: { available: 1 }, toddler: { available: 0 }, hat: { available: 9 } },
		},
	});
	// The hat is left out although nine are available, since `offeredSeats` goes through the app's
	// own types and not through what was sent. The company sent no name or description, so the
	// app's texts are used, with kilograms because of `true`.
	expect(offeredSeats(car, true)).toEqual([
		{
			kind: 'infant',
			name: 'Infant Child Seat',
			description: 'For infants less than one year and under 9 kgs',
		},
	]);
	expect(canAddSeat({ booster: 2 })).toBe(true);
	expect(canAddSeat({ booster: 2, toddler: 1 })).toBe(false);
	// The order is that of `wantedSeats`, not that of the object's keys, and a count of 0 gives no
	// text.
	expect(wantedSeats({ toddler: 1, infant: 0, booster: 2 })).toEqual([
		'Booster Seat × 2',
		'Toddler Child Seat × 1',
	]);
});

describe('a booking', () => {
	const user: UserPreferences = {
		email: 'ada@example.com',
		first_name: 'Ada',
		last_name: 'King Lovelace',
		phone: 15550100,
	};
	// Names, email address and phone number come from `user` through `welcomeUser`; the rest is
	// what a traveller would enter. `changes` replace whole top-level fields, so a new `payment`
	// loses both card and address unless it repeats them.
	const filled = (changes: Partial<CarBookState> = {}): CarBookState => {
		const state = welcomeUser(startCarBook(), user);
		const { driver, ...info } = state.bookPostInfo;
		return {
			...state,
			bookInfo: contract(),
			bookPostInfo: { ...info, driver: { ...driver, birthday: '1980-12-10' } },
			payment: {
				paymentInformation: {
					...state.payment.paymentInformation,
					cardNumber: '4242-4242 42424242',
					expiryMonth: '1',
					expiryYear: '2099',
					securityCode: '123',
				},
				billingAddressComponents: {
					line_1: '5 Elm Street',
					city: 'Springfield',
					state: 'IL',
					zipcode: '62701',
					country: 'US',
				},
			},
			hasSeenSpecialRequests: true,
			hasAgreedToTerms: true,
			...changes,
		};
	};
	const withAddress = (part: object) => {
		const { payment } = filled();
		const billingAddressComponents = { ...payment.billingAddressComponents, ...part };
		return filled({ payment: { ...payment, billingAddressComponents } });
	};
	const withoutCard = { payment: { paymentInformation: {} } };

	test.each([
		['all', filled(), true],
		['no card', filled(withoutCard), false],
		[
			'no card where none is needed',
			filled({ ...withoutCard, bookInfo: contract({ price: { total: 9, cc_required: '0' } }) }),
			true,
		],
		['an American address without a state', withAddress({ state: null }), false],
		['a British address', withAddress({ state: '', country: 'GB' }), true],
		['no agreement', filled({ hasAgreedToTerms: false }), false],
		['special requests not opened yet', filled({ hasSeenSpecialRequests: false }), false],
	])('with %s', (_, state, isPossible) => {
		// The account has the same email address as the booking, so no case fails for want of a
		// confirmation.
		expect(canBook(state, user.email ?? undefined)).toBe(isPossible);
	});

	test('requires an address to be repeated unless it is the account’s', () => {
		expect(canBook(filled(), 'other@example.com')).toBe(false);
		expect(canBook(filled({ confirmationEmail: 'ada@example.com' }), 'other@example.com')).toBe(
			true,
		);
	});

	test('goes through its steps in order, even if later ones are complete', () => {
		// All sections are complete here, so the result depends on the open one alone.
		const stateOf = (openSection: CarBookState['openSection']) =>
			(['driver_information', 'special_requests', 'payment_information', 'insurance'] as const).map(
				(section) => stepOf(section, filled({ openSection }), 'ada@example.com').displayState,
			);
		expect(stateOf('special_requests')).toEqual(['summary', 'active', 'inactive', 'inactive']);
		expect(stateOf('insurance')).toEqual(['summary', 'summary', 'summary', 'active']);
	});

	test('is sent with names as contracts and cards have them', () => {
		const jurgen = { first_name: 'Jürgen', last_name: "O'Neill-Groß" };
		const { driver, payment } = bookPostInfoOf(welcomeUser(startCarBook(), jurgen));
		// Accents are removed, "ß" becomes "ss", the apostrophe vanishes and the hyphen turns into
		// a space.
		const names = { first_name: 'Jurgen', last_name: 'ONeill Gross' };
		expect([driver, payment]).toMatchObject([names, names]);
	});

	test('is sent with the current data', () => {
		const { payment, ...request } = bookPostInfoOf(filled());
		expect(request).toMatchObject({ book_token: 'book', phone_number: '15550100' });
		// Separators in the card number are removed, the month is padded to two digits, and 2099
		// is cut to 99.
		expect(payment).toEqual({
			address: {
				line_1: '5 Elm Street',
				city: 'Springfield',
				state: 'IL',
				zipcode: '62701',
				country: 'US',
			},
			card_number: '4242424242424242',
			cvc_code: '123',
			expires: { month: '01', year: '99' },
			first_name: 'Ada',
			last_name: 'King Lovelace',
		});
		// A card holder with a single name gets no last name, and the driver's isn't borrowed.
		// JSON drops undefined fields, which leaves the address and the expiry date empty.
		const oneName = bookPostInfoOf(filled({ payment: { paymentInformation: { name: 'Ada' } } }));
		expect(JSON.parse(JSON.stringify(oneName.payment))).toEqual({
			address: {},
			expires: {},
			first_name: 'Ada',
		});
	});

	test('keeps what was typed when a user signs in', () => {
		const { bookPostInfo, payment } = filled();
		const other = { ...user, first_name: 'Bob', phone: 1, email: 'bob@example.com' };
		const state = welcomeUser(
			filled({ bookPostInfo: { ...bookPostInfo, phone_number: '' } }),
			other,
		);
		// Only the blank phone number is filled from Bob's account; Ada's name and email address
		// stay.
		expect(state.bookPostInfo).toEqual({ ...bookPostInfo, phone_number: '1' });
		expect(state.payment).toEqual(payment);
	});
});
