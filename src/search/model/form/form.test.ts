/*
 * Checks how the search form gets its first values and how a change in one part reaches the
 * others. Pure functions take a form or flight draft and return the result, while startingForm
 * also reads LocalDataStorage and the clock, so storage is emptied and the time fixed before each
 * test. The helpers shrink a result to short texts or date pairs that the tables compare. Tests of
 * remembered searches must write to storage before they call startingForm.
 */
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import type { AirportInfo } from '@/core/location/LocationValue';
import {
	type FlightSuggestion,
	type FlightSuggestionV1,
	wildcardFlightSuggestion,
} from '@/core/places/FlightSuggestion';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { type FlightSearchDraft, flipPlaces, isCompleteSearch } from '@/core/searches/FlightSearch';
import { recentFlightSearchOf } from '@/core/searches/RecentSearch';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { SearchRouteParams } from '../../routes';
import {
	changeCarsSource,
	changeDates,
	changeDestination,
	changeHotelCity,
	changeSource,
	fillCarsSource,
	type SearchForm,
	takeLocation,
} from './SearchForm';
import { datesOfTrip, renewPastDates } from './searchDates';
import { startingForm } from './startingForm';

/**
 * The arrow function keeps map's index from becoming the second argument, which is the place's
 * description. The cast gives the array a fixed length for destructuring.
 */
const [JFK, LAX, ORD] = ['JFK', 'LAX', 'ORD'].map((code) => mapAirportCodeToSuggestion(code)) as [
	FlightSuggestion,
	FlightSuggestion,
	FlightSuggestion,
];
/**
 * A place without a code, known by its _slug alone: "Spain" gets "spain".
 */
const region = (name: string): FlightSuggestion => ({
	title: name,
	subtitle: 'Country',
	image: null,
	_slug: name.toLowerCase(),
});
/**
 * The coordinates matter: the car pick-up made from this city gets them as its _slug, "42,-71".
 */
const boston: HotelSuggestion = { objectID: '7', city: 'Boston', _geoloc: { lat: 42, lng: -71 } };
/**
 * A car place that is no hotel city, so picking it must leave the hotel alone.
 */
const depot = { title: 'Logan', subtitle: 'Boston', _slug: 'BOS' };
const airport: AirportInfo = {
	src: 'JFK',
	name: 'Kennedy',
	city: 'New York',
	country: 'United States',
	nearest: true,
};

beforeEach(() => {
	// This is 20:00 on March 2 at UTC-5 but already March 3 in UTC, and the tests below count
	// March 2 as today. A day taken from UTC would make that date look past.
	jest.useFakeTimers({ now: new Date('2030-03-02T20:00:00-05:00') });
	LocalDataStorage.clearAllData();
});

/**
 * Only whole top-level parts are replaced: a given flight displaces the starting one and isn't
 * merged with it.
 */
const form = (changes: Partial<SearchForm> = {}): SearchForm => ({ ...startingForm(), ...changes });
/**
 * An omitted place becomes undefined even where the starting form has one, so between(JFK) has no
 * destination, not "anywhere".
 */
const between = (srcSuggestion?: FlightSuggestion, dstSuggestion?: FlightSuggestion) => ({
	...startingForm().flight,
	srcSuggestion,
	dstSuggestion,
});
const located = (flight: FlightSearchDraft) => takeLocation(form({ flight }), airport).flight;
/**
 * A missing place leaves its side blank, as in "LAX to ", which differs from the wildcard's
 * "anywhere".
 */
const places = ({ srcSuggestion, dstSuggestion }: FlightSearchDraft) =>
	`${srcSuggestion?._slug ?? ''} to ${dstSuggestion?._slug ?? ''}`;

