/*
 * Tests the filters from a search result to the list that is shown. `offerOptions` derives the
 * options from four cars and a small tree of vehicle types, `switchType` changes a selection in
 * that tree, and `filterCars` applies the choices. The cars have single letters as tokens, so a
 * result such as "bacd" tells both which cars passed and in what order.
 */
import type { CarOffer, VehicleType } from '../CarOffer';
import {
	type CarFilters,
	filterCars,
	initialFilters,
	modifiedFilters,
	offerOptions,
	resetFilters,
} from './CarFilters';
import { filterChips } from './filterTexts';
import { switchType } from './vehicleTypes';

type Changes = { car?: Partial<CarOffer['car']> } & Partial<Pick<CarOffer, 'prepaid' | 'types'>>;

/**
 * The model has the same name as the token, so sorting by model gives alphabetical tokens. `car`
 * is merged separately, which lets a test change one of its fields and keep the others.
 */
const offer = (
	token: string,
	company: string,
	total: string,
	{ car, ...changes }: Changes = {},
): CarOffer => ({
	contract_token: token,
	prepaid: false,
	types: ['car', 'small'],
	company: { name: company },
	car: {
		name: token,
		passengers: 4,
		bags: 2,
		transmission: 'Automatic',
		unlimited_mileage: true,
		allow_cancellation: false,
		free_cancellation: false,
		...car,
	},
	price: { total },
	pickup: { airport: 'JFK' },
	dropoff: { airport: 'JFK' },
	...changes,
});

const type = (id: string, ...subtypes: VehicleType[]): VehicleType => ({ id, label: id, subtypes });
const vehicleTypes = [type('car', type('small', type('tiny')), type('large')), type('van')];

/**
 * As texts, "1000" would come before "250" and "99.5" last; "bacd" therefore requires prices to be
 * compared as numbers. Car c has no vehicle types and an unusual transmission, to show what
 * happens to cars that fit no option.
 */
const cars = [
	offer('a', 'Kestrel', '100', { prepaid: true, car: { transmission: 'Manual' } }),
	offer('b', 'Roadstead', '99.5', { types: ['van'], car: { allow_cancellation: true } }),
	offer('c', 'Kestrel', '250', { types: [], car: { transmission: 'Electric' } }),
	offer('d', 'Bluebell', '1000', { car: { free_cancellation: true, unlimited_mileage: false } }),
];
const found = { cars, vehicleTypes };
const offered = offerOptions(initialFilters, found);
const namesOf = (shown: CarOffer[]) => shown.map(({ contract_token }) => contract_token).join('');

// A filter applies only once an option differs from its default. Car c therefore passes while the
// vehicle types are untouched but goes when any is deselected. With both cancellation options on,
// the stricter one wins and b, which can't be cancelled for free, is left out.
test.each<[string, Partial<CarFilters>, string]>([
	['no filter, by price', {}, 'bacd'],
	['by model', { sort: 'carType' }, 'abcd'],
	['one company', { carCompany: { ...offered.carCompany, Kestrel: false } }, 'bd'],
	['one type', { carType: { ...offered.carType, car: false, small: false } }, 'b'],
	['paid now', { paymentType: { payNow: true, payLater: false } }, 'a'],
	['no payment type', { paymentType: { payNow: false, payLater: false } }, ''],
	['cancelled for free', { cancellation: { available: false, free: true } }, 'd'],
	['cancelled', { cancellation: { available: true, free: false } }, 'bd'],
	['cancelled, and that for free', { cancellation: { available: true, free: true } }, 'd'],
	['limited mileage', { miles: { unlimited: false, limited: true } }, 'd'],
	['manual, and unknown transmissions', { transmission: { manual: true, automatic: false } }, 'ac'],
])('%s', (_, changes, shown) => {
	expect(namesOf(filterCars(cars, { ...offered, ...changes }))).toBe(shown);
});

test('without offers no filter is active', () => {
	// Empty lists of options contain nothing deselected, so they don't count as modified.
	expect(modifiedFilters(initialFilters)).toEqual([]);
	expect(filterChips(initialFilters).map(({ text }) => text)).toEqual([
		'Sort: Price',
		'Car Type',
		'Car Company',
		'Cancellation Policy',
		'Payment Type',
		'Miles',
		'Transmission',
	]);
});

test('the next search keeps choices that are still available', () => {
	const chosen: CarFilters = {
		...offered,
		sort: 'carType',
		carCompany: { Kestrel: false, Roadstead: true, Bluebell: false },
		carType: switchType(vehicleTypes, offered.carType, type('large'), false),
	};
	const next = offerOptions(chosen, {
		cars: [offer('e', 'Two Harbors', '1'), offer('f', 'Kestrel', '1')],
		vehicleTypes: [type('car', type('small')), type('pickup')],
	});
	// Kestrel stays deselected, Two Harbors is new and starts selected, and companies without
	// offers are forgotten along with their choices.
	expect(next.carCompany).toEqual({ 'Two Harbors': true, Kestrel: false });
	// The deselected type is gone, so `car` is complete again.
	expect(next.carType).toEqual({ car: true, small: true, pickup: true });
	expect(next.sort).toBe('carType');
	// A reset keeps the options of the current search and only turns them on again.
	expect(resetFilters(next)).toMatchObject({
		sort: 'price',
		carCompany: { 'Two Harbors': true, Kestrel: true },
	});
});

test('selecting a vehicle type also selects its subtypes and updates its parents', () => {
	const [car = type('')] = vehicleTypes;
	const withoutCars = switchType(vehicleTypes, offered.carType, car, false);
	expect(withoutCars).toEqual({ car: false, small: false, tiny: false, large: false, van: true });
	const withTiny = switchType(vehicleTypes, withoutCars, type('tiny'), true);
	// Tiny is the only subtype of small, so small is selected with it. Large is still off, which
	// keeps car off until the next line selects it.
	expect(withTiny).toMatchObject({ tiny: true, small: true, car: false });
	expect(switchType(vehicleTypes, withTiny, type('large'), true).car).toBe(true);
});
