/*
 * Builds alert parameters from the results on show and compares them with the last ones sent, so
 * callers may call it after every change of prices or filters.
 */
import isEqual from 'fast-deep-equal';
import { Passengers } from '@/core/passengers/Passengers';
import type { FlightSearchAlertParams } from '@/core/user/FlightSearchAlert';
import { User } from '@/core/user/User';
import { alertParams } from '../model/results/alertParams';
import type { ResultsState } from '../model/results/ResultsState';
import { trackedSearch } from '../model/search/trackedSearch';

/** Keeps the backend informed of what a single traveller looks at, without repeating itself. */
export class PassiveAlert {
	#sent?: FlightSearchAlertParams;

	send(state: ResultsState, isUpdate: boolean) {
		if (Passengers.getTotalPassengersNumber(state.search.passengers) > 1) return;
		const alert = alertParams(state, User.getCurrency());
		const id = User.getFlightSearchAlert(trackedSearch(state.search))?.id;
		// With no alert found, id is undefined and enabled is false, unless the alert's own
		// fields, spread last, replace them.
		const sent = isUpdate ? { id, enabled: id !== undefined, ...alert } : alert;
		if (isEqual(sent, this.#sent)) return;
		this.#sent = sent;
		User.updatePassiveFlightSearchAlert(sent, isUpdate);
	}
}
