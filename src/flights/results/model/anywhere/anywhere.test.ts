/*
 * These tests cover the model behind a search to anywhere: reading the reply, placing prices on
 * the map, and filtering by type, airport, price and airline. They call the functions directly
 * with small made-up trips. Trip costs are in cents while the price filter is in dollars, so many
 * numbers sit just beside a rounding or size limit.
 */
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { getActiveFilters } from '../filters/getActiveFilters';
import { chooseAirlines, chosenAirlines, suggestAirlines } from './airlines';
import { latestByCity, placeTrips } from './Destination';
import { placePins, tripsToFit } from './mapPins';
import { chooseTypes, filteredTripsWithLocation } from './wildcardFilters';
import { choosePrice, maxPriceOf, selectedPrice } from './wildcardPrice';

const trip = (city: string, cost: number) => ({ city, cost, hidden_city: false });

describe('the reply', () => {
	test('a repeated city keeps its position and takes the later trip', () => {
		// A Map keeps a key where it was first inserted, so X stays first although its value
		// becomes the trip for 80.
		const trips = [trip('X', 100), trip('Y', 50), trip('X', 80)];
		expect(latestByCity(trips)).toEqual([trip('X', 80), trip('Y', 50)]);
	});

	test('a city without a name or coordinates is left out', () => {
		const places = new Map(['X', 'Y'].map((code) => [code, { latitude: 1, longitude: 2 }]));
		// Y has coordinates but an empty name, and Z has a name but no coordinates, so each fails
		// one condition.
		const cities = { X: { name: 'Xanten' }, Y: { name: '' }, Z: { name: 'Zagreb' } };
		const found = placeTrips([trip('X', 1), trip('Y', 1), trip('Z', 1)], cities, places);
		expect(found.map(({ cityName }) => cityName)).toEqual(['Xanten']);
	});
});

describe('prices on the map', () => {
	const map = { width: 400, height: 200 };
	// The offset is added to 100, which keeps a pin with a small offset clear of the map's left
	// edge.
	const pin = (city: string, cost: number, x: number) => ({
		trip: { city, cost },
		point: { x: 100 + x, y: 100 },
		size: { width: 100, height: 40 },
	});
	// Sorted, so the expected text says which pins are placed but not in which order.
	const placed = (pins: ReturnType<typeof pin>[], shown: string[] = []) =>
		[...placePins(pins, new Set(shown), map)].sort().join('');

	// Pins are 100 wide, so offsets 0 and 100 touch and 101 leaves a gap. In the last case,
	// centred on its point, A would span 301 to 401, one past the map's 400, and is dropped
	// although it was shown. C would begin at 401, wholly outside, so nothing of it is cut off.
	test.each([
		['the cheaper of two', [pin('A', 2, 0), pin('B', 1, 50)], [], 'B'],
		['the one that is already shown', [pin('A', 2, 0), pin('B', 1, 50)], ['A'], 'A'],
		['the first by name at one price', [pin('B', 1, 0), pin('A', 1, 50)], [], 'A'],
		['one with a price', [pin('A', Number.NaN, 0), pin('B', 1, 50)], [], 'B'],
		['only one where they touch', [pin('A', 1, 0), pin('B', 2, 100)], [], 'A'],
		['both where there is room', [pin('A', 1, 0), pin('B', 2, 101)], [], 'AB'],
		[
			'none that would be cut off',
			[pin('A', 1, 251), pin('B', 2, 190), pin('C', 3, 351)],
			['A'],
			'BC',
		],
	])('%s', (_name, pins, shown, expected) => {
		expect(placed(pins, shown)).toBe(expected);
	});

	test('a narrow screen starts with the cheapest part of the world', () => {
		const at = (cost: number, longitude: number) => ({
			cost,
			coordinate: { latitude: 0, longitude },
		});
		const trips = [at(900, 150), at(100, -80), at(400, 10)];
		// At 0.5 the trip for 900 at longitude 150 is given up; at 1.5 all three fit.
		expect(tripsToFit(trips, 0.5)).toEqual([at(100, -80), at(400, 10)]);
		expect(tripsToFit(trips, 1.5)).toHaveLength(3);
	});
});

