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
	/** The phone that the browser stands in for. */
	var device: Device;
	var axe: typeof checker;
}

export interface Walk {
	page: Page;
	/** What the console complained about: a journey that expects a complaint takes it out. */
	complaints: string[];
	/** What the app has asked of one of the phone's services so far. */
	journal: (service: string, call?: string) => Promise<readonly JournalEntry[]>;
	/** Makes the demo backend misbehave, for this journey alone. */
	setFaults: (faults: Fault[]) => Promise<unknown>;
	/** Writes e2e/out/JOURNEY-NAME.png, for people to look at, and fails on what keeps others from using the screen. */
	picture: (name: string) => Promise<unknown>;
}

interface Start {
	viewport?: { width: number; height: number };
	/** Whether the app introduces itself first, as it does once on every phone. */
	isNewUser?: boolean;
}

/** Milliseconds that a journey waits for anything: a busy machine takes its time, and no journey passes sooner for a lower limit. */
export const PATIENCE = 60_000;

const address = process.env.TARVOLIN_ADDRESS ?? 'http://127.0.0.1:4200';

let launching: Promise<Browser> | undefined;
after(async () => (await launching)?.close());

const fileName = (title: string) => title.replace(/[^\w]+/g, '-').toLowerCase();

async function newContext({ viewport = phone, isNewUser = false }: Start) {
	launching ??= launchBrowser();
	const context = await (await launching).newContext({
		baseURL: address,
		viewport,
		deviceScaleFactor: 2,
		hasTouch: true,
		locale: 'en-US',
		timezoneId: 'America/New_York',
	});
	if (!isNewUser) {
		await context.addInitScript(() => {
			// Pages that the app opens over itself have no store.
			if (self === top) localStorage.setItem('async:WAS_ONBOARDING_SHOWN', 'true');
		});
	}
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

/** What those who hear the screen or use no mouse can't get past. Many colours are given, so contrast isn't judged. */
async function findBarriers(page: Page) {
	// A page that still slides in is no dialog yet.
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

/** A way through the app that a person could take, on a clean phone that reaches nothing but this machine. */
export function journey(title: string, steps: (walk: Walk) => Promise<void>, start: Start = {}) {
	test(title, { timeout: 5 * PATIENCE }, async () => {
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
			// A page that can't be drawn any more must not hide what went wrong.
			await shoot('failed').catch(() => {});
			if (complaints.length > 0) console.log(`On the console:\n${complaints.join('\n')}`);
			throw error;
		} finally {
			await context.close();
		}
	});
}
