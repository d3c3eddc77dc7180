import { Passengers } from '@/core/passengers/Passengers';
import { lowestPrice } from '../results/lowestPrice';
import { type ResultsState, shownTrips } from '../results/ResultsState';

/** What a prediction is asked for; nothing before there are trips, nor for a group. */
export function predictionRequest(state: ResultsState) {
	const { search, reply } = state;
	if (!reply || Passengers.getTotalPassengersNumber(search.passengers) > 1) return undefined;
	return {
		from: search.from._slug,
		to: search.to._slug,
		depart: search.departureDate,
		return: search.returnDate ?? '',
		cost: lowestPrice(shownTrips(state)),
	};
}
