/*
 * Checks that nothing of one user remains for the next, whether the first signs out, loses the
 * session or is replaced during a checkout. Robin's data is brought up first, then the session
 * changes, and then the page is searched for it, covered screens and field values included. The
 * sign-out journey also looks through storage, cookies and the phone's journals, and the checkout
 * journey through fields left in memory. Sam's own texts prove that the app really shows the new
 * user and isn't just empty.
 */
import assert from 'node:assert/strict';
import type { Page, Request } from 'playwright-core';
import { next, typeCard } from './checkoutForms';
import { journey, type Walk } from './journey';
import { agree, button, inDays, newAddress, openSignInForm, typeInto, until } from './steps';

const password = 'one-secret-word';
/**
 * Made once when the module loads, so the journeys below share both accounts.
 */
const [robin, sam] = [newAddress(), newAddress('sam')];

/** For each link: a text that shows Robin's data on its screen, and one that shows Sam's. */
const screens = {
	account: ['Hi Robin', 'Hi Sam'],
	me: ['5 Elm Street', 'Sam Okafor'],
	'me/payments': ['····0005', '····6961'],
	'me/travelers': ['Mika Traveler', 'Anna Okafor'],
	'me/alerts': ['New York to Miami', 'Boston to Paris'],
	'me/bookings': ['New York - Los Angeles', 'Boston - Paris'],
	feedback: [robin, sam],
} as const;

/**
 * Robin's half of the pairs above, and texts that appear elsewhere, such as the title of an opened
 * trip.
 */
const traces = [
	...Object.values(screens).map(([trace]) => trace),
	'Robin',
	'12125550100',
	'Trip to Los Angeles',
];

const open = (page: Page, link: string) =>
	page.evaluate((url) => device.events.linkOpened.emit(url), `tarvolin://${link}`);

/** All text on the page, including covered screens and the values of fields. */
const contentOf = (page: Page) =>
	page.evaluate(() =>
		[
			document.body.textContent,
			...[...document.querySelectorAll('input, textarea')].map((field) =>
				'value' in field ? field.value : '',
			),
		].join('\n'),
	);

const shows = (page: Page, text: string) =>
	until(async () => (await contentOf(page)).includes(text));

/**
 * Looks at a single moment. To catch replies that come late, a journey must let them arrive before
 * it calls this.
 */
async function assertNoTrace(page: Page, place: string) {
	const content = await contentOf(page);
	const found = traces.filter((trace) => content.includes(trace));
	assert.deepEqual(found, [], `Robin is still there: ${place}`);
}

async function signIn(walk: Walk, email: string) {
	await walk.page.getByTestId('Account.button.signIn').click();
	await fillForm(walk, email);
}

/**
 * Journeys that reach the form by the login link call this directly, because there is no sign-in
 * button to tap first.
 */
async function fillForm(walk: Walk, email: string) {
	const { page } = walk;
	await openSignInForm(walk);
	await typeInto(page.getByTestId('SignIn.input.email'), email);
	await typeInto(page.getByTestId('SignIn.input.password'), password);
	await page.getByTestId('SignIn.button.signIn').click();
}

/** Every account has the same cards at first, so add one with Robin's name. */
async function addCard({ page }: Walk) {
	await open(page, 'me/payments');
	await page.getByRole('button', { name: 'Add a Credit Card' }).click();
	await typeInto(page.getByLabel('Name on Card'), 'Robin Traveler');
	// The last four digits, 0005, are the ones that the me/payments entry looks for.
	await typeInto(page.getByLabel('Card Number'), '378282246310005');
	await typeInto(page.getByLabel('Expiration Date MM'), '12');
	await typeInto(page.getByLabel('Expiration Date YY'), '99');
	await page.getByRole('button', { name: 'Billing Address' }).click();
	await typeInto(page.getByLabel('Search for Address'), '10 Main St');
	await page.getByRole('button', { name: /Toronto/ }).click();
	await page.getByRole('button', { name: 'Save', exact: true }).click();
}

