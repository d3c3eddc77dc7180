import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { FlightSearchAlert } from './FlightSearchAlert';

export type TrackedSearch = {
	src: string;
	dst: string;
	/** "YYYY-MM-DD", as `returnDate`. */
	departDate: string;
	/** Absent or empty: one way. */
	returnDate?: string;
	passengers?: PassengerCounts;
};

/** The enabled price alert on this search, if there is one. */
export function getFlightSearchAlert(search: TrackedSearch): FlightSearchAlert | undefined {
	return LocalDataStorage.getFavorites().find(
		(alert) =>
			alert.src === search.src &&
			alert.dst === search.dst &&
			alert.depart_date === search.departDate &&
			(alert.return_date ?? '') === (search.returnDate ?? '') &&
			hasSamePassengers(alert, search.passengers),
	);
}

/** The search of a single traveller is tracked by any alert on its route and dates. */
function hasSamePassengers({ passengers }: FlightSearchAlert, wanted?: PassengerCounts): boolean {
	if (!wanted || Passengers.getTotalPassengersNumber(wanted) === 1) return true;
	return (
		passengers?.adults === wanted.adults &&
		passengers.children === wanted.children &&
		passengers.infantsLap === wanted.infantsLap &&
		passengers.infantsSeat === wanted.infantsSeat
	);
}
