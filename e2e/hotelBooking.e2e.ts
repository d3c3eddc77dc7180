import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { bookNow, describeContact, findAddress, next, typeCard, watchCard } from './checkoutForms';
import { journey, type Walk } from './journey';
import { button, inDays, pickWeek } from './steps';

async function describeGuest(walk: Walk) {
	const { page } = walk;
	await page.getByLabel('First Name').fill('Ada');
	await page.getByLabel('Last Name').fill('Lovelace');
	await describeContact(walk);
	await next(walk);
}

/** What the charge summary says in the row with this title. */
const amountOf = (page: Page, title: string) =>
	page.getByText(title, { exact: true }).last().locator('xpath=following-sibling::*').innerText();

const tripNumber = ({ page }: Walk) => page.getByText('Trip Number:');

journey('From the hotel form to a cancelled reservation', async (walk) => {
	const { page, picture } = walk;
	const assertForgotten = watchCard(walk);
	await page.goto('/');
	await page.getByTestId('Tabs.Search').click();
	await button(walk, 'Hotels').click();
	await button(walk, /^Select dates/).click();
	await pickWeek(walk);
	await button(walk, 'Search Hotels').click();
	// Its cheapest room is one of our own, and can be cancelled.
	await page.locator('[data-testid^="filter-hotelName-"]').click();
	await page.getByRole('textbox', { name: 'Hotel Name' }).fill('Station Bridge Lodge');
	await button(walk, 'Done').click();
	await page.getByTestId('filter-hotelName-selected').waitFor();
	await page.getByText('See available rooms').filter({ visible: true }).click();
	await button(walk, 'Reserve').first().click();
	await describeGuest(walk);

	await button(walk, 'Enter your promo code here').click();
	await page.getByLabel('Promo Code').fill('SAVE30');
	await button(walk, 'Apply').click();
	await button(walk, 'Remove').waitFor();
	await typeCard(walk, 'Ada Lovelace');
	await findAddress(walk);
	await picture('payment');
	// The code counts once, however often the step is left.
	await button(walk, 'Change').click();
	await next(walk);
	await button(walk, 'Remove').waitFor();
	await button(walk, 'View').click();
	await page.getByText('Promo Code (').waitFor();
	const total = await amountOf(page, 'Total Charges');
	await picture('charges');
	await button(walk, 'Back').last().click();
	assert.equal(await bookNow(walk), total);

	await tripNumber(walk).waitFor();
	await button(walk, 'Dismiss').click();
	assert.equal(await amountOf(page, 'Total Charges'), total);
	await picture('confirmation');
	await assertForgotten();

	await button(walk, 'Cancel Reservation').click();
	await button(walk, 'OK').click();
	await page.getByRole('heading', { name: 'Cancelled' }).waitFor();
	assert.equal(await button(walk, 'Cancel Reservation').count(), 0);
	await picture('cancelled');
	await button(walk, 'Close').last().click();
	await button(walk, 'Reserve').first().waitFor();
	assert.equal(await page.getByText('Payment Information').count(), 0);
});

journey('A room that is booked without an answer', async (walk) => {
	const { page, picture, complaints, setFaults } = walk;
	await page.goto(`/hotel/8000494800001/station-bridge-lodge/${inDays(60)}/${inDays(63)}`);
	await button(walk, 'Reserve').first().click();
	await describeGuest(walk);
	await typeCard(walk, 'Ada Lost');
	await findAddress(walk);
	await bookNow(walk);
	await button(walk, /^OK$/).click();

	// A tap that comes sooner counts as part of the first.
	await page.waitForTimeout(1000);
	// A second try leads to the same booking, which can't be shown now.
	await setFaults([{ file: 'hotel_reservation.php', status: 500 }]);
	const booking = page.waitForResponse(
		(response) =>
			/stripe_payment_intent/.test(response.request().postData() ?? '') && response.ok(),
	);
	await button(walk, /^Book now for/).click();
	const { itinerary } = await (await booking).json();
	await page.getByText('We could not load your hotel reservation').waitFor();
	await button(walk, /^OK$/).click();
	await button(walk, 'Reserve').first().waitFor();
	assert.equal(await page.getByText('Payment Information').count(), 0);
	assert.match(complaints.splice(0).join(), /504.*500/);

	await setFaults([]);
	await page.goto(`/hotel/reservation?email=ada%40example.com#trip-number=${itinerary.id}`);
	await tripNumber(walk).waitFor();
	await picture('later');
});
