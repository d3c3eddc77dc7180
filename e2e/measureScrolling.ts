/*
 * Counts late frames while lists scroll, at full processor speed and at a quarter of it. Every
 * combination gets a new page, on which the entry's open function loads the content and returns
 * the element to scroll. Only then is the processor slowed, and the best of three scrolls is held
 * against the entry's limit.
 */
import type { Locator, Page } from 'playwright-core';
import { siteWithApp } from '../demo/site';
import { startServer } from '../demo/startServer';
import { report } from '../test/report';
import { launchBrowser } from './launchBrowser';
import { phone } from './screenSizes';

/** Each entry opens a list and waits until it is complete. */
const lists = [
	{
		name: 'the dashboard',
		limit: 5,
		async open(page: Page, address: string) {
			await page.goto(address);
			await page.getByText('New York (JFK)').waitFor();
			return page.getByTestId('Dashboard.list');
		},
	},
	{
		name: 'flights that were covered while they loaded',
		limit: 10,
		async open(page: Page, address: string) {
			// The wait has to begin before the navigation, or a quick reply could be missed.
			const lastReply = page.waitForResponse(
				async (reply) =>
					reply.url().includes('/search.php') && (await reply.json()).incomplete === false,
			);
			await page.goto(`${address}/flights/JFK/LAX/2030-05-10/2030-05-17`);
			await page.getByText('Get Notified!').waitFor();
			await lastReply;
			// Uncovers the list only after the last reply, so that all results arrived while it
			// was hidden.
			await page.getByTestId('NotificationPermission.button.notNow').click();
			return page.getByTestId('Flights.list').first();
		},
	},
];

/** Points per frame, as when scrolling slowly while reading. */
const speed = 10;

/** Scrolls down for 120 frames and up again. Returns the number of late frames. */
const scroll = (list: Locator) =>
	list.evaluate(async (element, step) => {
		// At most 1200 points, or less if the list ends sooner.
		const end = Math.min(element.scrollHeight - element.clientHeight, 120 * step);
		let late = 0;
		let last = await new Promise(requestAnimationFrame);
		for (let frame = 0; frame < 240; frame++) {
			// Rises from 0 at frame 0 to the end at frame 120 and falls again. With an end of
			// 1200, frame 1 is at 10 and frame 180 at 600.
			element.scrollTop = end * (1 - Math.abs(1 - frame / 120));
			const time = await new Promise(requestAnimationFrame);
			// At 60 frames a second one takes about 17 ms and a skipped one makes it 33, so 25
			// lies between. A long pause still counts once.
			if (time - last > 25) late++;
			last = time;
		}
		return late;
	}, speed);

async function measure() {
	const browser = await launchBrowser();
	const { address } = await startServer(siteWithApp('dist/web'), 0);
	for (const { name, limit, open } of lists) {
		for (const rate of [1, 4]) {
			const page = await browser.newPage({ viewport: phone });
			await page.addInitScript(() => localStorage.setItem('async:WAS_ONBOARDING_SHOWN', 'true'));
			const list = await open(page, address);
			await page.waitForTimeout(2000);
			const processor = await page.context().newCDPSession(page);
			// Comes after loading and the pause, so that only scrolling is slowed. A rate of 1
			// leaves the speed as it is.
			await processor.send('Emulation.setCPUThrottlingRate', { rate });
			// Use the best round, since other programs may slow down one of them.
			const rounds = [await scroll(list), await scroll(list), await scroll(list)];
			report(
				`Scroll over ${name}, processor slowed ${rate} times, late of 240`,
				Math.min(...rounds),
				'frames',
				{ atMost: limit },
			);
			await page.close();
		}
	}
	await browser.close();
	process.exit();
}

measure();
