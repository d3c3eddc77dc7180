import type { Airport } from '../data/airports';
import { seeded } from '../data/seeded';
import { cheapestTrip } from './cheapestTrip';

/** The dates of a trip and its lowest price in cents, in the lists that the app expects. */
type Entry = [dates: string[], prices: (number | null)[]];

const daysEachWay = 45;

/** The prices of the days around one. The real backend doesn't know them all either. */
export async function flexPrices(
	ends: [Airport[], Airport[]],
	factor: number,
	datesOf: (shift: number) => string[],
): Promise<Entry[]> {
	const entries: Entry[] = [];
	for (let shift = -daysEachWay; shift <= daysEachWay; shift++) {
		const dates = datesOf(shift);
		const [depart = '', comeBack = ''] = dates;
		const random = seeded('flex', ends[0][0]?.code, ends[1][0]?.code, ...dates);
		if (random.chance(0.06) || (comeBack && comeBack < depart)) continue;
		const trip = random.chance(0.03) ? undefined : await cheapestTrip(ends, depart, comeBack);
		entries.push([dates, [trip ? Math.round(trip.cost * factor) : null]]);
	}
	return entries;
}
