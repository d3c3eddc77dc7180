import type { Page } from 'playwright-core';
import { siteWithApp } from '../demo/site';
import { startServer } from '../demo/startServer';
import { report } from '../test/report';
import { launchBrowser } from './launchBrowser';
import { phone } from './screenSizes';

/** Scrolls all the way down and up again; gives how many of the 240 frames came late. */
const scroll = (page: Page) =>
	page.getByTestId('Dashboard.list').evaluate(async (list) => {
		const end = list.scrollHeight - list.clientHeight;
		let late = 0;
		let last = await new Promise(requestAnimationFrame);
		for (let frame = 0; frame < 240; frame++) {
			list.scrollTop = end * (1 - Math.abs(1 - frame / 120));
			const time = await new Promise(requestAnimationFrame);
			if (time - last > 25) late++;
			last = time;
		}
		return late;
	});

async function measure() {
	const browser = await launchBrowser();
	const { address } = await startServer(siteWithApp('dist/web'), 0);
	const page = await browser.newPage({ viewport: phone });
	await page.addInitScript(() => localStorage.setItem('async:WAS_ONBOARDING_SHOWN', 'true'));
	const processor = await page.context().newCDPSession(page);
	for (const rate of [1, 4]) {
		await page.goto(address);
		await page.getByText('New York (JFK)').waitFor();
		await page.waitForTimeout(2000);
		await processor.send('Emulation.setCPUThrottlingRate', { rate });
		// A machine that is busy with something else spoils one round, a slow list all of them.
		const rounds = [await scroll(page), await scroll(page), await scroll(page)];
		await processor.send('Emulation.setCPUThrottlingRate', { rate: 1 });
		report(
			`Scroll over the dashboard, processor slowed ${rate} times, late of 240`,
			Math.min(...rounds),
			'frames',
			{ atMost: 5 },
		);
	}
	await browser.close();
	process.exit();
}

measure();
