/*
 * Checks how places are named, sent, read from replies and looked up, without a backend. `reply`
 * replaces `Router.requestJSON` with a fixed answer, so the requests run their own parsing on it,
 * whatever term they send. Spies outlive a single call, so the last answer set is the one that
 * counts.
 */
import { Router } from '@/core/backend/Router';
import { Config } from '@/core/config/Config';
import type { FlightSuggestion } from './FlightSuggestion';
import {
	getSuggestionAirportCodeOrSlug,
	printableSuggestionTitle,
	wildcardFlightSuggestion,
} from './FlightSuggestion';
import { mapAirportCodeToSuggestion } from './makeFlightSuggestion';
import {
	requestAutosuggest,
	requestFlightHints,
	requestHotelHints,
	updateSuggestionIfNeeded,
} from './placeHints';

/**
 * Spying on a method that is already mocked returns the same spy, with the calls it has counted so
 * far.
 */
const reply = (answer: object) => jest.spyOn(Router, 'requestJSON').mockResolvedValue(answer);

const place = (title: string, _slug: string, code?: string): FlightSuggestion => ({
	title,
	subtitle: '',
	image: null,
	code,
	_slug,
});

// "jfk" isn't taken for an airport, as its letters aren't capitals: it is shown through
// `unslugify` but sent unchanged.
test.each<[FlightSuggestion, string, string]>([
	[mapAirportCodeToSuggestion('JFK'), 'JFK', 'JFK'],
	[place('New York', 'NYC', 'NYC'), 'NYC', 'NYC'],
	[mapAirportCodeToSuggestion('new-york-city'), 'New York City', 'new-york-city'],
	[mapAirportCodeToSuggestion('jfk'), 'JFK', 'jfk'],
	[place('Germany', 'germany', 'DE'), 'Germany', 'germany'],
	[wildcardFlightSuggestion, 'Anywhere', 'anywhere'],
	// Stored while the app was in another language.
	[place('Partout', 'anywhere', 'TOU'), 'Partout', 'anywhere'],
])('%j is shown as "%s" and sent as "%s"', (one, title, code) => {
	expect([printableSuggestionTitle(one), getSuggestionAirportCodeOrSlug(one)]).toEqual([
		title,
		code,
	]);
});

test('places are read in the older form too, and unreadable ones are left out', async () => {
	reply({
		hints: [
			{ name: 'Boston', value: 'BOS' },
			{ ...place('Bostan', 'bostan'), subtitle: null },
		],
	});
	// The older form's value serves as code and slug, and a null subtitle becomes an empty one.
	expect(await requestFlightHints('bos')).toEqual([
		place('Boston', 'BOS', 'BOS'),
		place('Bostan', 'bostan'),
	]);
	reply({ success: false, message: 'No' });
	expect(await requestFlightHints('bos')).toEqual([]);
});

test('hotel searches need the position of a city, the partner’s site only its name', async () => {
	const cities = [{ objectID: '1', city: 'Fez' }];
	reply({ results: cities });
	// `toEqual` ignores fields that are undefined, such as the missing position.
	expect([await requestHotelHints('fez'), await requestAutosuggest('fez')]).toEqual([[], cities]);
});

test('only regions with nothing but a slug are looked up', async () => {
	// With the flag off, the lookup would return null without a request.
	jest.spyOn(Config, 'getBooleanValue').mockReturnValue(true);
	const france = place('France', 'france');
	const request = reply({ hints: [france] });
	// Drops calls counted by earlier tests, which would upset the totals below.
	request.mockClear();
	const look = (slug: string) => updateSuggestionIfNeeded(mapAirportCodeToSuggestion(slug));
	// Both lookups are answered with France; the second gives null because its slug differs from
	// the one asked for.
	expect([await look('france'), await look('french-polynesia')]).toEqual([france, null]);
	expect(request).toHaveBeenCalledTimes(2);
	// CDG counts as an airport and France already has a title unlike its slug, so neither sends a
	// request.
	expect([await look('CDG'), await updateSuggestionIfNeeded(france)]).toEqual([null, null]);
	expect(request).toHaveBeenCalledTimes(2);
});
