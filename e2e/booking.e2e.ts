/*
 * Follows a chosen flight to whatever takes over the booking: a partner's page in a frame, the
 * app's own checkout, a list of partners, or steps that end at the airline. The code passed to
 * book leads to a different one of these for AA, UA and F9. The partner's page is reached through
 * one shared helper, and the warnings before it are clicked away by another.
 */
import assert from 'node:assert/strict';
import { journey, type Walk } from './journey';
import { tablet } from './screenSizes';
import { button } from './steps';
import { book, flightCells, searchFlights } from './trips';

/** The partner's page, which opens over the app. */
const partnerPage = ({ page }: Walk) => page.frameLocator('iframe');

async function acceptWarnings(walk: Walk) {
	const proceed = button(walk, 'Proceed');
	const next = button(walk, 'Next');
	// Waits for either button, because the count below answers at once and would be 0 for both
	// while nothing is rendered.
	await next.or(proceed).first().waitFor();
	// The number of notes may vary. If Proceed appears with the third one, Next is clicked twice;
	// if it is there from the start, not at all.
	while ((await proceed.count()) === 0) await next.click();
	await walk.page.getByText('I have read and understood these notes.').click();
	await walk.picture('warnings');
	await proceed.click();
}

journey('From a search to a partner', async (walk) => {
	const { page, picture, journal } = walk;
	await searchFlights(walk, 'Delta');
	// The s flag lets the dot match line breaks, so the two words may stand on different lines of
	// the cell.
	await flightCells(walk)
		.filter({ hasText: /tarvolining.*Delta/s })
		.first()
		.click();
	// Without this wait, the second cell could still be taken from the list of departures.
	await page.getByText('Choose returning flight').waitFor();
	// The first cell is the chosen departure.
	await flightCells(walk).nth(1).click();
	const bookDeparting = button(walk, /^Book Departing/);
	await bookDeparting.waitFor();
	await picture('itinerary');
	await bookDeparting.click();

	await acceptWarnings(walk);
	await partnerPage(walk).getByRole('heading', { name: 'Paper Plane' }).waitFor();
	await picture('partner');
	const events = (await journal('analytics', 'logEvent')).map(({ args }) => args.name);
	// The whole way to the partner counts as one checkout, however many screens it has.
	assert.equal(events.filter((name) => name === 'begin_checkout').length, 1);
});

journey('Booking in the app, and by a link', async (walk) => {
	const { page, picture } = walk;
	// Awaited only after the booking has started, since the response can arrive while book is
	// still running.
	const session = page.waitForResponse(/book\.php/);
	await book(walk, 'AA');
	// This value becomes the last part of the link below, which has to open the same booking
	// again.
	const { tiny } = await (await session).json();
	const checkout = page.getByText('Traveler Information');
	await checkout.waitFor();
	await picture('checkout');
	await button(walk, 'Back').last().click();
	await button(walk, 'Book Now').waitFor();

	await page.goto(`/flights/book/${tiny}`);
	await checkout.waitFor();
	await page.goto('/flights/book/stale');
	await page.getByText('This booking is no longer available.').waitFor();
	await picture('stale link');
});

journey('Booking from a list of partners', async (walk) => {
	await book(walk, 'UA');
	await walk.page.getByText('Booking Links').waitFor();
	await walk.picture('partners');
	await button(walk, 'Book Now').last().click();
	await partnerPage(walk).getByRole('heading', { name: 'Wayfarer Desk' }).waitFor();
});

journey('Booking step by step', async (walk) => {
	await book(walk, 'F9');
	await walk.page.getByText('Search for flights with the following criteria').waitFor();
	await walk.picture('steps');
	// The popup is awaited from before the click, or its event could pass unnoticed.
	const outside = walk.page.waitForEvent('popup');
	await button(walk, 'Book Now').last().click();
	await (await outside).getByRole('heading', { name: 'The airline' }).waitFor();
});

journey('Booking when the list of partners fails to load', async (walk) => {
	await walk.setFaults([{ file: 'flights_view.php', status: 500 }]);
	await book(walk, 'UA');
	// The same partner as in the first journey: without a list to choose from, the booking still
	// goes on.
	await partnerPage(walk).getByRole('heading', { name: 'Paper Plane' }).waitFor();
	assert.match(walk.complaints.splice(0).join(), /500/);
});

journey(
	'Booking on a tablet',
	async (walk) => {
		await book(walk, 'UA', '&isTablet=true');
		await walk.page.getByText('Booking Links').waitFor();
		await walk.picture('partners');
		await button(walk, 'Close').last().click();
		await button(walk, 'Book Now').waitFor();
	},
	{ viewport: tablet },
);
