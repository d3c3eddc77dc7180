import { airlines } from '../data/airlines';
import type { Airport } from '../data/airports';
import { distance } from '../data/distance';
import { seeded } from '../data/seeded';
import { durationOf, firstLeg, isHiddenCity, type Journey, keyOf, lastFlownLeg } from './Journey';
import { hour, localDate } from './localTime';

/** Sundays and Fridays are dear, and so are the summer and the end of the year. */
const byWeekday = [1.14, 1, 0.9, 0.91, 1.02, 1.15, 1.03];
const byMonth = [0.88, 0.9, 0.98, 1, 1.02, 1.15, 1.22, 1.17, 0.96, 0.95, 0.97, 1.16];

function dayFactor(date: string) {
	const day = new Date(`${date}T00:00:00Z`);
	return (byWeekday[day.getUTCDay()] ?? 1) * (byMonth[day.getUTCMonth()] ?? 1);
}

/** Dollars that a one-way ticket costs on average; within one country airlines compete harder. */
function usualFare(from: Airport, to: Airport) {
	const domestic = from.countryCode === to.countryCode ? 0.72 : 1;
	return 30 + 0.78 * distance(from, to) ** 0.74 * domestic;
}

const roundToCents = (dollars: number) => Math.round(dollars * 20) * 5;

/** Cents for one adult in economy, one way. */
export function fareOf(journey: Journey): number {
	const first = firstLeg(journey);
	const date = localDate(first.takeOff, first.from.timeZone);
	const random = seeded('fare', keyOf(journey), date);
	if (isHiddenCity(journey)) {
		const ordinary = { ...journey, legs: journey.legs.slice(0, journey.flown) };
		return roundToCents((fareOf(ordinary) / 100) * random.between(0.5, 0.85));
	}
	const ofAirline = airlines[first.airline]?.price ?? 1;
	const comfort = [1.12, 0.92][journey.flown - 1] ?? 0.86;
	const slow = 1 - Math.min(0.18, (durationOf(journey) / hour) * 0.004);
	const twoTickets = journey.secondTicketFrom ? random.between(0.68, 0.95) : 1;
	const usual = usualFare(first.from, lastFlownLeg(journey).to) * dayFactor(date) * ofAirline;
	return roundToCents(usual * comfort * slow * twoTickets * random.between(0.88, 1.35));
}