/** Ends the session in the backend while the app is in the background. */
async function endSession(page: Page) {
	// This request shares the cookies of the page, so it ends the app's own session without any of
	// the app's code taking part. The return from the background then gives the app an occasion to
	// notice.
	await page.request.post('/api/logout.php');
	for (const appState of ['background', 'active'] as const) {
		await page.evaluate((state) => device.settings.set({ appState: state }), appState);
	}
}

/** The texts of all fields in memory, also those of closed screens. */
async function textsInMemory(page: Page): Promise<string[]> {
	const client = await page.context().newCDPSession(page);
	const { result: field } = await client.send('Runtime.evaluate', {
		expression: 'HTMLInputElement.prototype',
	});
	// Finds all objects with this prototype that are still in memory, so fields already removed
	// from the document count too. A query on the document would miss those.
	const { objects } = await client.send('Runtime.queryObjects', {
		prototypeObjectId: field.objectId ?? '',
	});
	// The objects come as one array in the page, which is "this" in the function. Returning by
	// value brings back the texts themselves and not a reference to them.
	const { result: texts } = await client.send('Runtime.callFunctionOn', {
		objectId: objects.objectId,
		functionDeclaration: 'function () { return this.map(({ value }) => value); }',
		returnByValue: true,
	});
	await client.detach();
	return texts.value;
}

/**
 * The fallback can't be an empty text, because every text includes that and the checks for a
 * leaked session would fail.
 */
const sessionOf = async (page: Page) =>
	(await page.context().cookies()).find(({ name }) => name === 'session')?.value ?? 'none';

journey('Signing out removes all data of the user', async (walk) => {
	const { page, setFaults, journal, complaints } = walk;
	await page.goto('/account?pushPermission=authorized');
	await signIn(walk, robin);
	await page.getByText('Hi Robin').waitFor();
	await addCard(walk);
	// Each text has to be seen once, or its absence later would prove nothing.
	for (const [link, [own]] of Object.entries(screens)) {
		await open(page, link);
		await shows(page, own);
	}

	// Robin signs out while these replies are on their way, and the backend doesn't learn of it.
	const delay = 2000;
	const lists = ['bookings.php', 'price_alerts.php', 'travelers.php'];
	await setFaults([
		...lists.map((file) => ({ file, method: 'GET', delay })),
		{ file: 'logout.php', status: 500 },
	]);
	// The first three screens ask for the delayed lists. The account comes last because the
	// sign-out button is there.
	for (const link of ['me/travelers', 'me/alerts', 'me/bookings', 'account']) {
		await open(page, link);
	}
	// Must be read before signing out, so that later requests can be searched for the old session.
	const session = await sessionOf(page);
	await page.getByTestId('Account.button.logout').click();
	await agree(walk);
	await page.getByTestId('Account.button.signIn').waitFor();
	const requests: Request[] = [];
	page.on('request', (request) => requests.push(request));
	await assertNoTrace(page, 'signed out');
	// The delayed requests left before the sign-out, so waiting the full 2000 ms from here gives
	// their replies time to arrive.
	await new Promise((resolve) => setTimeout(resolve, delay));
	await assertNoTrace(page, 'late answers');
	// Expects the failed sign-out on the console and empties the list in one go, since a journey
	// fails if complaints are left at its end.
	assert.match(complaints.splice(0).join(), /500/);
	await setFaults([]);
	for (const link of Object.keys(screens)) {
		await open(page, link);
		await assertNoTrace(page, `signed out, ${link}`);
	}

	await open(page, 'account');
	await signIn(walk, sam);
	await page.getByTestId('HomeAirport.button.close').click();
	for (const [link, [, own]] of Object.entries(screens)) {
		await open(page, link);
		await shows(page, own);
		await assertNoTrace(page, `Sam, ${link}`);
	}

	// Unlike headers(), allHeaders() includes the cookies. A request without any gives undefined,
	// which join() turns into an empty text.
	const cookies = await Promise.all(requests.map(async (one) => (await one.allHeaders()).cookie));
	assert.ok(!cookies.join().includes(session));
	const stored = await page.evaluate(() => JSON.stringify(localStorage));
	assert.doesNotMatch(stored, /Robin|Mika|Elm Street|traveler\+/);
	const log = JSON.stringify([await journal('analytics'), await journal('http')]);
	// The cookie now belongs to Sam, so this searches the journals for both sessions and for the
	// password that the two accounts share.
	for (const secret of [password, session, await sessionOf(page)]) assert.ok(!log.includes(secret));
});

