/*
 * Books hotel rooms through the checkout forms, once up to a cancellation and once with a reply
 * that gets lost. Guest details come first, then the card and the address, then the booking
 * itself. The first journey compares the total at each stage, while the second records the payment
 * requests to see that a repeated attempt doesn't pay again. Both use the same helper for the
 * guest, which also tests an impatient double tap.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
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
import { button, inDays, pickWeek, restingPlace, typeInto } from './steps';

/** Taps twice quickly: the second tap reaches the content that follows. */
async function tapTwice(walk: Walk, name: string) {
	await button(walk, name).scrollIntoViewIfNeeded();
	// The place is measured once, before the first tap, because the button may be gone at the
	// second. Both taps hit the same point, 130 milliseconds apart, a little inside the button's
	// corner.
	const { x, y } = await restingPlace(button(walk, name));
	for (const pause of [130, 0]) {
		await walk.page.touchscreen.tap(x + 50, y + 20);
		await walk.page.waitForTimeout(pause);
	}
}

/** What the focus leads screen readers to, after the control that had it has disappeared. */
const focusedTitle = ({ page }: Walk, name: string) =>
	page.getByRole('heading', { name }).and(page.locator(':focus'));

async function describeGuest(walk: Walk) {
	const { page } = walk;
	await typeInto(page.getByLabel('First Name'), 'Ada');
	await typeInto(page.getByLabel('Last Name'), 'Lovelace');
	await describeContact(walk);
	await tapTwice(walk, 'Continue');
	await page.getByLabel('Name on Card').waitFor();
	// The second tap lands on the payment step. It must not have put the focus in a field there; a
	// heading may have it.
	assert.equal(await page.locator(':focus:not([role=heading])').count(), 0);
}

/** The value in the charge summary's row with this title. */
const amountOf = (page: Page, title: string) =>
	page.getByText(title, { exact: true }).last().locator('xpath=following-sibling::*').innerText();

const tripNumber = ({ page }: Walk) => page.getByText('Trip Number:', { exact: true });

journey('From the hotel form to a cancelled reservation', async (walk) => {
	const { page, picture } = walk;
	// Starts before any card details are typed, and the function it returns is called after the
	// confirmation, so the whole payment lies in between.
	const assertForgotten = watchCard(walk);
	await page.goto('/');
	await page.getByTestId('Tabs.Search').click();
	await button(walk, 'Hotels').click();
	await button(walk, /^Select dates/).click();
	await pickWeek(walk);
	await button(walk, 'Search Hotels').click();
	// Its cheapest room is sold by the app itself, and refundable.
	await page.locator('[data-testid^="filter-hotelName-"]').click();
	await typeInto(page.getByRole('textbox', { name: 'Hotel Name' }), 'Station Bridge Lodge');
	await button(walk, 'Done').click();
	await page.getByTestId('filter-hotelName-selected').waitFor();
	await page.getByText('See available rooms').filter({ visible: true }).click();
	await button(walk, 'Reserve').first().click();
	const findScripts = await loseScripts(walk);
	await describeGuest(walk);

	await button(walk, 'Enter your promo code here').click();
	await typeInto(page.getByLabel('Promo Code'), 'SAVE30');
	await button(walk, 'Apply').click();
	await button(walk, 'Remove').waitFor();
	await typeCard(walk, 'Ada Lovelace');
	await findAddress(walk);
	await picture('payment');
	// The promo code is applied only once, however often the step is reopened.
	await button(walk, 'Change').click();
	await next(walk);
	await focusedTitle(walk, 'Payment Information').waitFor();
	await button(walk, 'Remove').waitFor();
	await button(walk, 'View').click();
	await page.getByText('Promo Code (').waitFor();
	// Read with the promo code applied. The amount on the booking button and the one on the
	// confirmation are both compared with it.
	const total = await amountOf(page, 'Total Charges');
	await picture('charges');
	await button(walk, 'Back').last().click();
	assert.equal(await bookNow(walk), total);

	await focusedTitle(walk, 'Thank you for booking with Tarvolin!').waitFor();
	await findScripts();
	await button(walk, 'Dismiss').click();
	assert.equal(await amountOf(page, 'Total Charges'), total);
	await picture('confirmation');
	await assertForgotten();

	await button(walk, 'Cancel Reservation').click();
	await button(walk, 'Yes').click();
	await page.getByRole('heading', { name: 'Cancelled' }).waitFor();
	assert.equal(await button(walk, 'Cancel Reservation').count(), 0);
	await picture('cancelled');
	await button(walk, 'Close').last().click();
	await button(walk, 'Reserve').first().waitFor();
	// Closing the cancelled reservation leads back to the rooms, and the payment form must not
	// remain underneath.
	assert.equal(await page.getByText('Payment Information').count(), 0);
});

journey('A booked room whose reply is lost', async (walk) => {
	const { page, picture, complaints, setFaults } = walk;
	await page.goto(`/hotel/8000494800001/station-bridge-lodge/${inDays(60)}/${inDays(63)}`);
	await button(walk, 'Reserve').first().click();
	await describeGuest(walk);
	await typeCard(walk, 'Ada Lost');
	await findAddress(walk);
	// Collects method and body of the requests that name the payment, starting before the first
	// attempt so that both attempts are in it.
	const paid: unknown[] = [];
	page.on('request', (request) => {
		const data = request.postData();
		if (data?.includes('stripe_payment_intent')) paid.push([request.method(), data]);
	});
	const doubt = page.getByText('It is possible that the reservation went through');
	await bookNow(walk);
	await doubt.waitFor();
	await button(walk, /^OK$/).click();

	// The payment has been made, so nothing may change its amount.
	await button(walk, 'Enter your promo code here').click();
	assert.equal(await page.getByLabel('Promo Code').isEditable(), false);
	assert.ok(await page.getByRole('tab', { name: 'Use Rewards' }).isDisabled());
	// An earlier tap would count as part of the first.
	await page.waitForTimeout(1000);
	// A second attempt finds the same booking, whose details can't load now.
	await setFaults([{ file: 'hotel_reservation.php', status: 500 }]);
	// Waits from before the tap, as the reply could otherwise come too early to be seen. It is
	// awaited only after the question has been answered. Failed replies don't count, so this is
	// the one that carries the itinerary.
	const booking = page.waitForResponse(
		(response) =>
			/stripe_payment_intent/.test(response.request().postData() ?? '') && response.ok(),
	);
	await button(walk, /^Book now for/).click();
	await restingPlace(doubt);
	await picture('question');
	// Differs from the button before it, whose name goes on with "for" and the amount. This one
	// answers the question.
	await button(walk, /^Book Now$/).click();
	const { itinerary } = await (await booking).json();
	await page.getByText('We could not load your hotel reservation').waitFor();
	await button(walk, /^OK$/).click();
	await page.getByText(String(itinerary.id), { exact: true }).waitFor();
	// Takes the complaints out of the list while reading them. A 504 has to come before the 500
	// that was set for the reservation's details.
	assert.match(complaints.splice(0).join(), /504.*500/);
	// There was no second payment, and no refund.
	assert.equal(paid.length, 2);
	// The same method and body mean that the second attempt repeats the first instead of starting
	// a new payment.
	assert.deepEqual(paid[1], paid[0]);

	// The fault has no limit on its number of uses, so it would also stop the reservation from
	// opening below.
	await setFaults([]);
	await page.goto(`/hotel/reservation?email=ada%40example.com#trip-number=${itinerary.id}`);
	await tripNumber(walk).waitFor();
	await picture('later');
});
