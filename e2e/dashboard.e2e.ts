/*
 * Checks the dashboard: its winners by day, its deals, the sections built from the user's own
 * searches, and the place in the list after coming back. The first journey prepares its own data
 * on the way, with a tracked flight and a chosen city that later sections depend on. The second
 * sets the sections itself, to test a jump across all of them.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';
import { back, button, drag, inDays, pickPlace, restingPlace, until } from './steps';

journey('The dashboard', async (walk) => {
	const { page, picture } = walk;
	const list = page.getByTestId('Dashboard.list');
	await page.goto('/');
	// Otherwise the flights would ask for the permission.
	await page.evaluate(() => device.settings.set({ pushPermission: 'authorized' }));
	// Until the location is known, winners from anywhere are shown.
	await page.getByText('New York (JFK)').waitFor();
	const title = page.getByText('Winner for');
	const newest = await title.innerText();
	await button(walk, 'Previous Day').click();
	// Polled, since the text may change some time after the click.
	await until(async () => (await title.innerText()) !== newest);
	await picture('top savings');

	await page.getByRole('tab', { name: 'Deals' }).click();
	const deal = button(walk, /^New York to/).first();
	await deal.waitFor();
	await picture('deals');
	// Takes the last amount in the label: from "$540 $310" it would be "$310". The fallback makes
	// a missing price fail below with words that explain it.
	const price = (await deal.innerText()).match(/\$[\d,]+/g)?.at(-1) ?? 'no price';
	await deal.scrollIntoViewIfNeeded();
	const { y } = await restingPlace(deal);
	// Moves the row of deals 160 pixels to the left. The deal then starts outside the screen, and
	// a click on it still has to open it.
	await drag(page, [200, y + 30], [40, y + 30]);
	await until(async () => (await restingPlace(deal)).x < 0);
	await deal.click();
	await page.getByText(price, { exact: true }).filter({ visible: true }).first().waitFor();
	await back(walk);

	// Track a flight on another phone of the same user.
	await page.evaluate(
		(alert) => fetch('/api/price_alert.php', { method: 'POST', body: new URLSearchParams(alert) }),
		{ src: 'JFK', dst: 'LHR', depart: inDays(60), enabled: 'true' },
	);
	// Opened by its address, New York must not count as a search of the user, unlike the Boston
	// picked next.
	await page.goto(`/hotels/800049480/New-York/${inDays(30)}/${inDays(33)}`);
	// Only places chosen by the user are remembered.
	await page.getByTestId('Flights.navigation.label.fromAirport').click();
	await pickPlace(walk, 'boston', 'Boston');
	await button(walk, 'See available rooms').first().waitFor();
	await page.getByTestId('Tabs.Home').click();
	await page.getByText('Because you searched Boston').waitFor();
	await button(walk, 'Check Prices').scrollIntoViewIfNeeded();
	await picture('own searches');

	const place = () => list.evaluate(({ scrollTop }) => scrollTop);
	const before = await place();
	// At the very top, the comparison after coming back would prove nothing.
	assert.ok(before > 0);
	await button(walk, 'Check Prices').click();
	await button(walk, 'See available rooms').first().waitFor();
	await back(walk);
	await list.waitFor();
	assert.equal(await place(), before);

	// The hidden list of tracked searches names this trip, too.
	await list.getByText('New York to London').locator('xpath=following-sibling::*').click();
	await page.getByText('LHR').first().waitFor();
});

journey('From the first banner to the deals below', async (walk) => {
	const { page } = walk;
	await page.goto('/');
	// The order of the names is that of the sections, so the deals come last, below everything
	// else.
	const names = 'banner_large banner_medium shortcuts stories tiktok banner_guarantee flight_deals';
	await page.evaluate((remoteValues) => device.settings.set({ remoteValues }), {
		dashboard: JSON.stringify(names.split(' ').map((name) => ({ name }))),
	});
	// The sections set above apply once the app starts again.
	await page.reload();
	// At once, when only the first sections are rendered.
	await button(walk, 'Check out latest deals').click();
	const title = page.getByRole('heading', { name: 'Real Travelers, Real Savings.' });
	// Sections rendered late can still push the heading down, so it has to come to rest near the
	// top.
	await until(async () => (await restingPlace(title)).y < 200);
});