// The table is built while the file loads, before beforeEach sets the clock. That does no harm
// here, since only places are compared and not dates. A place chosen for one end is cleared from
// the other, and a location fills the origin only when none is chosen, unless the destination has
// no real place yet or is the located airport itself.
test.each<[string, FlightSearchDraft, string]>([
	['another origin', changeSource(between(JFK, LAX), ORD), 'ORD to LAX'],
	['the destination as origin', changeSource(between(JFK, LAX), LAX), 'LAX to '],
	['the origin as destination', changeDestination(between(JFK), JFK), ' to JFK'],
	['both exchanged', flipPlaces(between(JFK, LAX)), 'LAX to JFK'],
	['a location, with nothing chosen', located(startingForm().flight), 'JFK to anywhere'],
	['a location, with an origin chosen', located(between(ORD, LAX)), 'ORD to LAX'],
	['a location at the destination', located(between(undefined, JFK)), 'JFK to anywhere'],
	[
		'a location, with two places that have no code',
		located(between(region('Spain'), region('Italy'))),
		'spain to italy',
	],
])('flies after %s', (_, flight, expected) => {
	expect(places(flight)).toBe(expected);
});

test('hotel city and car pick-up follow each other', () => {
	expect(changeHotelCity(form(), boston).carsSource).toBe(boston);
	expect(changeCarsSource(form(), boston)).toMatchObject({
		hotel: { city: boston },
		carPickup: { _slug: '42,-71', title: 'Boston' },
	});
	// Kept in a variable, because toBe below asks for the very same hotel object and each call of
	// form() makes a new one.
	const before = form();
	expect(changeCarsSource(before, depot).hotel).toBe(before.hotel);
	// Unlike changeCarsSource, filling the pick-up doesn't touch the hotel, even when the place is
	// a hotel city.
	expect(fillCarsSource(before, boston).hotel).toBe(before.hotel);
});

const week = { fromDate: '2030-05-02', toDate: '2030-05-09' };
/**
 * Pairs of first and last day in the fixed order flight, hotel, car, which the expected lists
 * below follow.
 */
const allDates = ({ flight, hotel, rental }: ReturnType<typeof datesOfTrip>) => [
	[flight.departureDate, flight.returnDate],
	[hotel.checkin, hotel.checkout],
	[rental.initialPickupDate, rental.initialDropoffDate],
];

// One way leaves the flight without a return, but hotel and car still need an end: May 2 plus the
// default two days is May 4. A return on the same day suits flight and car, while the hotel moves
// to May 3 for one night.
test.each([
	['a week', week, '2030-05-09', '2030-05-09', '2030-05-09'],
	['one way', { fromDate: '2030-05-02' }, undefined, '2030-05-04', '2030-05-04'],
	[
		'there and back in a day',
		{ fromDate: '2030-05-02', toDate: '2030-05-02' },
		'2030-05-02',
		'2030-05-03',
		'2030-05-02',
	],
])('the dates of %s reach all forms', (_, picked, flightEnd, hotelEnd, carEnd) => {
	expect(allDates(datesOfTrip(picked))).toEqual([
		['2030-05-02', flightEnd],
		['2030-05-02', hotelEnd],
		['2030-05-02', carEnd],
	]);
});

