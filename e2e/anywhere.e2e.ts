/*
 * Drives the map and the list of flights to anywhere through four journeys in a real browser. Each
 * opens the same search, 60 to 67 days ahead, and waits for prices, cells or an error to be
 * rendered before it acts. Two of them record the requests to tarvsy.php from before the first
 * navigation, so that they can tell a gesture that starts a search from one that only changes what
 * is shown.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './journey';
import { tablet } from './screenSizes';
import { inDays, listenToRequests, restingPlace, until } from './steps';

// With the permission granted, the flights don't ask for it first.
const address = `/flights/NYC/${inDays(60)}/${inDays(67)}?pushPermission=authorized`;

/** The cities whose prices fit on the map change with the prices, from day to day. */
const pricePins = (page: Page) =>
	page.getByTestId('WildcardFlights.mapPin').filter({ hasText: '$', visible: true });
const cards = (page: Page) => page.getByTestId('WildcardFlights.cell');
const apply = (page: Page) => page.getByRole('button', { name: 'Done' }).click();

/** Whether no price overlaps another one, or the edge of the map. */
async function arePricesReadable(page: Page) {
	// All pins are measured in one call, so the boxes belong to the same moment. A DOMRect would
	// not leave the browser as a plain object, hence toJSON.
	const boxes = await pricePins(page).evaluateAll((pins) =>
		pins.map((one) => one.getBoundingClientRect().toJSON()),
	);
	const right = page.viewportSize()?.width ?? 0;
	// One pixel of tolerance lets neighbours touch. On a map 1000 wide, a pin from 990 to 1010
	// crosses the right edge and fails, while one from 990 to 1001 passes. Slicing after the index
	// compares each pair once. With no pins the result is true, so the first check comes after a
	// wait for a pin.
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
	// Listening starts before the navigation, or the first search would be missed.
	const searches = listenToRequests(page, 'tarvsy.php');
	await page.goto(address);
	await pricePins(page).first().waitFor();
	await until(() => arePricesReadable(page));
	assert.equal(searches.length, 1);
	await picture('world');

	// The wheel acts on whatever lies under the pointer, so the pointer has to be over the map
	// first.
	await page.mouse.move(200, 450);
	await page.mouse.wheel(0, -600);
	// Moving the map starts a search for its new area.
	await until(async () => searches.at(-1)?.has('ur_lat'));
	// Kept to be compared by identity below: what counts is a later entry, not different
	// parameters.
	const zoomed = searches.at(-1);
	await page.mouse.down();
	await page.mouse.move(240, 300, { steps: 5 });
	await page.mouse.up();
	await until(async () => searches.at(-1) !== zoomed);
	await page.getByRole('progressbar').first().waitFor({ state: 'detached' });
	await until(() => arePricesReadable(page));

	// Dispatching the event skips Playwright's checks that the pin is stable and uncovered.
	await pricePins(page).first().dispatchEvent('click');
	await restingPlace(cards(page));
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
	await until(async () => searches.at(-1)?.get('filters')?.includes('"none":true,"one":false'));

	// Counted only after the search for nonstop flights was seen, since a late request would
	// otherwise look like one caused by the price.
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

journey('Anywhere in a browser without WebGL', async ({ page }) => {
	await page.addInitScript(() => {
		// Runs before the page's own scripts. Null is what a browser returns for a kind of context
		// it doesn't support.
		HTMLCanvasElement.prototype.getContext = () => null;
	});
	await page.goto(address);
	await cards(page).first().waitFor();
	// count() doesn't wait, so the cells have to be there before it means anything.
	assert.equal(await page.getByTestId('Hotels.toggleViewType').count(), 0);
});

journey(
	'Anywhere with a bad connection',
	async ({ page, picture, setFaults, complaints }) => {
		// Only the first search fails, which leaves the retry to succeed.
		await setFaults([{ file: 'tarvsy.php', status: 504, times: 1 }]);
		await page.goto(address);
		const retry = page.getByText('Retry');
		await restingPlace(retry);
		await picture('offline');
		await retry.click();
		await pricePins(page).first().waitFor();
		assert.ok(complaints.splice(0).every((text) => text.includes('504')));
	},
	{ viewport: tablet },
);
