import assert from 'node:assert/strict';
import { placeOf } from '../demo/data/places';
import { findJourneys } from '../demo/flights/findJourneys';
import { firstLeg, isHiddenCity } from '../demo/flights/Journey';
import { journey, type Walk } from './journey';
import { tablet } from './screenSizes';
import { button, inDays, pickPlace, pickWeek } from './steps';

/** Those that can be tapped. */
const flights = ({ page }: Walk) =>
	page.locator('[data-testid="Flights.cell"]:not([aria-hidden=true])');

/** The page that lies over the app. */
const partnerPage = ({ page }: Walk) => page.frameLocator('iframe');

async function acceptWarnings(walk: Walk) {
	const proceed = button(walk, 'Proceed');
	const next = button(walk, 'Next');
	await next.or(proceed).first().waitFor();
	while ((await proceed.count()) === 0) await next.click();
	await walk.page.getByText('I have read and understood these notes.').click();
	await walk.picture('warnings');
	await proceed.click();
}

journey('From a search to a partner', async (walk) => {
	const { page, picture, journal } = walk;
	await page.goto('/');
	await page.getByTestId('Tabs.Search').click();
	await page.getByTestId('Search.source').click();
	await pickPlace(walk, 'new york', 'NYC');
	await page.getByTestId('Search.destination').click();
	await pickPlace(walk, 'los ang', 'LAX');
	await button(walk, 'Select dates').click();
	await pickWeek(walk);
	await button(walk, 'Search Flights').click();
	await button(walk, 'No thanks, another time!').click();

	await page.getByText('Prediction: ').waitFor();
	await button(walk, 'Airlines').click();
	await button(walk, /^Delta.*only$/).click();
	await button(walk, 'Done').click();
	await flights(walk)
		.filter({ hasText: /tarvolining.*Delta/s })
		.first()
		.click();
	await page.getByText('Choose returning flight').waitFor();
	// The first is the chosen departure.
	await flights(walk).nth(1).click();
	const bookDeparting = button(walk, /^Book Departing/);
	await bookDeparting.waitFor();
	await picture('itinerary');
	await bookDeparting.click();

	await acceptWarnings(walk);
	await partnerPage(walk).getByRole('heading', { name: 'Paper Plane' }).waitFor();
	await picture('partner');
	const events = (await journal('analytics', 'logEvent')).map(({ args }) => args.name);
	assert.equal(events.filter((name) => name === 'begin_checkout').length, 1);
});

const day = inDays(40);

/** Taps "Book Now" on a trip that begins with this airline. Who sells it depends on the airline. */
async function book(walk: Walk, airline: string, more = '') {
	const [from, to] = await Promise.all([placeOf('NYC'), placeOf('LAX')]);
	const found = await findJourneys(from?.airports ?? [], to?.airports ?? [], day);
	const trip = found.find(
		({ journey }) =>
			firstLeg(journey).airline === airline && !isHiddenCity(journey) && !journey.secondTicketFrom,
	);
	const code = trip?.journey.legs.map(({ airline, number }) => `${airline}${number}`).join('-');
	await walk.page.goto(`/flights/NYC/LAX/${day}?pushPermission=authorized${more}#trip=${code}`);
	await button(walk, 'Book Now').click();
}

journey('Booking in the app, and by a link', async (walk) => {
	const { page, picture } = walk;
	const session = page.waitForResponse(/book\.php/);
	await book(walk, 'AA');
	const { tiny } = await (await session).json();
	const checkout = page.getByTestId('Placeholder.FlightsBook');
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

journey('Paying by card', async (walk) => {
	const { page, picture } = walk;
	await book(walk, 'AA');
	await page.getByLabel('First Name').fill('Ada');
	await page.getByLabel('Last Name').fill('Lovelace');
	await button(walk, /Date of Birth/).click();
	await button(walk, 'OK').click();
	await page.getByRole('combobox', { name: 'Gender' }).selectOption('Female');
	await page.getByLabel('Email Address', { exact: true }).fill('ada@example.com');
	await page.getByLabel('Confirm Email Address').fill('ada@example.com');
	await page.getByLabel('Phone Number').fill('+1 212 555 0100');
	await button(walk, 'Continue').click();

	// As fast as keys can follow each other: none may be lost, and the fields take turns by themselves.
	await page.getByLabel('Name on Card').click();
	await page.keyboard.type('Ada Lovelace');
	await page.keyboard.press('Enter');
	await page.keyboard.type('40128888888818811299123');
	const shown = ['Card Number', 'Expiration Date MM', 'Expiration Date YY', 'Security Code'];
	assert.deepEqual(await Promise.all(shown.map((name) => page.getByLabel(name).inputValue())), [
		'4012 8888 8888 1881',
		'12',
		'99',
		'123',
	]);
	await page.getByTestId('FlightsBook.payment.expand').click();
	await page.getByLabel('Street address').click();
	await page.keyboard.type('12 Harbor Street');
	await button(walk, 'Billing Address').click();
	await page.getByLabel('Search for Address').fill('10 Main St');
	await picture('address search');
	await button(walk, /Toronto/).click();
	await page.getByRole('combobox', { name: 'Province' }).waitFor();
	await picture('card');

	// The forms keep what they hold while another step is open.
	await button(walk, 'Change').click();
	await page.getByLabel('Middle Name').fill('King');
	await button(walk, 'Continue').click();
	await button(walk, /^Book now for/).click();
	await page.getByText('Booking a flight here is on its way.').waitFor();

	const stored = await page.evaluate(() =>
		JSON.stringify([localStorage, sessionStorage, device.journal.read(), location.href]),
	);
	assert.doesNotMatch(stored, /8888/);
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
	const outside = walk.page.waitForEvent('popup');
	await button(walk, 'Book Now').last().click();
	await (await outside).getByRole('heading', { name: 'The airline' }).waitFor();
});

journey('Booking when nobody answers', async (walk) => {
	await book(walk, 'WS');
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
