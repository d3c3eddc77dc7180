import isEqual from 'fast-deep-equal';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { subscribe } from '@/core/bus/bus';
import { EVENTS_SEARCH_TRACKED } from '@/core/constants/topics';
import { FareClassDefaultForSearch } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { type FlightSearch, hasTrackedCabin, searchRequestOf } from '@/core/searches/FlightSearch';
import type { FlightSearchAlert, FlightSearchAlertParams } from '@/core/user/FlightSearchAlert';
import { User } from '@/core/user/User';
import { alertParams, takesFilters } from '../model/priceAlert';
import type { ResultsState } from '../model/results/ResultsState';

/**
 * Changes that the backend has accepted since the list of alerts was last read: by search, whether
 * it is tracked.
 */
const unlisted = new Map<string, boolean>();
subscribe(EVENTS_SEARCH_TRACKED, () => unlisted.clear());

const keyOf = (search: FlightSearch) => JSON.stringify(searchRequestOf(search));

/** Alerts have no cabin: one for economy must not get the prices of a search in business. */
const isOn = (search: FlightSearch) =>
	hasTrackedCabin(search) && (unlisted.get(keyOf(search)) ?? User.hasFlightSearchAnAlert(search));

/** The stored alert for this search, unless it has been removed since. */
const find = (search: FlightSearch): FlightSearchAlert | undefined =>
	isOn(search) ? User.getFlightSearchAlert(search) : undefined;

/** Errors are already reported, and the stored alerts stay as they are. */
const readList = () => User.fetchFlightSearchAlerts().catch(() => undefined);

/** The search may be opened again, or its filters change, before the backend answers this request. */
let lastSave: Promise<boolean> | undefined;

/** Only the list has the id of a new alert. Without the id, saving would create a duplicate. */
async function isListed(search: FlightSearch) {
	await lastSave;
	if (unlisted.has(keyOf(search))) await readList();
	return !unlisted.has(keyOf(search));
}

/** Creates or updates the alert for this search. Returns whether the search is tracked now. */
async function save(state: ResultsState): Promise<boolean> {
	const { search } = state;
	AnalyticsHelper.addTapButtonEvent('favorite', 'Flights');
	if (!(await isListed(search))) return false;
	const known = find(search);
	if (known && !takesFilters(known, state)) return true;
	lastSave = User.addFlightSearchAlert({
		id: known?.id,
		enabled: true,
		...alertParams(state, User.getCurrency(), known),
	});
	const isSaved = await lastSave;
	if (isSaved) unlisted.set(keyOf(search), true);
	await readList();
	return isSaved;
}

async function remove({ search }: ResultsState): Promise<boolean> {
	AnalyticsHelper.addTapButtonEvent('unfavorite', 'Flights');
	if (!(await isListed(search))) return false;
	// Removes the alert for any number of travellers.
	const alert = User.getFlightSearchAlert({ ...search, passengers: undefined });
	if (!alert) return false;
	const key = keyOf(search);
	// Before the request, since a filter that changes during it would save the alert again.
	unlisted.set(key, false);
	const isRemoved = await User.disableFlightSearchAlert(alert.id, true);
	// A list that was read meanwhile may still have contained the alert.
	if (isRemoved) unlisted.set(key, false);
	else unlisted.delete(key);
	await readList();
	return isRemoved;
}

/** The user's price alert for a search. */
export const priceAlert = { isOn, find, save, remove };

/**
 * Tells the backend the price of single travellers' searches, but never the same twice in a row.
 */
export class PassiveAlert {
	#sent?: FlightSearchAlertParams;

	send(state: ResultsState, isUpdate: boolean) {
		const { search } = state;
		if (Passengers.getTotalPassengersNumber(search.passengers) > 1) return;
		const known = priceAlert.find(search);
		if (isUpdate && known && !takesFilters(known, state)) return;
		// Without its id, the backend would learn that the alert for economy is off.
		const economy = { ...search, fareClass: FareClassDefaultForSearch };
		if (isUpdate && !known && priceAlert.isOn(economy)) return;
		const alert = alertParams(state, User.getCurrency(), isUpdate ? known : undefined);
		if (alert.price === undefined) return;
		const sent = isUpdate ? { id: known?.id, enabled: known !== undefined, ...alert } : alert;
		if (isEqual(sent, this.#sent)) return;
		this.#sent = sent;
		User.updatePassiveFlightSearchAlert(sent, isUpdate);
	}
}
