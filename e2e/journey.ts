import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Browser, Page } from 'playwright-core';
import { launchBrowser } from './launchBrowser';
import { phone } from './screenSizes';

export interface Walk {
	page: Page;
	/** What the console complained about: a journey that expects a complaint takes it out. */
	complaints: string[];
	/** Writes e2e/out/NAME.png, for people to look at. */
	picture: (name: string) => Promise<unknown>;
}

const address = process.env.TARVOLIN_ADDRESS ?? 'http://127.0.0.1:4200';

let launching: Promise<Browser> | undefined;
after(async () => (await launching)?.close());

const fileName = (title: string) => title.replace(/[^\w]+/g, '-').toLowerCase();

/** A way through the app that a person could take, on a clean browser that reaches nothing but this machine. */
export function journey(title: string, steps: (walk: Walk) => Promise<void>, viewport = phone) {
	test(title, { timeout: 120_000 }, async () => {
		launching ??= launchBrowser();
		const context = await (await launching).newContext({
			baseURL: address,
			viewport,
			deviceScaleFactor: 2,
			hasTouch: true,
			locale: 'en-US',
			timezoneId: 'America/New_York',
		});
		const complaints: string[] = [];
		await context.route(
			(url) => url.origin !== address && url.protocol.startsWith('http'),
			(route) => {
				complaints.push(`Left this machine: ${route.request().url()}`);
				return route.abort();
			},
		);
		const page = await context.newPage();
		page.setDefaultTimeout(15_000);
		page.on('pageerror', (error) => complaints.push(String(error)));
		page.on('console', (message) => {
			if (message.type() === 'error') complaints.push(message.text());
		});
		const picture = (name: string) =>
			page.screenshot({ path: `e2e/out/${fileName(`${title} ${name}`)}.png` });
		try {
			await steps({ page, complaints, picture });
			assert.deepEqual(complaints, [], 'The console complained');
		} catch (error) {
			await picture('failed');
			throw error;
		} finally {
			await context.close();
		}
	});
}
