/*
 * Takes flights through the app's own checkout, to a reservation or into a bank's question, a
 * higher price or a refused card. The helpers follow the order of the screens, and each expects
 * its step to be open. The three journeys with a troubled ending share fillIn and differ in the
 * name on the card. The first one also watches that the card leaves no trace.
 */
import assert from 'node:assert/strict';
import {
	bookNow,
	choose,
	describeContact,
	findAddress,
	loseScripts,
	next,
	typeCard,
	watchCard,
} from './checkoutForms';
import { journey, type Walk } from './journey';
import { button, clickInFrame, typeInto } from './steps';
import { flightCells, openCheckout, searchFlights } from './trips';

/**
 * Ends with Continue, so callers are on the following step when it returns and must not continue
 * once more for this one.
 */
async function describeTraveler(walk: Walk) {
	const { page } = walk;
	await typeInto(page.getByLabel('First Name'), 'Ada');
	await typeInto(page.getByLabel('Last Name'), 'Lovelace');
	await button(walk, /Date of Birth/).click();
	await button(walk, 'OK').click();
	await page.getByRole('combobox', { name: 'Gender' }).selectOption('Female');
	await describeContact(walk);
	await next(walk);
}

/** Without insurance, the checkout offers one for bags. */
async function declineAddOns({ page }: Walk) {
	// This choice lies in a frame, and choose repeats it until it is accepted.
	await choose(page.frameLocator('iframe').getByLabel('No, I travel at my own risk'));
	await page.getByRole('radio', { name: /^No, I choose not/ }).click();
}

/** An ordinary flight, without a hidden city or a self-transfer. */
const flight = (walk: Walk) => flightCells(walk).filter({ hasNotText: /tarvolining|Multiple/ });

journey('From a search to a reservation', async (walk) => {
	const { page, picture } = walk;
	const assertForgotten = watchCard(walk);
	await searchFlights(walk, 'American');
	await flight(walk).first().click();
	await page.getByText('Choose returning flight').waitFor();
	// The first cell is the departure chosen before, so the return is taken from the second.
	await flight(walk).nth(1).click();
	await button(walk, 'Book Now').click();

	// The function that would end this isn't kept: everything up to the confirmation has to work
	// without loading another script.
	await loseScripts(walk);
	await page.getByRole('radio', { name: /^Economy/ }).click();
	await picture('fares');
	await next(walk);
	await describeTraveler(walk);
	await button(walk, /Select Seat/)
		.first()
		.click();
	// Seats are named by row and letter: 12C matches, while Select Seat doesn't.
	await button(walk, /^\d+[A-K]$/)
		.first()
		.click();
	await picture('seats');
	await button(walk, 'Close').last().click();
	await next(walk);
	await typeCard(walk, 'Ada Lovelace');
	await findAddress(walk);
	await picture('payment');
	await next(walk);
	await declineAddOns(walk);
	await picture('add-ons');
	await bookNow(walk);
	await page.getByText('Thank you for booking with Tarvolin!').waitFor();
	await picture('confirmation');
	// Needs a successful request in the cache, which is why it waits for the confirmation.
	await assertForgotten();
});

journey('A frequent-flyer number in place of a deleted known-traveler number', async (walk) => {
	const { page } = walk;
	await openCheckout(walk);
	await next(walk);
	await button(walk, /Known Traveler/).click();
	await typeInto(page.getByLabel('Known Traveler #'), 'T');
	// Leaves the field emptied rather than untouched, which must not stand in the way of the other
	// number.
	await page.keyboard.press('Backspace');
	// Leads to the airline, which can't be changed.
	await page.keyboard.press('Tab');
	await typeInto(page.getByLabel('Frequent Flyer #'), '42');
});

/** Fills in the checkout up to the last step. The name on the card decides how the booking ends. */
async function fillIn(walk: Walk, holder: string) {
	await openCheckout(walk);
	// Leaves the fares as they are. The Continue after the traveler's details skips the seats in
	// the same way.
	await next(walk);
	await describeTraveler(walk);
	await next(walk);
	await typeCard(walk, holder);
	await findAddress(walk);
	await next(walk);
	await declineAddOns(walk);
}

const locator = ({ page }: Walk) => page.getByText('Record Locator:');

journey('A booking that the bank asks about', async (walk) => {
	await fillIn(walk, 'Ada Bank');
	await bookNow(walk);
	const bank = walk.page.locator('iframe[title="Payment verification"]');
	await bank.waitFor();
	// Closing the bank's page doesn't end the booking: the button of the same name opens it again.
	await button(walk, 'Close').last().click();
	await button(walk, 'Payment verification').click();
	await clickInFrame(bank, 'Yes, it is me');
	await locator(walk).waitFor();
	// The checkout leaves the history once it is paid.
	await walk.page.waitForURL(({ pathname }) => pathname === '/');
});

journey('A price that rises during the booking', async (walk) => {
	const { page, picture } = walk;
	await fillIn(walk, 'Ada Rise');
	// The price comes from the button itself: "Book now for $310.20" would give "$310.20". It has
	// to differ on the second try.
	const before = await bookNow(walk);
	await page.getByText(/just increased the price of these flights to/).waitFor();
	await picture('price');
	await button(walk, 'OK').click();
	// Booking again accepts the new price.
	assert.notEqual(await bookNow(walk), before);
	await locator(walk).waitFor();
});

journey('A refused card, and a second try', async (walk) => {
	const { page } = walk;
	await fillIn(walk, 'Ada Refused');
	await bookNow(walk);
	await page.getByText('Your card was declined.').waitFor();
	await button(walk, 'OK').click();
	// Only the name is typed again; the rest of the card is still filled in, and the add-ons
	// aren't offered anew.
	await typeInto(page.getByLabel('Name on Card'), 'Ada Lovelace');
	await next(walk);
	await bookNow(walk);
	await locator(walk).waitFor();
});
