/*
 * Measures how smoothly a map full of prices moves. The built app runs against a local server, but
 * the hotel search is answered here, with new hotels in each reply until a hundred pins are on the
 * page. From then on the replies are empty and complete, so that the drags measure drawing and not
 * loading.
 */
import type { Page, Route } from 'playwright-core';
import { siteWithApp } from '../demo/site';
import { startServer } from '../demo/startServer';
import { report } from '../test/report';
import { launchBrowser } from './launchBrowser';
import { phone } from './screenSizes';

const boston = '/hotels/843815754/Boston/2030-05-10/2030-05-13';

/** Each reply contains cheaper hotels than the last, which the map adds to those it shows. */
function answerCheaper(isEnough: () => boolean) {
	// Counts replies across calls. Round 1 gives ids 100 to 129 at a price of 30, round 2 ids 200
	// to 229 at 15, so ids never repeat between rounds.
	let round = 0;
	return (route: Route) => {
		if (isEnough()) return route.fulfill({ json: { items: [], incomplete: false } });
		const region = new URL(route.request().url()).searchParams.get('region');
		const { min_lat, max_lat, min_lng, max_lng } = JSON.parse(region ?? '{}');
		const between = (from: number, to: number, share: number) => from + (to - from) * share;
		round++;
		// Shares from 0.2 to 0.78 keep the pins off the edges. As 7 and 30 have no common factor,
		// each index gets its own column: in round 1, index 1 lands at 0.22 of the height and 0.4
		// of the width.
		const items = Array.from({ length: region ? 30 : 0 }, (_, index) => ({
			hotel_id: round * 100 + index,
			location: {
				lat: between(min_lat, max_lat, 0.2 + index / 50),
				lng: between(min_lng, max_lng, 0.2 + ((index * 7 + round * 3) % 30) / 50),
			},
			detail: {
				name: `Hotel ${index}`,
				rates: { ridevadir_low_rate: 30 / round },
				ratings: { review_rating: 8, star_rating: 3 },
			},
		}));
		return route.fulfill({ json: { items, incomplete: true } });
	};
}

/** Drags the map. Returns the frames drawn per second. */
async function pan(page: Page) {
	const box = await page.getByTestId('Map.view').boundingBox();
	if (!box) throw new Error('There is no map');
	const x = box.x + box.width / 2;
	const y = box.y + box.height / 2;
	await page.mouse.move(x, y);
	await page.mouse.down();
	// Not awaited yet, since the frames must be counted while the mouse moves below.
	const frames = page.evaluate(async () => {
		const start: number = await new Promise(requestAnimationFrame);
		let count = 0;
		let last = start;
		while (last < start + 3000) {
			last = await new Promise(requestAnimationFrame);
			count++;
		}
		// Divides by the real duration, as the last frame may come after the 3000 ms: 180 frames
		// in 3000 ms make 60.
		return (1000 * count) / (last - start);
	});
	let isDone = false;
	frames.finally(() => {
		isDone = true;
	});
	for (let step = 0; !isDone; step++) {
		// The two sines differ in period, so the drag winds about but stays within 60 pixels of
		// the centre on each axis.
		await page.mouse.move(x + 60 * Math.sin(step / 10), y + 60 * Math.sin(step / 14));
	}
	await page.mouse.up();
	return frames;
}

async function measure() {
	const browser = await launchBrowser();
	const { address } = await startServer(siteWithApp('dist/web'), 0);
	const page = await browser.newPage({ viewport: phone });
	await page.addInitScript(() => localStorage.setItem('async:WAS_ONBOARDING_SHOWN', 'true'));
	let isFull = false;
	await page.route(
		'**/hotel_location_search.php*',
		answerCheaper(() => isFull),
	);
	await page.goto(`${address}${boston}`);
	await page.getByRole('button', { name: 'See available rooms' }).first().waitFor();
	await page.getByTestId('Hotels.toggleViewType').click();
	const pins = page.getByTestId(/^price-pin/);
	await pins.nth(99).waitFor();
	isFull = true;
	// Use the best round, since other programs may slow down one of them.
	const rounds = [await pan(page), await pan(page), await pan(page)];
	report(
		`Pan over a map with ${await pins.count()} prices`,
		Math.max(...rounds),
		'frames a second',
		{ atLeast: 50 },
	);
	await browser.close();
	// Without an argument, this keeps an exit code that was set in process.exitCode.
	process.exit();
}

measure();
