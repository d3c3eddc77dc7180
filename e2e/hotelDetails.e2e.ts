/*
 * Opens single hotels and checks their rooms, prices, photos and map. Requests to the backend are
 * recorded and compared with what the address or the form asked for. The counts and names expected
 * here belong to particular demo hotels, so another hotel in the address needs other numbers.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './journey';
import { addRoom, button, drag, inDays, listenToRequests, pickWeek, until } from './steps';

// Has one type of room with two rates, and a fee paid at the hotel.
const hotel = `/hotel/8000494800002/hotel-market-court/${inDays(60)}/${inDays(63)}?rooms=2&adults=3`;

const reserveButtons = (page: Page) => page.getByRole('button', { name: 'Reserve' });

journey('A hotel and its rooms', async (walk) => {
	const { page, picture } = walk;
	const questions = listenToRequests(page, 'hotel_detail.php');
	await page.goto(hotel);
	await page.getByTestId('Hotels.details.name').filter({ hasText: 'Hotel Market Court' }).waitFor();
	await picture('hotel');
	// The first request has to carry the address's 2 rooms and 3 adults. Children aren't in the
	// address, so they are sent as 0.
	assert.deepEqual(
		['num_rooms', 'numAdults', 'numChildren'].map((name) => questions[0]?.get(name)),
		['2', '3', '0'],
	);

	await button(walk, 'Show More Rooms').click();
	// One rate is shown at first, and the button adds the second of this hotel's only type of
	// room.
	await until(async () => (await reserveButtons(page).count()) === 2);
	await button(walk, /total$/)
		.first()
		.click();
	// Three nights lie between day 60 and day 63, and two rooms come from the address.
	await page.getByText(/× 3 nights × 2 rooms/).waitFor();
	await page.getByText(/Due at Hotel/).waitFor();
	await picture('price breakdown');
	await button(walk, 'Done').click();

	await button(walk, 'Show More Reviews').click();
	await picture('rooms and reviews');

	// Another stay resets the number of rooms, and selects the cheapest rate.
	await button(walk, /^Rooms & Guests/).click();
	await addRoom(walk);
	await button(walk, 'Done').click();
	// The rooms on the page are for the last stay.
	await until(async () => (await reserveButtons(page).count()) === 0);
	await button(walk, /^Check in/).click();
	await pickWeek(walk);
	await button(walk, 'Search').click();
	// One room was added to the two of the address. Polled, because the request follows the tap a
	// little later.
	await until(async () => questions.at(-1)?.get('num_rooms') === '3');
	await button(walk, 'Show More Rooms').waitFor();
	// The new stay has folded the list again, so a single rate is left.
	assert.equal(await reserveButtons(page).count(), 1);

	await button(walk, 'More Details').click();
	await page.getByText('Cancellation Policy').waitFor();
	await picture('room');
	await reserveButtons(page).last().click();
	await page.getByText('Guest Information').waitFor();
});

journey('A hotel that fails to load at first', async (walk) => {
	const { page, setFaults, complaints } = walk;
	const questions = listenToRequests(page, 'hotel_detail.php');
	await page.goto('/');
	await setFaults([{ file: 'hotel_detail.php', reply: { success: false }, times: 4 }]);
	await page.goto(hotel);
	await button(walk, 'Retry').click();
	await reserveButtons(page).first().waitFor();
	// Four replies report a failure and the fifth succeeds. Five requests in all mean that nothing
	// is asked again after the success.
	assert.equal(questions.length, 5);
	assert.deepEqual(complaints, []);
});

journey("A hotel's photos and its place on the map", async (walk) => {
	const { page, picture } = walk;
	const gallery = page.getByTestId('Hotels.details.photoGallery.list');
	// Waits from before the page opens, to catch the very first photo that is requested. It has to
	// be number 1 of the 13.
	const firstPhoto = page.waitForRequest(/05\/\d+\.jpg$/);
	// Replaces only the first match, which is the end of the hotel's number. The dates stay as
	// they are, even if one of them ends in 02.
	await page.goto(hotel.replace('02/', '05/'));
	await button(walk, '1 / 13').waitFor();
	assert.match((await firstPhoto).url(), /\/1\.jpg$/);
	await drag(page, [300, 150], [60, 150]);
	await button(walk, '2 / 13').click();
	await gallery.waitFor();
	await drag(page, [300, 400], [60, 400]);
	await page.getByText('3 / 13', { exact: true }).waitFor();

	const size = () => gallery.locator('img').nth(1).boundingBox();
	const width = (await size())?.width ?? 0;
	await page.mouse.dblclick(200, 400);
	// Double tapping enlarges the photo to about twice its width. With a width of 400 it has to
	// pass 760, which leaves room for rounding.
	await until(async () => ((await size())?.width ?? 0) > 1.9 * width);
	await drag(page, [300, 400], [60, 400]);
	await picture('zoomed photo');
	// In an enlarged photo, the same drag that turned the page before moves the photo instead, so
	// the counter stays at 3.
	await page.getByText('3 / 13', { exact: true }).waitFor();
	await page.mouse.dblclick(200, 400);
	await until(async () => (await size())?.width === width);

	// Dragging down closes the gallery. The hotel's page then shows the photo that was open last,
	// not the one tapped.
	await drag(page, [200, 300], [200, 600]);
	await gallery.waitFor({ state: 'detached' });
	await button(walk, '3 / 13').waitFor();

	await button(walk, /^148 Lighthouse Park/).click();
	await page.getByRole('img', { name: 'Grand Bellavento Lighthouse Park' }).waitFor();
	await picture('map');
	await button(walk, 'Close').last().click();
	await page.getByTestId('Map.view').waitFor({ state: 'detached' });
});
