import { Router } from '@/core/backend/Router';
import { Passengers } from '@/core/passengers/Passengers';
import type { AnywhereSearch } from '../../model/anywhere/AnywhereSearch';
import { findDestinations } from './findDestinations';

const search: AnywhereSearch = {
	from: 'JFK',
	departureDate: '2030-01-10',
	passengers: new Passengers(),
	fareClass: 'economy',
};
const area = { latitude: 0, longitude: 175, latitudeDelta: 10, longitudeDelta: 20 };

const request = jest.spyOn(Router, 'requestJSON');
const asked = (type: string) =>
	request.mock.calls.filter(([one]) => one === type).map(([, data]) => data);
const find = (changes: Partial<AnywhereSearch> = {}) =>
	findDestinations({ ...search, ...changes }, new AbortController().signal);

let cities: string[];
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
			// The backend sends either.
			trips: Object(data).return ? { ...trips } : trips,
			cities: Object.fromEntries(cities.map((city) => [city, { name: `City of ${city}` }])),
			...(Object(data).include && { airlines: { AA: { name: 'American' } } }),
		};
	});
});

test('airline names and the places of cities are asked for once', async () => {
	cities = ['LON', 'PAR'];
	expect(await find()).toMatchObject([
		{ cityName: 'City of LON', coordinate: { latitude: 51.5, longitude: -0.1 }, airportCodes: [] },
		{ city: 'PAR' },
	]);
	cities = ['ROM', 'LON'];
	await find({ returnDate: '2030-01-15', filters: { stops: { none: true, one: false } } });

	expect(asked('FLIGHT_LOCATIONS')).toEqual([{ codes: ['LON', 'PAR'] }, { codes: ['ROM'] }]);
	expect(asked('FLIGHT_SEARCH_WILDCARD')).toMatchObject([
		{ from: 'JFK', return: '', include: 'airlines', filters: undefined },
		{ return: '2030-01-15', include: undefined, filters: '{"stops":{"none":true,"one":false}}' },
	]);
});

test('a city whose place is no number is left out', async () => {
	cities = ['OSL', 'RIO'];
	places.RIO = { lat: 'south', lon: -43 };
	expect(await find()).toMatchObject([{ city: 'OSL' }]);
});

test('a part of the map may be empty, the whole world may not', async () => {
	cities = [];
	expect(await find({ area })).toEqual([]);
	await find({ area: { ...area, longitudeDelta: 400 } });
	await expect(find()).rejects.toThrow('No wildcard trips found');
	expect(asked('FLIGHT_SEARCH_WILDCARD')).toMatchObject([
		{ ur_lat: 5, ur_lng: 179.99999999, ll_lat: -5, ll_lng: 165 },
		expect.not.objectContaining({ ur_lat: expect.anything() }),
		expect.not.objectContaining({ ur_lat: expect.anything() }),
	]);
});
