/*
 * Books a rental car from the search form to the confirmation, then opens the reservation by its
 * address and cancels it. The console is recorded from the start, and scripts are blocked from the
 * driver's form until the confirmation is shown. The trip number read there is what leads back to
 * the reservation.
 */
import assert from 'node:assert/strict';
import {
	bookNow,
	describeContact,
	findAddress,
	loseScripts,
	next,
	typeCard,
	watchCard,
} from './checkoutForms';
import { journey, type Walk } from './journey';
import { back, button, pickPlace, readScreen, typeInto } from './steps';

async function describeDriver(walk: Walk) {
	const { page } = walk;
	await typeInto(page.getByLabel('First Name'), 'Ada');
	await typeInto(page.getByLabel('Last Name'), 'Lovelace');
	await button(walk, /Date of Birth/).click();
	// Accepts the date that the picker opens with, as no particular birthday matters here.
	await button(walk, 'OK').click();
	await describeContact(walk);
	await next(walk);
}

const tripNumber = ({ page }: Walk) => page.getByText('Trip Number:');

journey('From the car form to a cancelled booking', async (walk) => {
	const { page, picture } = walk;
	// Has to come before the card is typed, because messages logged earlier aren't recorded.
	const assertForgotten = watchCard(walk);
	await page.goto('/');
	await page.getByTestId('Tabs.Search').click();
	await button(walk, 'Cars').click();
	await button(walk, 'Pick-up Location').click();
	await pickPlace(walk, 'boston', 'Logan');
	await button(walk, 'Search Cars').click();
	await readScreen(walk);
	await button(walk, 'Pay Now').first().click();

	// From here on, each step has to work with the scripts that are already loaded.
	const findScripts = await loseScripts(walk);
	await describeDriver(walk);
	const addSeat = button(walk, /^\+ /).first();
	// Three seats are the limit: the button must be disabled after the third click.
	for (let seats = 0; seats < 3; seats++) await addSeat.click();
	assert.ok(await addSeat.isDisabled());
	await page.getByRole('checkbox', { name: 'Navigation System' }).click();
	await picture('special requests');
	await next(walk);
	await typeCard(walk, 'Ada Lovelace');
	await findAddress(walk);
	await next(walk);
	await page.getByRole('link', { name: 'Booking Conditions' }).click();
	await page.getByText('CAFÉ AT THE DESK').waitFor();
	await picture('conditions');
	await page.getByTestId('Cars.booking.conditions.button.close').click();
	await picture('last step');
	await button(walk, 'View').click();
	await button(walk, 'Taxes and fees').click();
	await picture('charges');
	await button(walk, 'OK').click();
	await back(walk);
	await bookNow(walk);

	await tripNumber(walk).waitFor();
	// The navigation to the reservation below loads the app anew, which needs its scripts again.
	await findScripts();
	await picture('confirmation');
	// Reads the request cache of the open page, so it has to run before that page is replaced.
	await assertForgotten();
	// The number stands in the element after its label.
	const reference = await tripNumber(walk).locator('xpath=following-sibling::*').innerText();
	await button(walk, 'Close').last().click();
	await page.getByTestId('Cars.list').waitFor();
	// The checkout has to be gone from the document, not just covered by the list.
	assert.equal(await page.getByText('Driver Information').count(), 0);

	await page.goto(`/car/reservation/ada@example.com/${reference}`);
	await button(walk, 'Cancel Reservation').click();
	await button(walk, 'Yes').click();
	await page.getByRole('heading', { name: 'Cancelled' }).waitFor();
	assert.equal(await button(walk, 'Cancel Reservation').count(), 0);
});
