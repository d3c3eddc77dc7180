/*
 * These tests run the price alert's save, remove and lookup against a fake Router, while User's
 * own methods run except where a test replaces one for a single call. The fake server changes its
 * list with each accepted request, and a switch makes reading that list fail. Accepted changes and
 * the last save are kept in module state, which outlives a call, so the order of steps within a
 * test matters.
 */
import { Router } from '@/core/backend/Router';
import { Passengers } from '@/core/passengers/Passengers';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { User } from '@/core/user/User';
import { newResults } from '../model/results/ResultsState';
import { priceAlert } from './priceAlert';

const state = newResults(
	{
		srcSuggestion: mapAirportCodeToSuggestion('JFK'),
		dstSuggestion: mapAirportCodeToSuggestion('LAX'),
		departureDate: '2030-01-10',
		returnDate: undefined,
		passengers: new Passengers(),
		fareClass: 'economy',
	},
	{ filters: undefined },
);

/** A backend that accepts every change, and can fail to list the alerts. */
function backend() {
	const server = { isListReadable: true, alerts: [] as object[], changes: [] as unknown[] };
	jest.spyOn(Router, 'requestJSON').mockImplementation(async (type, data) => {
		if (type === 'FAVORITES_FETCH') {
			if (!server.isListReadable) throw new Error('Timeout');
			return { success: true, alerts: server.alerts };
		}
		// Only the type and id are recorded: an undefined id means a new alert, and 7 means the
		// existing one.
		server.changes.push([type, data?.id]);
		const isAdded = type === 'FAVORITES_ADD';
		const alert = { id: 7, src: 'JFK', dst: 'LAX', depart_date: '2030-01-10', return_date: null };
		server.alerts = isAdded ? [{ ...alert, enabled: true }] : [];
		return { success: true };
	});
	return server;
}

test('an accepted change counts while the list can’t be read, and isn’t sent twice', async () => {
	const server = backend();
	const { search } = state;
	server.isListReadable = false;
	expect(await priceAlert.save(state)).toBe(true);
	expect(priceAlert.isOn(search)).toBe(true);
	// The new alert's id is still unknown, so this gives up without sending a request.
	expect(await priceAlert.remove(state)).toBe(false);

	server.isListReadable = true;
	expect(await priceAlert.remove(state)).toBe(true);
	expect(priceAlert.isOn(search)).toBe(false);

	await priceAlert.save(state);
	server.isListReadable = false;
	await priceAlert.remove(state);
	// The stored list still has the alert here; the remembered removal overrides it.
	expect([priceAlert.isOn(search), priceAlert.find(search)]).toEqual([false, undefined]);
	expect(server.changes).toEqual([
		['FAVORITES_ADD', undefined],
		['FAVORITES_UPDATE', 7],
		['FAVORITES_ADD', undefined],
		['FAVORITES_UPDATE', 7],
	]);
	jest.mocked(console.warn).mockClear();
});

test('an alert that is saved again before the backend answers is added once', async () => {
	const server = backend();
	let answer = () => {};
	jest.spyOn(User, 'addFlightSearchAlert').mockImplementationOnce(async (alert) => {
		await new Promise<void>((resolve) => (answer = resolve));
		// The replacement serves one call, so this reaches the method beneath it.
		return User.addFlightSearchAlert(alert);
	});
	const first = priceAlert.save(state);
	// Lets the first save get as far as its request. Before that, `answer` does nothing and the
	// second save would have no request to wait for.
	await new Promise((resolve) => setTimeout(resolve));
	const second = priceAlert.save(state);
	answer();
	expect(await Promise.all([first, second])).toEqual([true, true]);
	// The second save waited, read the list and found id 7, so it updates that alert.
	expect(server.changes).toEqual([
		['FAVORITES_ADD', undefined],
		['FAVORITES_ADD', 7],
	]);
});

test('a search isn’t tracked while its alert is being removed, but again after a refusal', async () => {
	const server = backend();
	await priceAlert.save(state);
	server.isListReadable = false;
	jest.spyOn(User, 'disableFlightSearchAlert').mockImplementationOnce(async () => {
		expect(priceAlert.isOn(state.search)).toBe(false);
		return false;
	});
	expect(await priceAlert.remove(state)).toBe(false);
	// The refusal drops the remembered removal, so the stored list decides again.
	expect(priceAlert.isOn(state.search)).toBe(true);
	jest.mocked(console.warn).mockClear();
});

test('a search in another cabin leaves the alert alone', async () => {
	backend();
	await priceAlert.save(state);
	expect(priceAlert.find(state.search)?.id).toBe(7);
	expect(priceAlert.find({ ...state.search, fareClass: 'business' })).toBeUndefined();
});
