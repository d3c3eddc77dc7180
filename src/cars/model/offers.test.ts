/*
 * Tests how replies to a search become cars and vehicle types, how the size of a picture follows
 * from its URL, and how rental desks are named and compared. Rows about offers spread their
 * changes over one minimal `offer`, so each shows whether `readFoundCars` tolerates that change or
 * drops the offer.
 */
import { readFoundCars } from './CarOffer';
import { getImageDimensions } from './getImageDimensions';
import { getCarLocationAddress, isSameLocation } from './RentalLocation';

const offer = {
	contract_token: 'a',
	cc_required: false,
	company: { name: 'Kestrel' },
	car: { name: 'Yaris' },
	price: { total: '99.50' },
	pickup: { airport: 'JFK' },
	dropoff: { address: '1 Mill Lane' },
};

const found = (results: readonly unknown[]) =>
	readFoundCars({ results }).cars.map(({ contract_token }) => contract_token);

test.each([
	['is minimal', {}, 1],
	['has a price as a number', { price: { total: 99.5 } }, 1],
	['needs a card, as a number', { cc_required: 1 }, 1],
	['does not say whether it needs a card', { cc_required: null }, 0],
	['has no token', { contract_token: '' }, 0],
	['has no company', { company: null }, 0],
	['has no model', { car: {} }, 0],
	['has no price', { price: { total: 'soon' } }, 0],
	['has no desk', { pickup: { lat: 1, lng: 1 } }, 0],
])('an offer that %s', (_, changes, count) => {
	// The null in front checks that an invalid entry is skipped without losing the offer after it.
	expect(found([null, { ...offer, ...changes }])).toHaveLength(count);
});

test.each([
	[true, true],
	[1, true],
	['0', false],
	[undefined, false],
])('flags sent as %j mean %j', (flag, isTrue) => {
	// The text "0" is truthy in JavaScript, so a flag has to be parsed and not merely converted to
	// a boolean.
	const car = { name: 'Yaris', unlimited_mileage: flag, free_cancellation: flag };
	const [found] = readFoundCars({ results: [{ ...offer, prepaid: flag, car }] }).cars;
	expect(found?.prepaid).toBe(isTrue);
	expect(found?.car).toMatchObject({ unlimited_mileage: isTrue, free_cancellation: isTrue });
});

test('a reply may have no vehicle types or incomplete ones', () => {
	expect(readFoundCars({ results: [offer] }).vehicleTypes).toEqual([]);
	const types = [null, { id: 'suv', subtypes: [{ id: 'small', label: 'Small' }, {}] }];
	// A type without a label is named by its id, while entries without an id are dropped.
	expect(readFoundCars({ results: [], vehicle_types: types }).vehicleTypes).toEqual([
		{ id: 'suv', label: 'suv', subtypes: [{ id: 'small', label: 'Small', subtypes: [] }] },
	]);
});

const picture = '/car.png?v=1';

test.each([
	[`${picture}&width=400&height=200`, 240, `${picture}&width=480&height=240`],
	[picture, 50, picture],
	[`${picture}&width=400&height=0`, 50, `${picture}&width=400&height=0`],
	[`${picture}&width=wide&height=200`, 50, `${picture}&width=wide&height=200`],
	['', 50, undefined],
	[null, 50, undefined],
])('%s has a width of %i', (image, width, source) => {
	// The ratio 400 / 200 = 2 gives a width of 2 × 120 = 240, and the URL asks for twice that
	// size, 480 × 240, keeping its other parameters. A height of 0 or a width that isn't a number
	// gives no usable ratio, so the desired 50 and the untouched URL are returned.
	expect(getImageDimensions({ image, desiredHeight: 120, desiredWidth: 50 })).toEqual({
		height: 120,
		width,
		source,
	});
});

test('a desk is named after its airport or its address', () => {
	expect(getCarLocationAddress({ airport: 'JFK', address: '1 Mill Lane' })).toBe('JFK');
	expect(getCarLocationAddress({ address: '', city: 'Austin', country: 'US' })).toBe('Austin, US');
	expect(getCarLocationAddress({ state: null })).toBeUndefined();
});

test.each([
	[{ address: '1 Mill Lane' }, { address: '1 Mill Lane', airport: 'JFK' }, true],
	[{ airport: 'JFK', address: '1 Mill Lane' }, { airport: 'JFK' }, false],
	[{ airport: 'JFK' }, { airport: 'JFK' }, true],
	[{ airport: 'JFK' }, { airport: 'LAX' }, false],
	[{ airport: 'BOS', address: 'Terminal 1' }, { airport: 'SEA', address: 'Terminal 1' }, false],
	[{ city: 'Boston', address: '1 Main St' }, { city: 'Seattle', address: '1 Main St' }, false],
])('from %j back to %j', (pickup, dropoff, isSame) => {
	// Equal addresses match even if only one desk names its airport, but not if the airports or
	// cities differ. A desk with an address and one without are different, even at the same
	// airport.
	expect(isSameLocation(pickup, dropoff)).toBe(isSame);
});
