/*
 * Walks through the account screens in a browser, as a user would: signing up, recovering, signing
 * in with another service, sending feedback and opening the developer settings. The journeys share
 * small helpers that find controls by test id, and read emailed codes from the demo's mailbox.
 * Besides clicking, they drive the simulated phone through `device`, for links, the back button
 * and the connection, and check its journal.
 */
import assert from 'node:assert/strict';
import { journey, type Walk } from './journey';
import { agree, button, newAddress, openSignInForm, typeInto, until } from './steps';

const password = 'secret1';

/** The code last sent to this address. */
async function readCode({ page }: Walk, to: string) {
	// Encoded, as a plus sign in the address would otherwise arrive as a space. Without a code,
	// the result is an empty string.
	const mailbox = await page.request.get(`/demo/mailbox?to=${encodeURIComponent(to)}`);
	return /class="code">(\d+)/.exec(await mailbox.text())?.[1] ?? '';
}

async function fillForm({ page }: Walk, email: string) {
	await typeInto(page.getByTestId('SignIn.input.email'), email);
	await typeInto(page.getByTestId('SignIn.input.password'), password);
	await page.getByTestId('SignIn.button.signIn').click();
}

const account = ({ page }: Walk, name: string) => page.getByTestId(`Account.button.${name}`);

async function signOut(walk: Walk) {
	await account(walk, 'logout').click();
	await agree(walk);
	// Waits until the menu offers signing in again, so that callers can go on from a finished
	// sign-out.
	await account(walk, 'signIn').waitFor();
}

journey('Create and delete an account', async (walk) => {
	const { page, picture } = walk;
	const email = newAddress('person');
	await page.goto('/account');
	await account(walk, 'signIn').click();
	// When it appears, it moves the buttons below.
	await page.getByTestId('SignIn.button.tiktok').waitFor();
	await page.getByTestId('SignIn.button.email').click();
	await picture('form');
	await fillForm(walk, email);

	// Leaving without the code signs out, and doesn't ask for an airport.
	const code = page.getByTestId('Account.oneTimeCode');
	// Left incomplete on purpose, so that a digit can be added after the tap.
	await typeInto(code, '12');
	// Typing goes on behind the last digit, even after a tap on the first one.
	await code.click({ position: { x: 5, y: 5 } });
	await page.keyboard.type('3');
	// Typed at the position of the tap, the 3 would not have ended up last.
	assert.equal(await code.inputValue(), '123');
	await picture('code');
	await button(walk, /Log out$/).click();
	await account(walk, 'signIn').click();
	await openSignInForm(walk);
	await fillForm(walk, email);
	// A wrong code must be refused without ending the attempt, as the right one follows for the
	// same account.
	await typeInto(code, '111111');
	await page.getByText('This code is wrong').waitFor();
	const link = `tarvolin://activate/${await readCode(walk, email)}`;
	// Delivers the emailed link as the phone would when the user taps it, instead of typing the
	// code.
	await page.evaluate((url) => device.events.linkOpened.emit(url), link);
	await page.getByText("What's Your Home Airport?").waitFor();
	await page.getByTestId('HomeAirport.button.close').click();
	await page.getByText(`Hi ${email}`).waitFor();

	// The user must still be signed in after a fresh start of the app.
	await page.reload();
	await page.getByText(`Hi ${email}`).waitFor();
	await picture('menu');

	await account(walk, 'profile').click();
	await button(walk, 'Delete Account').click();
	// Neither capitals nor accents count.
	await typeInto(page.getByLabel(/^To verify/), 'DELETE my áccount');
	await picture('farewell');
	await button(walk, 'Delete this account').click();
	await agree(walk);
	await account(walk, 'signIn').click();
	await page.getByTestId('SignIn.button.email').click();
	// The address can be registered again.
	await fillForm(walk, email);
	// Getting as far as the code shows that the sign-up was accepted.
	await code.waitFor();
});

