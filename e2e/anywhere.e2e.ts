import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './journey';
import { tablet } from './screenSizes';
import { inDays, listenToRequests, until } from './steps';

// The flights would first ask whether they may notify.
const address = `/flights/NYC/${inDays(60)}/${inDays(67)}?pushPermission=authorized`;

const pin = (page: Page, city: string) =>
	page.getByTestId('WildcardFlights.mapPin').filter({ hasText: city });
const cards = (page: Page) => page.getByTestId('WildcardFlights.cell');
const apply = (page: Page) => page.getByRole('button', { name: 'Done' }).click();

/** None lie over each other, or across the edge of the map. */
async function arePricesReadable(page: Page) {
	const boxes = await page
		.getByTestId('WildcardFlights.mapPin')
		.filter({ hasText: '$' })
		.evaluateAll((pins) => pins.map((one) => one.getBoundingClientRect().toJSON()));
	const right = page.viewportSize()?.width ?? 0;
	return !boxes.some(
		(one, index) =>
			[0, right].some((edge) => one.left < edge - 1 && one.right > edge + 1) ||
			boxes
				.slice(index + 1)
				.some(
					(other) =>
						one.left < other.right - 1 &&
						other.left < one.right - 1 &&
						one.top < other.bottom - 1 &&
						other.top < one.bottom - 1,
				),
	);
}

journey('Anywhere on the map', async ({ page, picture }) => {
	const searches = listenToRequests(page, 'tarvsy.php');
	await page.goto(address);
	await pin(page, 'Philadelphia').waitFor();
	await until(() => arePricesReadable(page));
	assert.equal(searches.length, 1);
	await picture('world');

	await page.mouse.move(200, 450);
	await page.mouse.wheel(0, -600);
	await page.waitForTimeout(1000);
	await page.mouse.down();
	await page.mouse.move(240, 300, { steps: 5 });
	await page.mouse.up();
	// The new part of the map is searched, and its prices find their places.
	await until(async () => searches.at(-1)?.has('ur_lat'));
	await page.waitForTimeout(500);
	await until(() => arePricesReadable(page));

	const [shown] = await page
		.getByTestId('WildcardFlights.mapPin')
		.filter({ hasText: '$', visible: true })
		.all();
	await shown?.dispatchEvent('click');
	await page.waitForTimeout(300);
	await picture('selected');
	await cards(page).click();
	await page.getByTestId('Flights.container').waitFor();
	await page.getByTestId('Flights.navigation.button.back').filter({ visible: true }).click();
	await cards(page).waitFor();
});

journey('Anywhere as a list', async ({ page, picture }) => {
	const searches = listenToRequests(page, 'tarvsy.php');
	await page.goto(address);
	await page.getByTestId('Hotels.toggleViewType').click();
	await cards(page).first().waitFor();
	await picture('list');

	await page.getByTestId('filter-stops-unselected').click();
	await page.getByText('Nonstop').click();
	await apply(page);
	const reset = page.getByTestId('WildcardFlights.resetFiltersHeaderButton');
	await reset.waitFor();
	assert.match(searches.at(-1)?.get('filters') ?? '', /"none":true,"one":false/);

	const before = searches.length;
	await page.getByTestId('filter-price-unselected').click();
	const slider = page.getByRole('slider');
	await slider.focus();
	await slider.press('ArrowLeft');
	await apply(page);
	await page.getByTestId('filter-price-selected').waitFor();
	assert.equal(searches.length, before, 'A price hides what is there without another search');

	await reset.click();
	await page.getByTestId('filter-stops-unselected').waitFor();
	await cards(page).first().click();
	await page.getByTestId('Flights.container').waitFor();
});

journey(
	'Anywhere with a bad connection',
	async ({ page, picture, setFaults, complaints }) => {
		await setFaults([{ file: 'tarvsy.php', status: 504, times: 4 }]);
		await page.goto(address);
		const retry = page.getByText('Retry');
		await retry.waitFor({ timeout: 20_000 });
		await page.waitForTimeout(300);
		await picture('offline');
		await retry.click();
		await pin(page, 'London').waitFor();
		assert.ok(complaints.splice(0).every((text) => text.includes('504')));
	},
	{ viewport: tablet },
);
