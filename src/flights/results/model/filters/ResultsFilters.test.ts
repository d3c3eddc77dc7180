/*
 * Checks how filter choices survive as trips arrive and the user moves between departures and
 * returns. Sample flights go through the functions that add trips or switch lists, and the
 * resulting filters are compared whole or in part. State passes from one call to the next, since
 * going back relies on the choices that `showReturns` set aside.
 */
import { sampleTrip, sampleTrips } from '@/core/trip/sampleReply.fixture';
import { addNewTripsDefaults } from './addNewTripsDefaults';
import {
	addDepartures,
	addReturns,
	resetFilters,
	showDepartures,
	showReturns,
} from './ResultsFilters';

const flight = (code: string, from: string, to: string) => ({
	segments: [`${code} ${from} 2030-01-10T08:00:00-05:00 ${to} 2030-01-10T13:00:00-05:00`],
});
const departures = sampleTrips([flight('AA1', 'JFK', 'LAX'), flight('DL1', 'EWR', 'BUR')]);
const [chosen = sampleTrip(flight('AA1', 'JFK', 'LAX'))] = departures;
/**
 * Returns fly the opposite way and are tied to `chosen`; the codes decide which airlines they
 * offer.
 */
const returnsBy = (...codes: string[]) =>
	sampleTrips(
		codes.map((code) => flight(code, 'LAX', 'JFK')),
		chosen,
	);

describe('new trips', () => {
	test('select new options and keep deselected ones deselected', () => {
		const more = [...departures, ...sampleTrips([flight('UA1', 'JFK', 'LAX')])];
		expect(addNewTripsDefaults(more, { airlines: { AA: true, DL: false } })).toEqual({
			airlines: { AA: true, DL: false, UA: true },
		});
	});

	test('clear a filter that would hide all of them', () => {
		// Both departures' airlines are off, so the whole airline filter goes while the sorting
		// stays.
		const filters = { sort: 'value' as const, airlines: { AA: false, DL: false } };
		expect(addNewTripsDefaults(departures, filters)).toEqual({ sort: 'value' });
	});

	test('keep an unused airport deselected unless the route is new', () => {
		const filters = { srcAirports: { JFK: true, LGA: false } };
		const keep = { retainUnavailableAirportDeselections: true };
		expect(addNewTripsDefaults(departures, filters, keep)).toEqual({
			srcAirports: { JFK: true, EWR: true, LGA: false },
		});
		// Without the option LGA is forgotten; JFK and EWR are both selected, which leaves nothing
		// to filter.
		expect(addNewTripsDefaults(departures, filters)).toBeUndefined();
	});
});

describe('of “only Delta”, new departures', () => {
	const onlyDelta = { AA: false, DL: true, UA: false };
	const areMoreComing = true;
	test.each([
		['without Delta keep it while more are coming', ['AA'], { areMoreComing }, onlyDelta],
		['that are the last ones drop it', ['AA'], {}, undefined],
		['of another route drop it at once', ['AA'], { areMoreComing, isNewRoute: true }, undefined],
		['by a new airline leave it off', ['AA', 'B6'], { areMoreComing }, { ...onlyDelta, B6: false }],
		['with Delta keep it to the end', ['AA', 'DL'], {}, onlyDelta],
	])('%s', (_, codes, options, airlines) => {
		const found = sampleTrips(codes.map((code) => flight(`${code}1`, 'JFK', 'LAX')));
		const filters = addDepartures({ airlines: onlyDelta }, found, options);
		// An expected `undefined` means no filter set at all, not one with empty airlines.
		expect(filters).toEqual(airlines && { airlines });
	});
});

describe('between departures and returns', () => {
	const filters = {
		airlines: { AA: true, B6: true, DL: false, UA: false },
		srcAirports: { JFK: true, EWR: false },
	};

	test('airports swap, and going back restores the choices for departures', () => {
		const back = showReturns({ filters }, departures, returnsBy('AA9', 'DL9'));
		expect(back.filters).toEqual({ airlines: filters.airlines, dstAirports: filters.srcAirports });
		// This change belongs to the returns, so going back must discard it.
		const changed = { ...back, filters: { ...back.filters, airlines: { AA: false, DL: true } } };
		expect(showDepartures(changed, departures).filters).toEqual(filters);
	});

	test('an airline that only has returns stays selected until the user deselects it there', () => {
		const returns = returnsBy('AA9', 'UA9');
		const state = showReturns({ filters }, departures, returns);
		// UA was deselected, but no departure had it, so its first return selects it again.
		expect(state.filters?.airlines).toMatchObject({ AA: true, UA: true });
		const dropped = { ...state, filters: { airlines: { AA: true, UA: false } } };
		// UA now counts as seen, so deselecting it is the user's own choice and survives the same
		// returns.
		expect(addReturns(dropped, returns).filters).toEqual({ airlines: { AA: true, UA: false } });
	});

	test('a reset on the returns also resets the departures, and keeps the sorting', () => {
		const state = showReturns({ filters: { ...filters, sort: 'duration' } }, departures, []);
		// The reset must also clear the airlines set aside for departures, or they would come back
		// here.
		expect(showDepartures(resetFilters(state), departures)).toEqual({
			filters: { sort: 'duration' },
		});
	});

	test('options deselected only for returns are selected again for departures', () => {
		// No airlines are set aside here, so nothing replaces those dropped on the way back.
		const state = showReturns({ filters: undefined }, departures, []);
		const dropped = { ...state, filters: { airlines: { AA: false, DL: true } } };
		expect(showDepartures(dropped, departures).filters).toBeUndefined();
	});
});