describe('a new screen', () => {
	// Today, March 2, plus 14 days is March 16. From there the flight returns after two days, the
	// hotel ends after one night and the car after seven days.
	const defaults = [
		['2030-03-16', '2030-03-18'],
		['2030-03-16', '2030-03-17'],
		['2030-03-16', '2030-03-23'],
	];

	test('on a new phone offers a trip in two weeks', () => {
		const first = startingForm();
		expect(allDates(first)).toEqual(defaults);
		expect(places(first.flight)).toBe(' to anywhere');
		expect(first).toMatchObject({
			hotel: { passengers: { adults: 2 }, rooms: 1 },
			carsSource: undefined,
		});
	});

	test('begins with the last search, unless its days have passed', () => {
		// A search that starts today still counts as ahead.
		LocalDataStorage.setMostRecentFlightSearchDates('2030-03-02', '2030-03-05');
		expect(startingForm().flight.departureDate).toBe('2030-03-02');
		// The first day decides: March 1 has passed, so the whole trip is replaced although its
		// end, March 5, is still to come.
		LocalDataStorage.setMostRecentFlightSearchDates('2030-03-01', '2030-03-05');
		expect(allDates(startingForm())).toEqual(defaults);
		// The stored dates are still past here, so the default dates apply, and the remembered
		// one-way choice takes away their return.
		LocalDataStorage.setMostRecentFlightSearchType(DatePickerSelectionType.ONE_WAY);
		expect(startingForm().flight.returnDate).toBeUndefined();
	});

	test('left open overnight replaces dates that have passed', () => {
		const open = changeDates(form(), datesOfTrip({ fromDate: '2030-03-02', toDate: '2030-03-05' }));
		// With nothing to renew the same object comes back, so callers can tell by identity that
		// the form is unchanged.
		expect(renewPastDates(open)).toBe(open);
		// The next morning March 2 has passed, and two weeks from March 3 is March 17.
		jest.setSystemTime(new Date('2030-03-03T08:00:00-05:00'));
		expect(renewPastDates(open).flight.departureDate).toBe('2030-03-17');
	});

	// The older stored format, which has name and value in place of title and _slug.
	const old = (value: string): FlightSuggestionV1 => ({ name: value, value });
	type Stored = FlightSuggestion | FlightSuggestionV1;
	// The route wins over storage, and a full place in the route wins over a code. A remembered
	// place that equals the other end is dropped: with src LAX the stored destination LAX gives
	// way to "anywhere", and with dst JFK the stored origin JFK is left out.
	test.each<[string, Stored, Stored, SearchRouteParams, string]>([
		['the last places', JFK, LAX, {}, 'JFK to LAX'],
		['places of earlier versions', old('JFK'), old('LAX'), {}, 'JFK to LAX'],
		['no place without a name', old(''), { ...LAX, _slug: '' }, {}, ' to anywhere'],
		['no way to where it begins', JFK, old('JFK'), {}, 'JFK to anywhere'],
		['the codes of a link', JFK, LAX, { src: 'ORD', dst: 'JFK' }, 'ORD to JFK'],
		['a place of the route before its code', JFK, LAX, { source: ORD, src: 'JFK' }, 'ORD to LAX'],
		['no way to where a link begins', JFK, LAX, { src: 'LAX' }, 'LAX to anywhere'],
		['no origin where a link ends', JFK, LAX, { dst: 'JFK' }, ' to JFK'],
		['anywhere', JFK, wildcardFlightSuggestion, {}, 'JFK to anywhere'],
	])('takes %s', (_, from, to, params, expected) => {
		LocalDataStorage.setSuggestionFlightsFromAirportNew(from);
		LocalDataStorage.setSuggestionFlightsToAirportNew(to);
		expect(places(startingForm(params).flight)).toBe(expected);
	});

	test('names "anywhere" in the language of the app, whatever was stored', () => {
		// Title and code differ from the current wildcard, but the place must still be recognized
		// and replaced by the app's own wildcard.
		const stored = { ...wildcardFlightSuggestion, title: 'Overal', code: 'ELK' };
		LocalDataStorage.setSuggestionFlightsToAirportNew(stored);
		expect(startingForm().flight.dstSuggestion?.title).toBe('Anywhere');
	});

	test('can search for a place that was stored without a subtitle', () => {
		// JSON.parse returns any, which lets through places that the types would reject: one in
		// the new format without a subtitle, one in the old format with a null location.
		LocalDataStorage.setSuggestionFlightsFromAirportNew(JSON.parse('{"title":"A","_slug":"a"}'));
		LocalDataStorage.setSuggestionFlightsToAirportNew(
			JSON.parse('{"name":"B","value":"B","location":null}'),
		);
		const { flight } = startingForm();
		// An incomplete draft would make this false and fail the match, so both steps are checked
		// at once.
		expect(isCompleteSearch(flight) && recentFlightSearchOf(flight)).toMatchObject({
			fromAirportCity: '',
			toAirportCity: '',
		});
	});
});
