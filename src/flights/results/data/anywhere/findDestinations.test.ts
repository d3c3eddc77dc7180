/*
 * Runs the destination search against a spy on the router, which answers location requests from
 * places and wildcard searches from cities. Each test sets its cities first, then checks the
 * result or the recorded requests. Coordinates stay in the search's module from one test to the
 * next, so the first test has to run before others look up LON.
 */
import { Router } from '@/core/backend/Router';
import type { MapArea } from '@/core/maps/MapHelpers';
import { Passengers } from '@/core/passengers/Passengers';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { Cache } from '@/core/storage/Cache';
import { emptyReason } from '../../model/anywhere/Destination';
import { wildcardRequest } from '../../model/anywhere/wildcardRequest';
import { findDestinations } from './findDestinations';

const search = {
	srcSuggestion: mapAirportCodeToSuggestion('JFK'),
	departureDate: '2030-01-10',
	returnDate: undefined,
	passengers: new Passengers(),
	fareClass: 'economy',
} as const;
/**
 * Spans longitudes 165 to 185, past the 180 where east ends, so its eastern corner is expected as
 * 179.99999999.
 */
const area = { latitude: 0, longitude: 175, latitudeDelta: 10, longitudeDelta: 20 };

const request = jest.spyOn(Router, 'requestJSON');
const asked = (type: string) =>
	request.mock.calls.filter(([one]) => one === type).map(([, data]) => data);
const find = (area?: MapArea, wanted = wildcardRequest(search)) =>
	findDestinations(wanted, area, new AbortController().signal);

let cities: string[];
/**
 * Codes without an entry get the default coordinates; latitude is text and longitude a number, so
 * both must be converted.
 */
const places: Record<string, { lat: string; lon: number }> = {};

beforeEach(() => {
	request.mockReset();
	request.mockImplementation(async (type, data) => {
		if (type === 'FLIGHT_LOCATIONS') {
			return Object.fromEntries(
				Object.values(Object(data).codes).map((code) => [
					code,
					places[String(code)] ?? { lat: '51.5', lon: -0.1 },
				]),
			);
		}
		const trips = cities.map((city) => ({ city, cost: 100, hidden_city: false }));
		return {
			// The backend sends either form.
			trips: Object(data).return ? { ...trips } : trips,
			cities: Object.fromEntries(cities.map((city) => [city, { name: `City of ${city}` }])),
			...(Object(data).include && { airlines: { AA: { name: 'American' } } }),
		};
	});
});

test('airline names and city coordinates are requested once', async () => {
	cities = ['LON', 'PAR'];
	expect(await find()).toMatchObject([
		{ cityName: 'City of LON', coordinate: { latitude: 51.5, longitude: -0.1 }, airportCodes: [] },
		{ city: 'PAR' },
	]);
	// LON is known from the first search, so only ROM is located. The price isn't expected in the
	// filters text, which holds just the stops.
	cities = ['ROM', 'LON'];
	const filters = { price: 300, stops: { none: true, one: false } };
	await find(undefined, wildcardRequest({ ...search, returnDate: '2030-01-15' }, filters));

	expect(asked('FLIGHT_LOCATIONS')).toEqual([{ codes: ['LON', 'PAR'] }, { codes: ['ROM'] }]);
	expect(asked('FLIGHT_SEARCH_WILDCARD')).toMatchObject([
		{ from: 'JFK', return: '', include: 'airlines', filters: undefined },
		{ return: '2030-01-15', include: undefined, filters: '{"stops":{"none":true,"one":false}}' },
	]);
});

test('damaged airline names on the device are requested again', async () => {
	cities = ['LON'];
	// Parsing this cut-off text throws, the cache then gives an empty list, and the search asks
	// for the names.
	jest.spyOn(Cache, 'get').mockResolvedValueOnce('[{"id":"AA"');
	await find();
	expect(asked('FLIGHT_SEARCH_WILDCARD')).toMatchObject([{ include: 'airlines' }]);
});

test('a city with invalid coordinates is left out', async () => {
	cities = ['OSL', 'RIO'];
	// This latitude becomes NaN, so no coordinate is stored for RIO.
	places.RIO = { lat: 'south', lon: -43 };
	expect(await find()).toMatchObject([{ city: 'OSL' }]);
});

test('a refusal is told, and doesn’t pass for “no flights”', async () => {
	request.mockResolvedValue({ success: false, message: 'Busy' });
	const error = await find().catch((reason) => reason);
	expect(emptyReason(error)).toEqual({ message: 'Busy', canRetry: true });
});

test('an empty result is an error only for the whole world', async () => {
	cities = [];
	expect(await find(area)).toEqual([]);
	// At 400 degrees no corners are sent, as for the whole world, yet an area was given, so
	// finding nothing still isn't an error.
	await find({ ...area, longitudeDelta: 400 });
	await expect(find()).rejects.toThrow('No wildcard trips found');
	expect(asked('FLIGHT_SEARCH_WILDCARD')).toMatchObject([
		{ ur_lat: 5, ur_lng: 179.99999999, ll_lat: -5, ll_lng: 165 },
		expect.not.objectContaining({ ur_lat: expect.anything() }),
		expect.not.objectContaining({ ur_lat: expect.anything() }),
	]);
});
