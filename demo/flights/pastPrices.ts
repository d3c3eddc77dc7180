import { seeded } from '../data/seeded';

const day = 86_400;

/** What a price of today was on the days before, several times a day; cents, and seconds since the epoch. */
export function pastPrices(price: number, days: number, ...question: unknown[]) {
	const today = Math.floor(Date.now() / 1000 / day);
	const observations = [];
	for (let past = days; past > 0; past--) {
		const ofDay = seeded('past price', today - past, ...question);
		// Nobody looked at the price on some days.
		if (ofDay.chance(0.1)) continue;
		const drift = 1 + 0.12 * Math.sin((today - past) / 4) + ofDay.between(-0.05, 0.05);
		for (const hour of [7, 13, 20]) {
			const time = (today - past) * day + hour * 3600;
			observations.push({
				time,
				price: Math.round((price * drift * ofDay.between(0.98, 1.02)) / 100) * 100,
			});
		}
	}
	return observations;
}
