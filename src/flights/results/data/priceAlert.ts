import isEqual from 'fast-deep-equal';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Passengers } from '@/core/passengers/Passengers';
import type { FlightSearchAlertParams } from '@/core/user/FlightSearchAlert';
import { User } from '@/core/user/User';
import { alertParams } from '../model/priceAlert';
import type { ResultsState } from '../model/results/ResultsState';

/** Adds the alert on this search or brings it up to date; tells whether the backend took it. */
async function save(state: ResultsState): Promise<boolean> {
	AnalyticsHelper.addTapButtonEvent('favorite', 'Flights');
	const isSaved = await User.addFlightSearchAlert({
		id: User.getFlightSearchAlert(state.search)?.id,
		enabled: true,
		...alertParams(state, User.getCurrency()),
	});
	await refresh();
	return isSaved;
}

async function remove({ search }: ResultsState): Promise<boolean> {
	AnalyticsHelper.addTapButtonEvent('unfavorite', 'Flights');
	// Whoever untracks a route means it for any number of travellers.
	const alert = User.getFlightSearchAlert({ ...search, passengers: undefined });
	if (!alert) return false;
	const isRemoved = await User.disableFlightSearchAlert(alert.id, true);
	await refresh();
	return isRemoved;
}

/** The stored alerts say what is tracked. A failure has been reported, and leaves them as they are. */
const refresh = () => User.fetchFlightSearchAlerts().catch(() => undefined);

/** The price alert that the user keeps on the search on show. */
export const priceAlert = { save, remove };

/** Keeps the backend informed of what a single traveller looks at, without repeating itself. */
export class PassiveAlert {
	#sent?: FlightSearchAlertParams;

	send(state: ResultsState, isUpdate: boolean) {
		if (Passengers.getTotalPassengersNumber(state.search.passengers) > 1) return;
		const alert = alertParams(state, User.getCurrency());
		const id = User.getFlightSearchAlert(state.search)?.id;
		const sent = isUpdate ? { id, enabled: id !== undefined, ...alert } : alert;
		if (isEqual(sent, this.#sent)) return;
		this.#sent = sent;
		User.updatePassiveFlightSearchAlert(sent, isUpdate);
	}
}