describe('filters', () => {
	test('destinations are filtered by type, airport and price', () => {
		const place = (city: string, cost: number, hidden_city = false) => ({
			city,
			cost,
			hidden_city,
			airportCodes: [`${city}1`],
		});
		const found = [place('LON', 30_000), place('PAR', 20_001), place('ROM', 20_000, true)];
		const cities = (filters: FlightFilterSet) =>
			filteredTripsWithLocation(found, filters).map(({ city }) => city);
		expect(cities({})).toEqual(['ROM', 'PAR', 'LON']);
		expect(cities({ types: { hiddenCity: false, standard: true } })).toEqual(['PAR', 'LON']);
		// 200 dollars are 20,000 cents: ROM costs exactly that and stays, while PAR is one cent
		// above and goes.
		expect(cities({ price: 200 })).toEqual(['ROM']);
		expect(cities({ dstAirports: { LON1: true } })).toEqual(['LON']);
	});

	const max = maxPriceOf([{ cost: 34_999 }]);

	// The highest cost, 349.99 dollars, gives a maximum of 350. A price of 346 counts as 350,
	// which excludes nothing and so isn't an active filter; 345 is a real limit, and 0 is raised
	// to 5.
	test.each([
		[346, undefined],
		[350, undefined],
		[345, 345],
		[0, 5],
	])('a highest price of %d is kept as %p', (price, saved) => {
		expect(max).toBe(350);
		expect(getActiveFilters(choosePrice({}, price, max), max)?.price).toBe(saved);
	});

	test('one step below the maximum filters by price', () => {
		// 2,004 dollars round up to 2,005, so one step of 5 below is 2,000.
		const end = maxPriceOf([{ cost: 200_400 }]);
		expect(choosePrice({}, end - 5, end).price).toBe(2000);
	});

	// Without trips there is no real maximum to compare with, so the saved price must not be taken
	// for one that excludes nothing.
	test('a saved price is kept while there are no results', () => {
		const filters = { price: 200 };
		expect(selectedPrice(filters, maxPriceOf([]))).toBe(200);
		expect(getActiveFilters(filters, maxPriceOf([]))).toEqual(filters);
	});

	test('deselecting hidden cities keeps ordinary trips selected', () => {
		const types = { hiddenCity: false, standard: true, vi: true };
		expect(chooseTypes({}, { hiddenCity: false }).types).toEqual(types);
		// Ordinary trips are switched on again even if they were deselected before.
		expect(chooseTypes({ types: { standard: false } }, { hiddenCity: false }).types).toEqual(types);
	});

	const airlines = [
		{ id: 'UA', name: 'United' },
		{ id: 'DL', name: 'Delta' },
		{ id: 'AA', name: 'American' },
	];

	// An empty result means no restriction. In the second case UA has no entry, and since DL was
	// deselected it counts as deselected too, leaving AA. In the third nothing is false, so all
	// three count as selected.
	test.each([
		['every airline', undefined, []],
		['a new airline after some were deselected', { AA: true, DL: false }, ['AA']],
		['a new airline while all are selected', { AA: true }, []],
	])('the selected airlines for %s', (_name, choices, chosen) => {
		expect(chosenAirlines(airlines, choices)).toEqual(chosen);
	});

	test('a selection lists every airline, an empty one lists none', () => {
		const chosen = chooseAirlines({ price: 9 }, airlines, ['DL']);
		expect(chosen).toEqual({ price: 9, airlines: { UA: false, DL: true, AA: false } });
		// An empty selection removes the airlines entry altogether but keeps the other filters.
		expect(chooseAirlines(chosen, airlines, [])).toEqual({ price: 9 });
	});

	test('airlines are found by code or name, ignoring accents and spaces around the text', () => {
		const found = (text: string, chosen: string[] = []) =>
			suggestAirlines(airlines, text, chosen).map(({ id }) => id);
		expect(found(' dl ')).toEqual(['DL']);
		expect(found('Unİ')).toEqual(['UA']);
		// All three names contain an "e"; UA is already chosen, and the rest are sorted by name,
		// American before Delta.
		expect(found('E', ['UA'])).toEqual(['AA', 'DL']);
		expect(found(' ')).toEqual([]);
	});
});
