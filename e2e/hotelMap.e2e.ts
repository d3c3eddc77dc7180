/*
 * Exercises the map of hotels: selecting pins, moving the map, filtering, and keeping the hotels
 * when the list's own search fails. The journeys start from Boston and switch from the list to the
 * map. The latitude in the requests tells where the map is, since a picture of it can't be
 * compared with a place.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './journey';
import { tablet } from './screenSizes';
import {
	back,
	button,
	inDays,
	listenToRequests,
	pickWeek,
	restingPlace,
	typeInto,
	until,
} from './steps';

const boston = `/hotels/843815754/boston/${inDays(60)}/${inDays(63)}`;

const pins = (page: Page) => page.getByTestId(/^price-pin/);
const card = (page: Page) => page.getByTestId('Hotels.map.infoView.title');

async function openMap(page: Page, device = '') {
	// Listens before the page opens, so that no request of the map is missed.
	const questions = listenToRequests(page, 'hotel_location_search.php');
	await page.goto(boston + device);
	await page.getByTestId('filter-price-unselected').waitFor();
	await page.getByTestId('Hotels.toggleViewType').click();
	await pins(page).first().waitFor();
	return {
		/** The northern edge of the last requested area. */
		north: () => Number(JSON.parse(questions.at(-1)?.get('region') ?? '{}').max_lat),
	};
}

journey('Hotels on the map', async (walk) => {
	const { page, picture } = walk;
	const { north } = await openMap(page);
	await pins(page).first().press('Enter');
	await restingPlace(card(page));
	await picture('selected');
	await button(walk, /night$/).click();
	await page.getByTestId('Hotels.details.name').waitFor();
	await back(walk);
	await card(page).waitFor();

	const before = north();
	await page.mouse.move(200, 300);
	await page.mouse.down();
	// Dragging the map down brings what lies further north into view, so the northern edge has to
	// grow. Moving in steps makes it a drag rather than a jump.
	await page.mouse.move(200, 400, { steps: 5 });
	await page.mouse.up();
	await until(async () => north() > before);
	assert.equal(await card(page).count(), 1, 'A move leaves the card where it is');
	await page.mouse.wheel(0, 900);
	await card(page).waitFor({ state: 'detached' });
	await pins(page).first().waitFor();

	// The simulated location is New York.
	await button(walk, 'Location').click();
	// Latitude 42 lies between the two cities: New York is south of it, at about 40.7, and Boston
	// north of it, at about 42.4. The second tap has to lead back to Boston.
	await until(async () => north() < 42);
	await page.getByRole('button', { name: 'Hotels', exact: true }).click();
	await until(async () => north() > 42);
});

journey('A hotel map says when no hotel passes the filters', async (walk) => {
	const { page } = walk;
	await openMap(page);
	await page.locator('[data-testid^="filter-hotelName-"]').click();
	const name = page.getByRole('textbox', { name: 'Hotel Name' });
	await typeInto(name, 'no such hotel');
	// The same as a tap on "Done".
	await name.press('Enter');
	await page.getByText('No hotels found.').waitFor();
	await button(walk, 'Reset filters').click();
	await pins(page).first().waitFor();
});

journey('Hotels that the map has found although the search fails', async (walk) => {
	const { page, picture, complaints } = walk;
	await openMap(page);
	const search = '**/hotel_search.php*';
	let fail = () => {};
	// Holds back the reply of the list's search until `fail` is called. Meanwhile the map can show
	// its pins, which come from another request.
	const mayFail = new Promise<void>((resolve) => {
		fail = resolve;
	});
	await page.route(search, async (route) => {
		await mayFail;
		await route.fulfill({ status: 504 });
	});
	const dates = page.getByTestId('Flights.navigation.label.date');
	await dates.click();
	const week = await pickWeek(walk);
	// The pins of the last search disappear together with its dates.
	await dates.filter({ hasText: week }).waitFor();
	// These pins belong to the new dates, and they have to appear while the list's search is still
	// unanswered.
	await pins(page).first().waitFor();
	fail();
	const retry = button(walk, 'Retry');
	await retry.waitFor();
	await page.getByTestId('Hotels.toggleViewType').click();
	await page.getByText('See available rooms').first().waitFor();
	await picture('list');
	// Has to come before the tap on "Retry", or the new attempt would fail as well.
	await page.unroute(search);
	await retry.click();
	await retry.waitFor({ state: 'detached' });
	await page.getByText('See available rooms').first().waitFor();
	// Complaints are joined with commas and the pattern allows none, so there must be exactly one,
	// with a 504.
	assert.match(complaints.splice(0).join(), /^[^,]*504[^,]*$/);
});

journey(
	'Hotels beside the map',
	async ({ page, picture }) => {
		await openMap(page, '?isTablet=true');
		const pin = pins(page).last();
		// The pin's label starts with the hotel's name, up to the first comma. The list beside the
		// map has to show that hotel.
		const name = (await pin.getAttribute('aria-label'))?.split(',')[0] ?? '';
		await pin.press('Enter');
		await page.getByText(name, { exact: true }).filter({ visible: true }).waitFor();
		// On a tablet the list shows the selected hotel, so the map has no card of its own.
		assert.equal(await card(page).count(), 0);
		await picture('list and map');
	},
	{ viewport: tablet },
);
