import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { User } from '@/core/user/User';
import { alertParams } from '../model/results/alertParams';
import type { ResultsState } from '../model/results/ResultsState';
import type { FlightSearch } from '../model/search/FlightSearch';
import { trackedSearch } from '../model/search/trackedSearch';

const alertOn = (search: FlightSearch) => User.getFlightSearchAlert(trackedSearch(search));

/** Adds the alert on this search or brings it up to date; tells whether the backend took it. */
async function save(state: ResultsState): Promise<boolean> {
	AnalyticsHelper.addTapButtonEvent('favorite', 'Flights');
	const isSaved = await User.addFlightSearchAlert({
		id: alertOn(state.search)?.id,
		enabled: true,
		...alertParams(state, User.getCurrency()),
	});
	await refresh();
	return isSaved;
}

async function remove({ search }: ResultsState): Promise<boolean> {
	AnalyticsHelper.addTapButtonEvent('unfavorite', 'Flights');
	// Whoever untracks a route means it for any number of travellers.
	const alert = User.getFlightSearchAlert({ ...trackedSearch(search), passengers: undefined });
	if (!alert) return false;
	const isRemoved = await User.disableFlightSearchAlert(alert.id, true);
	await refresh();
	return isRemoved;
}

/** The stored alerts say what is tracked. A failure has been reported, and leaves them as they are. */
const refresh = () => User.fetchFlightSearchAlerts().catch(() => undefined);

/** The price alert that the user keeps on the search on show. */
export const priceAlert = { alertOn, save, remove };
