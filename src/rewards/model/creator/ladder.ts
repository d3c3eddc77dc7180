import type { SponsoredTier } from '@/core/user/SponsoredProgram';

type Ladder = readonly SponsoredTier[];

/** The number of tiers reached, which is also the index of the next one. */
export function getTierIndexByViews(tiers: Ladder, views: number): number {
	const next = tiers.findIndex(({ tier }) => tier > views);
	return next < 0 ? tiers.length : next;
}

/** The highest tier reached, if any, and the next one. */
export function tiersAround(tiers: Ladder, views: number) {
	const count = getTierIndexByViews(tiers, views);
	return { reached: tiers[count - 1], next: tiers[Math.min(count, tiers.length - 1)] };
}

const SMALL_STEPS = [1, 2, 3];

/** Which of the three small steps between two tiers are reached, lowest first. */
export function reachedSteps(from: SponsoredTier, to: SponsoredTier, views: number): boolean[] {
	const step = Math.round((to.tier - from.tier) / 4);
	return SMALL_STEPS.map((place) => views >= from.tier + place * step);
}

/** Points between the plane and the next tier. */
const DISTANCE = 12;

/**
 * The plane's height above the lower edge of the ladder; undefined before the first tier. `climb`:
 * points from the lowest tier to the highest; 0 until measured.
 */
export function planeHeight(tiers: Ladder, views: number, climb: number): number | undefined {
	const { reached, next } = tiersAround(tiers, views);
	const top = tiers.at(-1);
	if (!reached || !next || !top) return undefined;
	if (views > top.tier) return climb;
	if (climb <= 0) return 0;
	const step = tiers.length > 1 ? climb / (tiers.length - 1) : climb;
	const way = next.tier > reached.tier ? (views - reached.tier) / (next.tier - reached.tier) : 0;
	const flown = Math.max(0, Math.min(way, (step - DISTANCE) / step));
	return Math.floor(step * (tiers.indexOf(reached) + flown)) - 24;
}
