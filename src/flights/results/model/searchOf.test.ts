/*
 * Checks how the parameters of a route become a search: which cabin applies, how dates in the past
 * are moved, and what is filled in when the route leaves something out.
 */
import { Passengers } from '@/core/passengers/Passengers';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { journeyOf, searchOf } from './searchOf';

const route = (from: string, to: string) => ({
	srcSuggestion: mapAirportCodeToSuggestion(from),
	dstSuggestion: mapAirportCodeToSuggestion(to),
	departureDate: '2030-01-10',
});
/**
 * Stands for the current search. Its cabin differs from the default, so a result shows whether it
 * was carried over.
 */
const shown = searchOf({ ...route('JFK', 'LAX'), fareClass: 'business' });

// The cabin carries over only while the route stays the same, and a cabin named by the route wins
// over it.
test.each([
	['a first search', searchOf(route('JFK', 'LAX')), 'economy'],
	['the current route', searchOf(route('JFK', 'LAX'), shown), 'business'],
	['another route', searchOf(route('JFK', 'ORD'), shown), 'economy'],
	['a class', searchOf({ ...route('JFK', 'LAX'), fareClass: 'first' }, shown), 'first'],
])('a link for %s searches in the right cabin', (_, { fareClass }, expected) => {
	expect(fareClass).toBe(expected);
});

// A return still ahead of the moved departure stays, as March 11 does. One on March 10 would fall
// on the new departure day and moves to March 12. In the last row the departure hasn't passed, so
// a return on the same day is kept.
test.each([
	['2025-03-09', undefined, '2025-03-10', undefined],
	['2025-03-09', '2025-03-11', '2025-03-10', '2025-03-11'],
	['2025-03-09', '2025-03-10', '2025-03-10', '2025-03-12'],
	['2025-03-10', '2025-03-10', '2025-03-10', '2025-03-10'],
])('on March 10, a journey from %s to %s begins on %s and ends on %s', (from, to, start, end) => {
	// A time without a zone is read as local time, so today is March 10 wherever the test runs.
	jest.useFakeTimers({ now: new Date('2025-03-10T22:00') });
	expect(journeyOf({ departureDate: from, returnDate: to })).toMatchObject({
		departureDate: start,
		returnDate: end,
	});
	jest.useRealTimers();
});

// An empty return date counts as none.
test('a route without a return date is one way, for one adult', () => {
	expect(searchOf({ ...route('JFK', 'LAX'), returnDate: '' })).toMatchObject({
		returnDate: undefined,
		passengers: new Passengers(),
	});
});
