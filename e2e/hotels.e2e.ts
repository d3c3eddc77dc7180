/*
 * Works through the list of hotels: its filters and order, a search left open until its dates have
 * passed, and changes of rooms, dates and city. What the app asks the backend is recorded and
 * checked next to what it shows. The demo data decides which names and filters appear, so the
 * addresses and the expectations belong together.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './journey';
import {
	addRoom,
	back,
	button,
	inDays,
	listenToRequests,
	pickPlace,
	pickWeek,
	typeInto,
	until,
} from './steps';

// Has more than a thousand hotels, and enough best deals for the list to start with them.
const newYork = `/hotels/800049480/new-york-city/${inDays(60)}/${inDays(63)}`;

const cards = (page: Page) => page.getByText('See available rooms').filter({ visible: true });
const chip = (page: Page, key: string) => page.locator(`[data-testid^="filter-${key}-"]`);

/** US dollars a night, from top to bottom. */
const nightlyPrices = async (page: Page) => {
	const labels = await page.getByText('per night').all();
	// The price isn't in the label itself but in the element around it. "$182 per night" gives
	// 182, and a block without a price gives NaN.
	const blocks = await Promise.all(labels.map((label) => label.locator('..').innerText()));
	return blocks.map((text) => Number(text.match(/\$(\d+)\s*per night/)?.[1]));
};

journey('Hotels as a list', async (walk) => {
	const { page, picture } = walk;
	await page.goto(newYork);
	await cards(page).first().waitFor();
	await page.getByTestId('filter-bestDealsOnly-selected').waitFor();
	await picture('best deals');
	await button(walk, 'Reset filters').click();
	await page.getByTestId('filter-bestDealsOnly-unselected').waitFor();

	await chip(page, 'sort').click();
	await page.getByRole('radio', { name: 'Price' }).click();
	await button(walk, 'Done').click();
	await page.getByText('Sort: Price').waitFor();
	await until(async () => {
		const prices = await nightlyPrices(page);
		// The first price is compared with 0, as nothing stands before it. A NaN fails the
		// comparison, so unfinished rows keep the wait going, as does a list with fewer than two
		// prices.
		return prices.length > 1 && prices.every((price, place) => price >= (prices[place - 1] ?? 0));
	});

	await chip(page, 'hotelName').click();
	await typeInto(page.getByRole('textbox', { name: 'Hotel Name' }), 'sunfold');
	await button(walk, 'Done').click();
	await page.getByTestId('filter-hotelName-selected').waitFor();
	// As many headings with the name as visible cards means that no other hotel is left in the
	// list.
	await until(
		async () =>
			(await page.getByRole('heading', { name: /^Sunfold/ }).count()) ===
			(await cards(page).count()),
	);
	await picture('filtered');

	await button(walk, /total$/)
		.first()
		.click();
	await page.getByText('Taxes & Fees').waitFor();
	// A line with a negative amount has to be part of the breakdown.
	await page.getByText(/^-\$/).waitFor();
	await picture('price breakdown');
	await button(walk, 'Done').click();

	await cards(page).first().click();
	await page.getByTestId('Hotels.details.name').waitFor();
	await back(walk);
	await cards(page).first().waitFor();
});

journey('Hotels left open for a month', async (walk) => {
	const { page } = walk;
	// Has to come before the page opens, so that the app uses this clock from its start.
	await page.clock.install();
	const searches = listenToRequests(page, 'hotel_search.php');
	const questions = listenToRequests(page, 'hotel_detail.php');
	let days = 0;
	const returnLater = async () => {
		days += 30;
		await page.evaluate(() => device.settings.set({ appState: 'background' }));
		// `Date.now()` is the real time of the test, not the page's. The days are therefore added
		// up: 30 at the first return and 60 at the second. The time changes while the app is in
		// the background, and the app can notice only on becoming active.
		await page.clock.setSystemTime(Date.now() + days * 86_400_000);
		await page.evaluate(() => device.settings.set({ appState: 'active' }));
	};
	// The day in New York may be the one before.
	const isCurrent = (asked?: URLSearchParams) => (asked?.get('checkin') ?? '') >= inDays(days - 1);

	// The stay begins in two days, so it has passed after the first thirty.
	await page.goto(`/hotels/800049480/new-york-city/${inDays(2)}/${inDays(4)}`);
	await cards(page).first().waitFor();
	await returnLater();
	await until(async () => isCurrent(searches.at(-1)));
	await cards(page).first().click();
	await button(walk, 'Reserve').first().waitFor();

	// What was chosen in the form stays, and still waits for its "Search".
	await button(walk, /^Rooms & Guests/).click();
	await addRoom(walk);
	await button(walk, 'Done').click();
	await button(walk, 'Search').waitFor();
	// Remembers how many requests there were, so that only those sent after the second return are
	// checked. Each of them has to ask for a current date.
	const asked = questions.length;
	await returnLater();
	await until(async () => questions.length > asked);
	assert.ok(questions.slice(asked).every(isCurrent));
	await button(walk, 'Search').click();
	// The room added to the form before the second return has to survive it: one room and one more
	// make 2.
	await until(async () => questions.at(-1)?.get('num_rooms') === '2');
	assert.ok(isCurrent(questions.at(-1)));
});

journey('Hotels of another search', async (walk) => {
	const { page, picture, setFaults, complaints } = walk;
	const searches = listenToRequests(page, 'hotel_search.php');
	await page.goto(newYork);
	await cards(page).first().waitFor();

	await button(walk, '1 room 2 guests').click();
	await addRoom(walk);
	await button(walk, 'Done').click();
	// Here the new number of rooms starts a search without a tap on "Search".
	await until(async () => searches.at(-1)?.get('num_rooms') === '2');

	await page.getByTestId('Flights.navigation.label.date').click();
	const week = await pickWeek(walk);
	await page.getByTestId('Flights.navigation.label.date').filter({ hasText: week }).waitFor();
	await cards(page).first().waitFor();

	// Only the next search fails, so "Retry" succeeds.
	await setFaults([{ file: 'hotel_search.php', status: 504, times: 1 }]);
	await page.getByTestId('Flights.navigation.label.fromAirport').click();
	await pickPlace(walk, 'boston', 'Boston');
	await button(walk, 'Retry').click();
	await cards(page).first().waitFor();
	// Exactly one complaint, as a comma would separate a second one.
	assert.match(complaints.splice(0).join(), /^[^,]*504[^,]*$/);
	await page
		.getByTestId('Flights.navigation.label.fromAirport')
		.filter({ hasText: 'Boston, MA' })
		.waitFor();
	// The first search, one each for rooms and dates, the failed one for Boston and its repetition
	// make five.
	assert.equal(searches.length, 5);
	// The added room is kept through the change of dates, the change of city and the failure.
	assert.equal(searches.at(-1)?.get('num_rooms'), '2');

	await button(walk, 'Map').click();
	await page.locator('[data-testid^="price-pin-"]').first().waitFor();
	// The list's cards must not stay visible behind the map.
	assert.equal(await cards(page).count(), 0);
	await picture('map');
	await button(walk, 'List').click();
	await cards(page).first().waitFor();
});
