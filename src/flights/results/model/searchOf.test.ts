import { Passengers } from '@/core/passengers/Passengers';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { searchOf } from './searchOf';

const route = (from: string, to: string) => ({
	srcSuggestion: mapAirportCodeToSuggestion(from),
	dstSuggestion: mapAirportCodeToSuggestion(to),
	departureDate: '2030-01-10',
});
const shown = searchOf({ ...route('JFK', 'LAX'), fareClass: 'business' });

test.each([
	['a first search', searchOf(route('JFK', 'LAX')), 'economy'],
	['the current route', searchOf(route('JFK', 'LAX'), shown), 'business'],
	['another route', searchOf(route('JFK', 'ORD'), shown), 'economy'],
	['a class', searchOf({ ...route('JFK', 'LAX'), fareClass: 'first' }, shown), 'first'],
])('a link for %s searches in the right cabin', (_, { fareClass }, expected) => {
	expect(fareClass).toBe(expected);
});

test('a route without a return date is one way, for one adult', () => {
	expect(searchOf({ ...route('JFK', 'LAX'), returnDate: '' })).toMatchObject({
		returnDate: undefined,
		passengers: new Passengers(),
	});
});
