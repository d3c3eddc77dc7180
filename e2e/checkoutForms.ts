import assert from 'node:assert/strict';
import type { QueryClient } from '@tanstack/react-query';
import type { Locator, Page } from 'playwright-core';
import type { Walk } from './journey';
import { button, typeInto, until } from './steps';

const card = { number: '378282246310005', code: '7391' };

/**
 * Lets no more scripts load, as after a new version of the app was published: the open checkout
 * still has to work. Returns a function that ends this.
 */
export async function loseScripts({ page }: Walk) {
	// The checkout loads this screen ahead, and requests it last.
	await page.waitForFunction(() =>
		performance.getEntriesByType('resource').some(({ name }) => /BookConfirmation/.test(name)),
	);
	const scripts = /\/_expo\/.*\.js$/;
	await page.route(scripts, (route) => route.abort());
	return () => page.unroute(scripts);
}

export const next = (walk: Walk) => button(walk, 'Continue').click();

export async function describeContact({ page }: Walk) {
	await typeInto(page.getByLabel('Email Address', { exact: true }), 'ada@example.com');
	await typeInto(page.getByLabel('Confirm Email Address'), 'ada@example.com');
	await typeInto(page.getByLabel('Phone Number'), '+1 212 555 0100');
}

/** Types without pauses: no key may be lost while the focus moves from field to field. */
export async function typeCard({ page }: Walk, holder: string) {
	await page.getByLabel('Name on Card').click();
	await page.keyboard.type(holder);
	await page.keyboard.press('Enter');
	await page.keyboard.type(`${card.number}1299${card.code}`);
	const shown = ['Card Number', 'Expiration Date MM', 'Expiration Date YY', 'Security Code'];
	assert.deepEqual(await Promise.all(shown.map((name) => page.getByLabel(name).inputValue())), [
		'3782 822463 10005',
		'12',
		'99',
		card.code,
	]);
}

export async function findAddress(walk: Walk) {
	const { page } = walk;
	await button(walk, 'Billing Address').click();
	await typeInto(page.getByLabel('Search for Address'), '10 Main St');
	await button(walk, /Toronto/).click();
	await page.getByRole('combobox', { name: 'Province' }).waitFor();
}

/** Repeats the tap, since a step that has just opened ignores it. */
export const choose = (option: Locator) =>
	until(() =>
		option.check({ force: true }).then(
			() => true,
			() => false,
		),
	);

/** Accepts the terms and books. Returns the label of the button. */
export async function bookNow(walk: Walk) {
	await choose(walk.page.getByRole('switch', { name: /^I agree to the/ }));
	const bookButton = button(walk, /^Book now for/);
	const price = (await bookButton.innerText()).match(/\$[\d.,]+/)?.[0];
	await bookButton.click();
	return price;
}

/** The app's request cache as JSON. React exposes it only through its own nodes. */
const readRequestCache = (page: Page) =>
	page.evaluate(() => {
		const found: unknown[] = [];
		const parts = Object.entries(document.querySelector('#root') ?? {})
			.filter(([name]) => name.startsWith('__reactContainer'))
			.map(([, part]) => part);
		for (const part of parts) {
			const client: QueryClient | undefined = part.memoizedProps?.client;
			if (client?.getQueryCache) {
				const requests = [client.getQueryCache().getAll(), client.getMutationCache().getAll()];
				found.push(requests.flat().map(({ state, options }) => [state, options]));
			}
			parts.push(...[part.child, part.sibling].filter(Boolean));
		}
		return JSON.stringify(found);
	});

/**
 * Records the console. The returned function fails if the typed card was logged, cached or stored.
 */
export function watchCard({ page }: Walk) {
	const logged: string[] = [];
	page.on('console', (message) => logged.push(message.text()));
	return async function assertForgotten() {
		const kept = await page.evaluate(() => {
			const stores = [{ ...localStorage }, { ...sessionStorage }, document.cookie];
			return JSON.stringify([stores, location.href, device.journal.read()]);
		});
		const requests = await readRequestCache(page);
		assert.match(requests, /success/);
		const traces = [kept, requests, ...logged].join();
		assert.doesNotMatch(traces, /3782.?822463.?10005/);
		assert.doesNotMatch(traces, /(?<![\d.])7391(?![\d.])/);
	};
}