journey('Open screens close with the session', async (walk) => {
	const { page } = walk;
	await page.goto('/account?pushPermission=authorized');
	await signIn(walk, robin);
	await page.getByText('Hi Robin').waitFor();
	await open(page, 'me/bookings');
	await page.getByRole('button', { name: /New York - Los Angeles/ }).click();
	await page.getByText('Trip to Los Angeles').waitFor();
	await open(page, 'me/travelers');
	await page.getByRole('button', { name: 'Change' }).first().click();
	await page.getByText('Edit Traveler').waitFor();

	await endSession(page);
	await page.getByTestId('Account.button.signIn').waitFor();
	// The trip opened earlier counts too, even if another screen covered it.
	await assertNoTrace(page, 'the session has ended');

	// Sam signs in without Robin signing out.
	await signIn(walk, sam);
	await page.getByTestId('HomeAirport.button.close').click();
	await open(page, 'me');
	await shows(page, 'Sam Okafor');
	await open(page, 'login');
	await fillForm(walk, robin);
	await page.getByText('Hi Robin').waitFor();
	// The opposite direction needs its own pattern, because the traces are all Robin's.
	assert.doesNotMatch(await contentOf(page), /Sam|Okafor/);
});

journey('Another user signs in during a checkout', async (walk) => {
	const { page, picture } = walk;
	await page.goto('/account?pushPermission=authorized');
	await signIn(walk, robin);
	await page.getByText('Hi Robin').waitFor();
	await open(page, `hotel/8000494800001/station-bridge-lodge/${inDays(60)}/${inDays(63)}`);
	await button(walk, 'Reserve').first().click();
	await typeInto(page.getByLabel('Phone Number'), '+1 212 555 0100');
	await next(walk);
	// The holder's name is filled in from the account.
	await typeCard(walk, '');

	await endSession(page);
	// The old user's e-mail address must be confirmed again.
	await page.getByText('Guest Information').scrollIntoViewIfNeeded();
	await button(walk, 'Change').waitFor();
	await picture('expired');
	// A locator looks for its element anew at each use, so this one also finds the field of a
	// checkout that starts over.
	const card = page.getByLabel('Card Number');
	// The end of the session clears the card number but keeps the holder's name, because the same
	// user may return and go on.
	assert.equal(await card.inputValue(), '');
	assert.equal(await page.getByLabel('Name on Card').inputValue(), 'Robin Traveler');

	await open(page, 'login');
	await fillForm(walk, robin);
	await page.getByTestId('SignIn.button.signIn').waitFor({ state: 'detached' });
	await typeInto(card, '378282246310005');
	// Only its summary shows that the step is complete again.
	await page.getByText('+1 212 555 0100').waitFor();
	await open(page, 'login');
	await fillForm(walk, sam);
	await page.getByTestId('HomeAirport.button.close').click();
	await shows(page, 'Okafor');
	await picture('begun anew');
	await assertNoTrace(page, 'the checkout');
	// Fragments match however a field groups its digits: 3782 is the start of the card number and
	// 0100 the end of the phone number.
	assert.doesNotMatch(await contentOf(page), /3782|7391|0100/);

	await typeInto(page.getByLabel('Phone Number'), '+1 212 555 0100');
	await next(walk);
	await typeInto(card, '378282246310005');
	await open(page, 'account');
	await card.waitFor({ state: 'detached' });
	// React and the browser keep the last screen until something else is drawn and tapped.
	await page.getByTestId('Tabs.Search').click();
	// Whole values are compared, so this has the spaces that the field puts into 378282246310005.
	// Memory is freed at some later time, hence the repeated look.
	await until(async () => !(await textsInMemory(page)).includes('3782 822463 10005'));
});