journey('Recover an account', async (walk) => {
	const { page, picture, journal } = walk;
	const email = newAddress('person');
	await page.goto('/account');
	await account(walk, 'currency').click();
	await picture('currencies');
	await page.getByText('Pound Sterling').click();
	// Matches only once the button shows the new currency, so waiting for it also checks the
	// choice. It is used again after going back.
	const currency = account(walk, 'currency').filter({ hasText: 'GBP' });
	await currency.waitFor();

	await account(walk, 'signIn').click();
	await openSignInForm(walk);
	await typeInto(page.getByTestId('SignIn.input.email'), email);
	await button(walk, 'Forgot your password?').click();
	await page.getByText('Recover your account').waitFor();
	// There was no session to lose.
	await page.evaluate(() => device.events.backPressed.emit());
	await currency.waitFor();

	await account(walk, 'signIn').click();
	await openSignInForm(walk);
	await typeInto(page.getByTestId('SignIn.input.email'), email);
	await button(walk, 'Forgot your password?').click();
	// This sends another mail, so the code is read only after the notice below has appeared.
	await button(walk, 'Resend code').click();
	await page.getByText('RECOVERY CODE SENT').waitFor();
	await page.getByTestId('Account.oneTimeCode').click();
	// Pasted, as mail programs show it.
	await page.keyboard.insertText((await readCode(walk, email)).replace(/^.../, ' $& '));
	await page.getByText('Hi Robin').waitFor();
	await page.reload();
	await page.getByText('Hi Robin').waitFor();

	// Collects the places where a secret could be left behind: the device's journal, the address
	// and the history state.
	const written = await page.evaluate(() =>
		JSON.stringify([device.journal.read(), location.href, history.state]),
	);
	// An empty code would make the pattern match any text, so this also fails if no code was
	// found.
	assert.doesNotMatch(written, new RegExp(`${password}|${await readCode(walk, email)}`));
	// Shows that the journal did record something; the search above would pass on an empty one.
	assert.ok((await journal('analytics')).length > 0);

	// Signing out must end the session on this phone, even if the backend can't be reached.
	await page.evaluate(() => device.settings.set({ connection: 'offline' }));
	await signOut(walk);
	const cookies = await page.context().cookies();
	// The cookie has to go without the server's help, as the phone is offline.
	assert.ok(!cookies.some(({ name }) => name === 'session'));
	const properties = (await journal('analytics', 'setUserProperty')).map(({ args }) => args);
	// Looks at the latest value that was set; earlier ones may say otherwise.
	assert.equal(properties.findLast((one) => one.is_logged_in)?.is_logged_in, 'false');
	await page.evaluate(() => device.settings.set({ connection: 'online' }));
	// Waits for a successful request after reconnecting, so that the reload doesn't come too
	// early.
	await until(async () => (await journal('http')).at(-1)?.args.status === 200);
	await page.reload();
	await account(walk, 'signIn').waitFor();
});

journey('Sign in with another service', async (walk) => {
	const { page, picture } = walk;
	await page.goto('/account');
	await account(walk, 'signIn').click();
	await page.getByTestId('SignIn.button.google').click();
	// Cancelling has to leave the sign-in screen usable for the next service.
	await button(walk, 'Cancel').click();
	await page.getByTestId('SignIn.button.tiktok').click();
	// An exact match, so that longer labels containing "Continue" don't count.
	await page.getByRole('button', { name: 'Continue', exact: true }).click();
	await page.getByText('Hi Tia').waitFor();
	await signOut(walk);
	await account(walk, 'feedback').click();
	const address = page.getByTestId('Account.Feedback.input.email');
	await typeInto(address, 'tia@example');
	await typeInto(page.getByTestId('Account.Feedback.input.message'), 'Thank you!');
	// The message is complete, so only the unfinished address can keep the button disabled.
	assert.ok(await button(walk, 'Send').isDisabled());
	await typeInto(address, 'tia@example.com');
	await picture('support');
	await button(walk, 'Send').click();
	await page.getByText('Your message was sent!').waitFor();
});

journey('Open the developer settings', async (walk) => {
	const { page, picture } = walk;
	await page.goto('/account');
	const answer = async (code: string) => {
		// The prompt for the code takes seven taps on the version.
		for (let taps = 0; taps < 7; taps++) await account(walk, 'app_version').click();
		await typeInto(page.getByLabel('Access code'), code);
		await button(walk, 'OK').click();
		// The prompt must be gone before the next round, or its field could be mistaken for the
		// new one.
		await page.getByLabel('Access code').waitFor({ state: 'detached' });
	};
	// Differs from the right code only in its capital. The second round needs the version button
	// again, so this one must not leave the account page.
	await answer('Developers');
	await answer('developers');
	await page.getByText('Developer Settings').waitFor();
	await picture('settings');
});
