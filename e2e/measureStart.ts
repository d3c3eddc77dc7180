/*
 * Measures what a first visit costs until the home tab appears: time, compressed script size and
 * backend requests. Each of the seven rounds has its own browser context, so none profits from the
 * storage or cache of another. The times of all rounds count, while size and requests are taken
 * from the first.
 */
import { gzipSync } from 'node:zlib';
import type { Browser } from 'playwright-core';
import { siteWithApp } from '../demo/site';
import { startServer } from '../demo/startServer';
import { report } from '../test/report';
import { launchBrowser } from './launchBrowser';
import { phone } from './screenSizes';

const rounds = 7;

/** Starts the app on a fresh phone. Measures time and downloads until the first tab can be used. */
async function start(browser: Browser, address: string) {
	const context = await browser.newContext({ viewport: phone });
	await context.addInitScript(() => localStorage.setItem('async:WAS_ONBOARDING_SHOWN', 'true'));
	const page = await context.newPage();
	const scripts: Promise<Buffer>[] = [];
	const requests: string[] = [];
	page.on('response', (response) => {
		requests.push(new URL(response.url()).pathname);
		// Keeps the promise, since a listener can't hold up the page. The bodies are awaited
		// before the context closes, as they can't be read afterwards.
		if (response.request().resourceType() === 'script') scripts.push(response.body());
	});
	await page.goto(address, { waitUntil: 'commit' });
	await page.getByTestId('Tabs.Home').waitFor();
	// The page's clock starts with the navigation, so this includes fetching the document.
	const time = await page.evaluate(() => performance.now());
	// Later downloads belong to the other tabs.
	page.removeAllListeners('response');
	const asked = requests.filter((path) => path.startsWith('/api/'));
	const sizes = (await Promise.all(scripts)).map((script) => gzipSync(script).length);
	await context.close();
	return { time, size: sizes.reduce((sum, size) => sum + size, 0), asked };
}

async function measure() {
	const browser = await launchBrowser();
	const { address } = await startServer(siteWithApp('dist/web'), 0);
	const starts: Awaited<ReturnType<typeof start>>[] = [];
	for (let round = 0; round < rounds; round++) starts.push(await start(browser, address));
	// Of seven sorted times, place 0 is the fastest and place 3 the median, which a single slow
	// round hardly moves.
	const [fastest, median] = [0, Math.floor(rounds / 2)].map(
		(place) => starts.map(({ time }) => time).toSorted((one, other) => one - other)[place],
	);
	const [{ size, asked } = { size: 0, asked: [] }] = starts;
	report('Script loaded at start, compressed', size / 1000, 'KB', { atMost: 900 });
	console.log(
		`Page load to the first usable tab: ${median?.toFixed(0)} ms, ${fastest?.toFixed(0)} ms at best`,
	);
	console.log(`Backend requests until then: ${asked.join(', ') || 'none'}`);
	await browser.close();
	process.exit();
}

measure();
