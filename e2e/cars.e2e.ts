/*
 * Exercises the list of rental cars: its filters, its map and the start of a booking, then changes
 * to the time, dates and place of the search. Both journeys start from the same New York address.
 * The second reads the fields of each request to car_search.php, to show that one change keeps the
 * values set by those before it.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './journey';
import { back, button, inDays, listenToRequests, pickPlace, pickWeek, until } from './steps';

/**
 * Pick-up and drop-off each take a city, a code, a day and a time. The time 1000 is sent as 10:00,
 * as the last check of the second journey shows.
 */
const newYork = `/cars/new-york/nyc/${inDays(60)}/1000/new-york/nyc/${inDays(67)}/1000`;

/**
 * Matches only the start of the test id, so the chip is found whatever the id ends with.
 */
const chip = (page: Page, key: string) => page.locator(`[data-testid^="filter-${key}-"]`);
const header = (page: Page, part: string) => page.getByTestId(`Cars.navigation.header.${part}`);
/**
 * Returns what is rendered right now without waiting, so callers poll it.
 */
const names = (page: Page) => page.getByTestId('Cars.card.name').allInnerTexts();

journey('Rental cars', async (walk) => {
	const { page, picture, journal } = walk;
	await page.goto(newYork);
	await page.getByTestId('Cars.list').waitFor();
	await picture('list');

	await chip(page, 'carType').click();
	await button(walk, 'SUVs').click();
	await page.getByRole('checkbox', { name: 'Small SUV' }).click();
	await picture('car types');
	await button(walk, 'Done').click();
	await chip(page, 'all').click();
	await page.getByRole('radio', { name: 'Car Type' }).click();
	// Without exact, Playwright accepts a part of a name in any case, and a short one like Cars
	// could match several boxes.
	for (const type of ['Cars', 'Pickup trucks', 'Vans', 'Electric']) {
		await page.getByRole('checkbox', { name: type, exact: true }).click();
	}
	await picture('all filters');
	await button(walk, 'Done').click();
	// The first card tells whether the filters apply: a Suburban with them, a Fiat 500 once they
	// are reset.
	await until(async () => (await names(page))[0] === 'Chevrolet Suburban');
	await button(walk, 'Reset filters').click();
	await until(async () => (await names(page))[0] === 'Fiat 500');

	await page.getByTestId('Cars.card.pickup').first().click();
	// Makes the hand-over to another app fail, so that the message about it can be checked.
	await page.evaluate(() => device.settings.set({ failing: ['otherApps'] }));
	await button(walk, 'Directions').click();
	await page.getByText('otherApps was told to fail').waitFor();
	await button(walk, 'OK').click();
	await picture('map');
	await page.getByTestId('Cars.navigation.button.close').click();

	await button(walk, 'Pay Later').first().click();
	await page.getByRole('heading', { name: 'Booking', exact: true }).waitFor();
	await back(walk);
	await page.getByTestId('Cars.list').waitFor();
	const events = (await journal('analytics', 'logEvent')).map(({ args }) => String(args.name));
	// Only the last two of these events belong to the tap on Pay Later; the order matters, too.
	const choice = events.filter((name) => /^(view|select)_item$/.test(name)).slice(-2);
	assert.deepEqual(choice, ['select_item', 'view_item']);
});

journey('Rental cars of another search', async (walk) => {
	const { page, picture, journal, setFaults, complaints } = walk;
	const searches = listenToRequests(page, 'car_search.php');
	const list = page.getByTestId('Cars.list');
	await page.goto(newYork);
	await list.waitFor();

	await header(page, 'pickupTimePicker').selectOption('02:30 pm');
	await until(async () => searches.at(-1)?.get('pickup[time]') === '14:30');
	await header(page, 'dropoffDate').click();
	// Opened from the drop-off date, yet the pick-up date has to follow, as a whole week is
	// chosen.
	const week = await pickWeek(walk);
	await header(page, 'pickupDate')
		.filter({ hasText: week.slice(0, 6) })
		.waitFor();
	await list.waitFor();

	await setFaults([{ file: 'car_search.php', status: 504, times: 1 }]);
	await header(page, 'pickup').click();
	await pickPlace(walk, 'boston', 'Logan');
	await picture('failed');
	await button(walk, 'Retry').click();
	await list.waitFor();
	// join puts a comma between entries, so a pattern without commas allows for one complaint
	// only.
	assert.match(complaints.splice(0).join(), /^[^,]*504[^,]*$/);
	// The first search, the new time, the new dates, the failed one for Boston, and its retry.
	assert.equal(searches.length, 5);
	// Only the pick-up place was changed last: the drop-off follows it, and both times stay.
	assert.deepEqual(
		['pickup[location]', 'dropoff[location]', 'pickup[time]', 'dropoff[time]'].map((name) =>
			searches.at(-1)?.get(name),
		),
		['bos', 'bos', '14:30', '10:00'],
	);

	await button(walk, 'Share').click();
	const shared = await until(async () => (await journal('shareSheet'))[0]);
	assert.match(String(shared.args.message), /^Great car deals in Logan International Airport/);
});
