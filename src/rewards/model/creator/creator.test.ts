/*
 * Checks the calculations behind the creator's progress with the default tiers: the tiers around a
 * number of views, the plane's height, the slider's stops and the heading. The cases sit mostly at
 * limits, where rounding or clamping decides.
 */
import { DEFAULT_SPONSORED_TIERS as ladder } from '@/core/user/SponsoredProgram';
import { planeHeight, reachedSteps, tiersAround } from './ladder';
import { placeOfStop, stopAt } from './sliderStops';
import { summaryHeading } from './summaryHeading';

// At the top, the highest tier is both the reached and the next one.
test.each([
	[0, undefined, 1],
	[1, 1, 25_000],
	[30_000, 25_000, 50_000],
	[10_000_000, 10_000_000, 10_000_000],
])('%d views have reached tier %s and go for %d', (views, reached, next) => {
	const around = tiersAround(ladder, views);
	expect([around.reached?.tier, around.next?.tier]).toEqual([reached, next]);
});

// Each step is 100 points high.
test.each([
	['before the first tier', 0, undefined],
	['at the first tier', 1, -24],
	['a fifth of the way to the third one', 30_000, 96],
	['short of the next one', 49_999, 164],
	['at the top', 10_000_000, 676],
	['above the top', 12_000_000, 700],
])('the plane %s', (_, views, height) => {
	// For 30,000 views: 100 × (1 + 0.2) − 24 = 96. At 49,999 the way is capped at 0.88, which
	// gives 164.
	expect(planeHeight(ladder, views, 700)).toBe(height);
});

test('the steps between two tiers are a quarter of the way apart', () => {
	const [from, to] = [
		{ tier: 25_000, credits: 50 },
		{ tier: 50_000, credits: 75 },
	];
	// A quarter of 25,000 is 6,250, so the steps are at 31,250, 37,500 and 43,750.
	expect([30_000, 37_500, 43_750].map((views) => reachedSteps(from, to, views))).toEqual([
		[false, false, false],
		[true, true, false],
		[true, true, true],
	]);
});

// The stops are at 0, 50 … 350, their centres 12 points further right.
const stops = { width: 374, count: 8 };

// At 37, (37 − 12) / 50 − 0.5 is exactly 0; at 38 it is 0.02, which rounds up to 1.
test.each([
	['left of all', -20, 0],
	['halfway between two', 37, 0],
	['a little further', 38, 1],
	['on a stop', 162, 3],
	['right of all', 400, 7],
])('a touch %s', (_, x, index) => {
	expect(stopAt(x, stops)).toBe(index);
});

test.each([
	['three tiers', { width: 224, count: 3 }, 200, 2],
	['one tier', { width: 224, count: 1 }, 0, 0],
	['no width yet', { width: 0, count: 8 }, 0, 0],
])('a slider with %s', (_, short, place, index) => {
	// Index 7 counts as the last stop: 2 × 100 = 200 with three tiers.
	expect(placeOfStop(7, short)).toBe(place);
	expect(stopAt(200, short)).toBe(index);
});

// Without posts, even 5,000,000 views don't matter.
test.each([
	[{ views: 5_000_000 }, 'Post your first video', ['views into vacations', '#tarvolinpartner']],
	[{ posts: 3, views: 0 }, 'Next up, Tier 1 views.', ['Tier 1']],
	[{ posts: 3, views: 1 }, "You've reached Tier 1 views! That means $25", ['Tier 1', '$25']],
])('the heading for %j', (summary, start, highlights) => {
	const heading = summaryHeading(summary, ladder);
	expect(heading.text).toContain(start);
	expect(heading.highlights).toEqual(highlights);
});
