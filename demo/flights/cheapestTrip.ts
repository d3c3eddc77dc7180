import type { Airport } from '../data/airports';
import { findJourneys, type PricedJourney } from './findJourneys';
import type { Journey } from './Journey';
import { cheapestFirst, cheapestWith } from './roundTrips';

export interface CheapestTrip {
	departure: PricedJourney;
	/** US cents for one adult in economy, both ways if there is a way back. */
	cost: number;
}

/** The price that a full search between these places would show first. */
export async function cheapestTrip(
	[from, to]: [Airport[], Airport[]],
	depart: string,
	comeBack: string,
	passes: (journey: Journey) => boolean = () => true,
): Promise<CheapestTrip | undefined> {
	const find = async (start: Airport[], end: Airport[], date: string) =>
		cheapestFirst(await findJourneys(start, end, date)).filter(({ journey }) => passes(journey));
	const departures = await find(from, to, depart);
	const [cheapest] = departures;
	if (!cheapest || !comeBack) return cheapest && { departure: cheapest, cost: cheapest.fare };

	const returns = await find(to, from, comeBack);
	const lowestReturn = returns[0]?.fare ?? 0;
	let best: CheapestTrip | undefined;
	for (const departure of departures) {
		if (best && (departure.fare + lowestReturn) * 0.9 >= best.cost) break;
		const cost = cheapestWith(departure, returns);
		if (cost && (!best || cost < best.cost)) best = { departure, cost };
	}
	return best;
}
