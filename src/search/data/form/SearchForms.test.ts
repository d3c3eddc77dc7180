/*
 * Plays the user's choices against a `SearchForms` and checks what the other forms take over.
 * `Router.requestJSON` is replaced by a mock that leaves every request pending until `answer`, or
 * the test itself, sends a reply, so a test decides in which order replies arrive. Each test
 * starts with empty storage, no pending answers and a flight from JFK to LAX; an expected "LAX"
 * therefore often means that the destination was left alone.
 */
import { Router } from '@/core/backend/Router';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { SearchForms } from './SearchForms';

const city = (name: string): HotelSuggestion => ({
	objectID: name,
	city: name,
	_geoloc: { lat: 1, lng: 2 },
});
/**
 * The second argument is also the text that hotels and cars are looked up by: after choosing
 * `airport('MIA', 'Miami')`, the test must answer "Miami,US".
 */
const airport = (code: string, name: string) => mapAirportCodeToSuggestion(code, `${name},US`);

/** Answers wait until the test sends them, by what was asked for. */
const answers = new Map<string, (reply: object) => void>();
/**
 * Replies to whichever of the three kinds were requested for this name; the others are skipped.
 */
const answer = async (name: string) => {
	answers.get(`HOTEL_SUGGESTIONS ${name}`)?.({ results: [city(name)] });
	answers.get(`CAR_SUGGESTIONS ${name}`)?.({ hints: [{ title: name, subtitle: '', _slug: name }] });
	answers.get(`FLIGHT_SUGGESTIONS ${name}`)?.({ hints: [airport(name, name)] });
	// Lets the promise chains behind the reply finish before the test looks at the form.
	await new Promise(process.nextTick);
};

let forms: SearchForms;
beforeEach(() => {
	LocalDataStorage.clearAllData();
	answers.clear();
	// The mock ignores the abort signal, so a cancelled request can still be answered and the form
	// itself has to discard the reply.
	jest
		.spyOn(Router, 'requestJSON')
		.mockImplementation(
			(type, { term }: { term?: string } = {}) =>
				new Promise<never>((resolve) =>
					answers.set(`${type} ${term}`, (reply) => resolve(reply as never)),
				),
		);
	forms = new SearchForms({ src: 'JFK', dst: 'LAX' });
});

test('hotel and car follow the last destination, even if earlier replies arrive later', async () => {
	forms.changeFlightDestination(airport('ORD', 'Chicago'));
	forms.changeFlightDestination(airport('MIA', 'Miami'));
	await answer('Miami,US');
	await answer('Chicago,US');
	expect(forms.form.hotel.city?.city).toBe('Miami,US');
	expect(forms.form.carsSource).toMatchObject({ title: 'Miami,US' });
	expect(LocalDataStorage.getSuggestionFlightsToAirportNew()).toMatchObject({ code: 'MIA' });
});

test('does not overwrite places chosen by the user', async () => {
	forms.changeFlightDestination(airport('ORD', 'Chicago'));
	forms.changeHotelCity(city('Boston'));
	await answer('Chicago,US');
	expect(forms.form).toMatchObject({
		hotel: { city: { city: 'Boston' } },
		carsSource: { city: 'Boston' },
	});
	// Choosing the hotel cancelled the hotel and car look-ups for Chicago but started one for a
	// flight, which is answered here. `answer` uses the name as the airport's code.
	await answer('Boston');
	expect(forms.form.flight.dstSuggestion?.code).toBe('Boston');
});

test('a hotel in the city of departure does not become the destination', async () => {
	forms.changeFlightSource(mapAirportCodeToSuggestion('JFK', 'New York'));
	forms.changeHotelCity(city('New York'));
	answers.get('FLIGHT_SUGGESTIONS New York')?.({
		hints: [mapAirportCodeToSuggestion('NYC', 'New York,NY,United States')],
	});
	await new Promise(process.nextTick);
	expect(forms.form.flight.dstSuggestion?.code).toBe('LAX');
});

// Portland in Oregon comes first in the hints and must be passed over. A subtitle that lacks the
// state or country still matches; one that contradicts them leaves LAX.
test.each([
	['Portland,OR,United States', 'LAX'],
	['Portland,ME,United States', 'PWM'],
	['Portland,Jamaica', 'LAX'],
	['Portland,United States', 'PWM'],
	['Portland,ME', 'PWM'],
	['', 'PWM'],
])('the flight follows a hotel in Portland, Maine, to “%s”: %s', async (subtitle, code) => {
	forms.changeHotelCity({ ...city('Portland'), state_code: 'ME', country: 'United States' });
	const hints = [
		mapAirportCodeToSuggestion('PDX', 'Portland,OR,United States'),
		mapAirportCodeToSuggestion('PWM', subtitle),
	];
	answers.get('FLIGHT_SUGGESTIONS Portland')?.({ hints });
	await new Promise(process.nextTick);
	expect(forms.form.flight.dstSuggestion?.code).toBe(code);
});

test('a suggested pick-up does not change the flight', async () => {
	forms.fillCarsSource({ _slug: 'JFK', title: 'Kennedy' });
	await answer('JFK');
	expect(forms.form.carsSource).toMatchObject({ _slug: 'JFK' });
	expect(forms.form.flight.dstSuggestion?.code).toBe('LAX');
	expect(LocalDataStorage.getSuggestionFlightsToAirportNew()).toBeUndefined();
});

test('follows the switch for the miles site until the form is first used', () => {
	LocalDataStorage.setAirlineMilesRedirectEnabled(true);
	forms.followFeatures();
	expect(forms.form.hasMilesSite).toBe(true);
	// Renewing dates doesn't count as use, so the switch is still followed; flipping the airports
	// does.
	forms.renewPastDates();
	LocalDataStorage.setAirlineMilesRedirectEnabled(false);
	forms.followFeatures();
	expect(forms.form.hasMilesSite).toBe(false);
	forms.flipAirports();
	LocalDataStorage.setAirlineMilesRedirectEnabled(true);
	forms.followFeatures();
	expect(forms.form.hasMilesSite).toBe(false);
});

test('takes only new places from the route, and none after the screen has closed', async () => {
	// After the flip the form differs from the route, but the route repeats its old places, so LAX
	// stays the departure.
	forms.flipAirports();
	forms.followRoute({ src: 'JFK', dst: 'LAX' });
	expect(forms.form.flight.srcSuggestion?.code).toBe('LAX');
	forms.followRoute({ src: 'JFK', dst: 'ORD' });
	expect(forms.form.flight).toMatchObject({
		srcSuggestion: { code: 'LAX' },
		dstSuggestion: { code: 'ORD' },
	});

	forms.changeFlightDestination(airport('MIA', 'Miami'));
	forms.close();
	await answer('Miami,US');
	expect(forms.form.hotel.city?.city).not.toBe('Miami,US');
});
