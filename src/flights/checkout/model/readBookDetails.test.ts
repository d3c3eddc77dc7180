/*
 * Checks how readBookDetails turns a partial reply from the backend into complete booking details.
 * Replies pass through JSON where the test needs data as it would arrive, and the last tests swap
 * one field of sampleDetails at a time. Expected values are the defaults and conversions that the
 * checkout then relies on.
 */
import { readBookDetails } from './readBookDetails';
import { sampleDetails } from './sampleCheckout.fixture';

test('incomplete details can be shown, without the incomplete parts', () => {
	// The JSON round trip also gives the literal an untyped result, so it can hold values that
	// BookDetailsReply forbids, such as a null traveller.
	const sent = JSON.parse(
		JSON.stringify({
			misc: {
				chargeData: { cost: 100 },
				isHiddenCity: '0',
				airline: {
					terms: [null, { message: 'Bags', fare_class: ['economy'] }, { message: 'No classes' }],
				},
			},
			itinerary: {
				misc: { fares: [{ fare_class: 'economy', upsell_per_person: 0 }, null, { name: 'Odd' }] },
			},
			cachedParams: {
				traveler_information: {
					travellers: [{ name_first: 'Ada', ff_numbers: [{ code: 98, number: 42 }] }, null],
				},
			},
		}),
	);
	// Other fields are ignored here, but arrays must match in length, so this also proves that the
	// null entries, the fare "Odd" and the term "No classes" are gone.
	expect(readBookDetails(sent)).toMatchObject({
		misc: {
			chargeData: { cost: 100, quote: 100, numAdults: 1, currency: { currency_code: 'USD' } },
			airline: { name: '' },
			credits: 0,
			isHiddenCity: false,
		},
		fares: [{ fare_class: 'economy', terms: [{ message: 'Bags', enabled: true }] }],
		cachedParams: {
			traveler_information: {
				travellers: [{ name_first: 'Ada', ff_numbers: [{ code: '98', number: '42' }] }],
			},
		},
	});
});

test('a reply without details is undefined, one without a price sells nothing', () => {
	expect(readBookDetails({})).toBeUndefined();
	// An empty misc still counts as details; only a missing one gives undefined.
	expect(readBookDetails({ ...sampleDetails(), misc: {} })?.misc.chargeData.cost).toBe(0);
});

test.each([
	['of all programmes', null, undefined],
	['of some', ['DL'], ['DL']],
	['of none', [], []],
	['with a gap', { 1: 'DL' }, ['DL']],
])('the list of frequent-flyer programmes: %s', (_, ffCodesToShow, read) => {
	// Takes misc out so that one field can be replaced while the fares stay as they are.
	const { misc, ...reply } = sampleDetails();
	// Null survives JSON and means no restriction, unlike an empty list, which must stay empty.
	const sent = JSON.parse(JSON.stringify({ ...reply, misc: { ...misc, ffCodesToShow } }));
	expect(readBookDetails(sent)?.misc.ffCodesToShow).toEqual(read);
});

test.each([
	['nothing', undefined, true],
	['only a message', { message: 'Earn more' }, true],
	['yes', { enabled: true }, true],
	['no', { enabled: false }, false],
])('travel credit can pay unless it is disabled: %s', (_, rewards, enabled) => {
	const { misc, ...reply } = sampleDetails();
	// An absent switch must read as true, so only an explicit false turns credit off.
	const details = readBookDetails({ ...reply, misc: { ...misc, rewards } });
	expect(details?.misc.rewards.enabled).toBe(enabled);
});
