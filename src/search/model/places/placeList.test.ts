/*
 * Checks which rows the place picker shows, and in what order, for each direction, before and
 * after the user types. Every case starts from the same hints, nearby airport and home airport,
 * overrides some of them, and compares rows shortened to key and marks.
 */
import type { AirportInfo } from '@/core/location/LocationValue';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { mapFlightHintToSuggestion, placeList } from './placeList';

/**
 * The hotel row depends on the coordinates; one case removes the latitude and gets no row.
 */
const airport: AirportInfo = {
	src: 'JFK',
	name: 'Kennedy',
	city: 'New York',
	country: 'United States',
	objectID: 7,
	nearest: true,
	latitude: 40,
	longitude: -73,
};
const homeAirport = mapAirportCodeToSuggestion('BOS', 'Boston,MA,United States');
const region: FlightSuggestion = {
	title: 'Germany',
	subtitle: 'Country',
	image: null,
	_slug: 'germany',
};
/**
 * The order matters: slice(3) below leaves LAX alone.
 */
const hints = [
	region,
	...['BOS', 'JFK', 'LAX'].map((code) => mapAirportCodeToSuggestion(code)),
].map(mapFlightHintToSuggestion);

/** "BOS home": the row's key and what the app says about it. */
const list = (facts: Partial<Parameters<typeof placeList>[0]>) =>
	placeList({ direction: 'source', term: '', hints, airport, homeAirport, ...facts }).map(
		({ key, customIcon, geo }) => [key, customIcon, geo && 'here'].filter(Boolean).join(' '),
	);

// The term is empty here, so the hints must not show up. When home and nearby airport are the
// same, one row carries both marks.
test.each<[string, Parameters<typeof list>[0], string[]]>([
	['an origin', {}, ['BOS home', 'JFK here']],
	['an origin at home', { homeAirport: mapAirportCodeToSuggestion('JFK') }, ['JFK home here']],
	['a destination', { direction: 'destination' }, ['BOS home', 'wildcard anywhere']],
	[
		'the end of a search that began as "anywhere"',
		{ direction: 'destination', hideWildcard: true, slugToIgnore: 'BOS' },
		[],
	],
	['a hotel', { direction: 'hotel' }, ['JFK here']],
	[
		'a hotel without a known position',
		{ direction: 'hotel', airport: { ...airport, latitude: undefined } },
		[],
	],
	['a car', { direction: 'carsSource' }, []],
	['the home airport', { direction: 'homeAirport' }, ['JFK here']],
	['the home airport, hidden', { direction: 'homeAirport', hideCurrentLocation: true }, []],
])('before the user types, %s can be picked from', (_, facts, rows) => {
	expect(list(facts)).toEqual(rows);
});

test("typed text shows the backend's places, with home and location marked", () => {
	const found = ['germany', 'BOS home', 'JFK here', 'LAX'];
	expect(list({ term: 'germany' })).toEqual(found);
	expect(list({ term: 'germany', direction: 'destination' })).toEqual([
		...found,
		'wildcard anywhere',
	]);
	// "any" begins with the word and puts the wildcard first, "germany" merely contains it and
	// puts it last, and "ger" gets none.
	expect(list({ term: 'any', direction: 'destination' })).toEqual(['wildcard anywhere', ...found]);
	expect(list({ term: 'ger', direction: 'destination' })).toEqual(found);
	// Once text is typed, home and location only mark rows and add none.
	expect(list({ term: 'lax', hints: hints.slice(3) })).toEqual(['LAX']);
	// Picking a home airport drops the region and shows no marks.
	expect(list({ term: 'germany', direction: 'homeAirport' })).toEqual(['BOS', 'JFK', 'LAX']);
});
