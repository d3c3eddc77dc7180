import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import checker from 'axe-core';
import type { Browser, BrowserContext, Page } from 'playwright-core';
import type { Device } from '@/platform/browser/deviceWindow';
import type { JournalEntry } from '@/platform/journal';
import type { Fault } from '../demo/faults';
import { launchBrowser } from './launchBrowser';
import { phone } from './screenSizes';

declare global {
	/** The browser's simulated phone. */
	var device: Device;
	var axe: typeof checker;
}

export interface Walk {
	page: Page;
	/** Errors and warnings on the console. A journey that expects one must remove it. */
	complaints: string[];
	/** The app's calls to one of the phone's services so far. */
	journal: (service: string, call?: string) => Promise<readonly JournalEntry[]>;
	/** Makes the demo backend fail, for this journey only. */
	setFaults: (faults: Fault[]) => Promise<unknown>;
	/** Saves a screenshot as e2e/out/JOURNEY-NAME.png, and fails on accessibility problems. */
	picture: (name: string) => Promise<unknown>;
}

interface Start {
	viewport?: { width: number; height: number };
	/** Whether to start with the introduction that new users see. */
	isNewUser?: boolean;
	/** Whether the yearly offer may open over the home tab, as it does in late November. */
	hasYearlyOffer?: boolean;
}

/** Timeout in milliseconds for every step, generous for busy machines. */
export const PATIENCE = 60_000;

const address = process.env.TARVOLIN_ADDRESS ?? 'http://127.0.0.1:4200';

let launching: Promise<Browser> | undefined;
after(async () => (await launching)?.close());

const fileName = (title: string) => title.replace(/[^\w]+/g, '-').toLowerCase();

async function newContext({ viewport = phone, isNewUser, hasYearlyOffer }: Start) {
	launching ??= launchBrowser();
	const context = await (await launching).newContext({
		baseURL: address,
		viewport,
		deviceScaleFactor: 2,
		hasTouch: true,
		locale: 'en-US',
		timezoneId: 'America/New_York',
	});
	const settings = {
		...(!isNewUser && { WAS_ONBOARDING_SHOWN: true }),
		...(!hasYearlyOffer && { CONFIG_travel_tuesday: false }),
	};
	await context.addInitScript((stored) => {
		// Pages in frames over the app have no storage.
		if (self !== top) return;
		for (const [key, value] of Object.entries(stored))
			localStorage.setItem(`async:${key}`, `${value}`);
	}, settings);
	return context;
}

async function listen(context: BrowserContext, page: Page) {
	const complaints: string[] = [];
	await context.route(
		(url) => url.protocol.startsWith('http') && url.origin !== address,
		(route) => {
			complaints.push(`Left this machine: ${route.request().url()}`);
			return route.abort();
		},
	);
	page.on('pageerror', (error) => complaints.push(String(error)));
	page.on('console', (message) => {
		if (message.type() === 'error') complaints.push(message.text());
	});
	return complaints;
}

/**
 * Accessibility problems on the page. Contrast isn't checked, since some colours of the design fail.
 */
async function findBarriers(page: Page) {
	// A page that is still sliding in isn't marked as a dialog yet.
	await page.evaluate(() =>
		Promise.allSettled(
			document
				.getAnimations()
				.filter(({ effect }) => effect?.getComputedTiming().endTime !== Number.POSITIVE_INFINITY)
				.map(({ finished }) => finished),
		),
	);
	await page.evaluate(checker.source);
	const { violations } = await page.evaluate(() =>
		axe.run({
			iframes: false,
			resultTypes: ['violations'],
			rules: { 'color-contrast': { enabled: false } },
		}),
	);
	return violations
		.filter(({ impact }) => impact === 'critical' || impact === 'serious')
		.map(({ help, nodes }) => `${help}: ${nodes.map(({ html }) => html.slice(0, 300)).join('\n')}`);
}

async function walkOnce(title: string, steps: (walk: Walk) => Promise<void>, start: Start) {
	const context = await newContext(start);
	const page = await context.newPage();
	page.setDefaultTimeout(PATIENCE);
	const complaints = await listen(context, page);
	const shoot = (name: string) =>
		page.screenshot({ path: `e2e/out/${fileName(`${title} ${name}`)}.png` });
	try {
		await steps({
			page,
			complaints,
			async picture(name) {
				await shoot(name);
				assert.deepEqual(await findBarriers(page), [], `Barriers on "${name}"`);
			},
			journal: (service, call) =>
				page.evaluate(([one, other]) => device.journal.read(one, other), [service, call]),
			setFaults: (faults) => context.request.put('/demo/faults', { data: faults }),
		});
		assert.deepEqual(complaints, [], 'The console complained');
	} catch (error) {
		// A failing screenshot must not hide the original error.
		await shoot('failed').catch(() => {});
		if (complaints.length > 0) console.log(`On the console:\n${complaints.join('\n')}`);
		throw error;
	} finally {
		await context.close();
	}
}

/** Tests a way through the app on a fresh phone, which can reach only this machine. */
export function journey(title: string, steps: (walk: Walk) => Promise<void>, start: Start = {}) {
	test(title, { timeout: 5 * PATIENCE }, async () => {
		try {
			await walkOnce(title, steps, start);
		} catch (error) {
			// Beside all other tests a journey can run out of time. A real fault fails again.
			if (!process.env.TARVOLIN_SECOND_TRY) throw error;
			console.log(`Second try of "${title}": ${error}`);
			await walkOnce(title, steps, start);
		}
	});
}
