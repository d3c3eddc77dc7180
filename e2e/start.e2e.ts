/*
 * Covers how the app starts, and how it recovers when something goes wrong. The journeys go from
 * onboarding through lost connections and broken or outdated scripts to a crash and a postponed
 * update. Faults are set up before the page load or tap that should meet them. Where a journey
 * provokes errors, it takes them out of the shared `complaints` list and checks that they are the
 * expected ones.
 */
import assert from 'node:assert/strict';
import type { Route } from 'playwright-core';
import { journey } from './journey';
import { tablet } from './screenSizes';
import { openSignInForm, pickPlace, restingPlace, typeInto, until } from './steps';

for (const [device, viewport] of Object.entries({ phone: undefined, tablet })) {
	journey(
		`The first start on a ${device}`,
		async (walk) => {
			const { page, picture } = walk;
			await page.goto('/');
			const skip = page.getByTestId('Onboarding.button.skip');
			await skip.waitFor();
			await picture('onboarding');
			await skip.click();
			// Being in the document is enough here; the tab needn't be visible yet.
			await page.getByTestId('Tabs.Home').waitFor({ state: 'attached' });
			await picture('after it');
			const nearest = page.getByTestId('Suggestions.location');
			await page.getByTestId('Suggestions.navigation.textField.top').click();
			await nearest.waitFor();
			// Leaving the field must not empty or extend the list: one suggestion has to remain.
			// `count` doesn't wait, so the list has to come to rest first.
			await page.keyboard.press('Tab');
			await restingPlace(nearest);
			assert.equal(await nearest.count(), 1);
			await pickPlace(walk, 'boston', 'Boston');
			await page.getByText('Boston (BOS)').waitFor();

			await page.reload();
			await page.getByTestId('Tabs.Search').click();
			// `count` would also be 0 on a page that is still empty. The tap on the tab before it
			// proves that the app has started.
			assert.equal(await skip.count(), 0);
		},
		{ viewport, isNewUser: true },
	);
}

journey('Leaving the app and coming back', async ({ page, journal, picture }) => {
	await page.goto('/');
	await page.getByTestId('Tabs.Home').waitFor();
	const reads = async () =>
		(await journal('http', 'GET')).filter(({ args }) => String(args.url).endsWith('user_info.php'));
	// The first read must be over before the app goes to the background, or it could be mistaken
	// for the one that should follow the reconnection.
	await until(async () => (await reads()).length > 0);

	// Two steps, so that the app sees itself leave and then return without a connection.
	await page.evaluate(() => device.settings.set({ appState: 'background' }));
	await page.evaluate(() => device.settings.set({ appState: 'active', connection: 'offline' }));
	const banner = page.getByRole('alert');
	await banner.waitFor();
	await picture('without a connection');
	await page.evaluate(() => device.settings.set({ connection: 'online' }));
	await banner.waitFor({ state: 'detached' });
	// More than one read means that the app fetched the user again after the connection came back.
	await until(async () => (await reads()).length > 1);
});

journey('A start without a connection and without the cookie', async (walk) => {
	const { page, setFaults } = walk;
	await page.goto('/account');
	await page.getByTestId('Account.button.signIn').click();
	await openSignInForm(walk);
	await typeInto(page.getByTestId('SignIn.input.email'), 'traveler@example.com');
	await typeInto(page.getByTestId('SignIn.input.password'), 'secret');
	await page.getByTestId('SignIn.button.signIn').click();
	await page.getByText('Hi Robin').waitFor();

	// Removes all cookies but just one entry of the local storage, so whatever else the app has
	// stored there is still available for the next start.
	await page.context().clearCookies();
	await page.evaluate(() => localStorage.removeItem('async:USER_PREFERENCES'));
	// The address sets the connection, so the app is offline from its very first request. It can't
	// know the name then and greets a "Traveler".
	await page.goto('/account?connection=offline');
	await page.getByText('Hi Traveler').waitFor();
	// By then the backend has refused the request for the user's data.
	await setFaults([{ file: 'redirect.php', delay: 1000 }]);
	// Nobody fills in the form again: the name has to return by itself once the connection does.
	await page.evaluate(() => device.settings.set({ connection: 'online' }));
	await page.getByText('Hi Robin').waitFor();
});

for (const [fault, fail, complaint] of [
	['A connection that breaks', (route: Route) => route.abort(), /ERR_FAILED/],
	['A server that restarts', (route: Route) => route.fulfill({ status: 502 }), /502/],
] as const) {
	journey(`${fault} before the first scripts have loaded`, async ({ page, complaints }) => {
		let requests = 0;
		// Matches addresses that end in a slash, like the page itself, or in the name of the main
		// script, like "/index-3f2a.js".
		await page.route(/\/(index-\w+\.js)?$/, (route) => {
			requests++;
			// The first request is for the page. If it loaded again too early, it would be lost.
			return requests > 1 && requests < 5 ? fail(route) : route.continue();
		});
		await page.goto('/');
		await page.getByTestId('Tabs.Home').waitFor();
		// `splice(0)` returns the messages and empties the list at the same time.
		assert.match(complaints.splice(0).join(), complaint);
	});
}

for (const [answer, reply, complaint] of [
	['an error', undefined, /404/],
	['the new page', { path: 'dist/web/index.html' }, /SyntaxError/],
] as const) {
	journey(`An old page in the browser's cache, whose script is now ${answer}`, async (walk) => {
		const { page, complaints } = walk;
		const sendOldPage = async (route: Route) => {
			const response = await route.fetch();
			// Replaces the first match only: "index-3f2a.js" becomes "index-old.js", a script that
			// the server doesn't have.
			const body = (await response.text()).replace(/index-\w+/, 'index-old');
			await route.fulfill({ response, body });
		};
		// Only the first load gets the old page; the next one reaches the server and finds the
		// right script.
		await page.route('/', sendOldPage, { times: 1 });
		// Without a reply the request goes on to the server, which answers with 404. With one, the
		// browser receives HTML where it expects a script, hence the syntax error.
		if (reply) await page.route('**/index-old.js', (route) => route.fulfill(reply));
		await page.goto('/');
		await page.getByTestId('Tabs.Home').waitFor();
		assert.match(complaints.splice(0).join(), complaint);
	});
}

journey('A first screen whose script never arrives', async ({ page }) => {
	// The handler neither answers nor aborts, so the request stays open for ever. The other tabs
	// must work regardless.
	await page.route('**/_expo/static/js/web/Account-*.js', () => {});
	await page.goto('/account');
	await page.getByTestId('Tabs.Home').click();
	await page.getByTestId('Dashboard.list').waitFor();
});

journey('A crash', async ({ page, complaints, picture }) => {
	await page.goto('/');
	await page.getByTestId('Tabs.Home').waitFor();
	// Block this script alone: those of the other tabs would still be retried after the restart.
	const script = '**/_expo/static/js/web/Flights-*.js';
	await page.route(script, (route) => route.abort());
	await page.evaluate(() => device.events.linkOpened.emit('tarvolin://flights/NYC/LON/2030-05-01'));
	const restart = page.getByText('Restart App');
	await restart.waitFor();
	await picture('the apology');

	// Has to come before the restart, or the script would fail again.
	await page.unroute(script);
	assert.match(complaints.splice(0).join(), /ERR_FAILED/);
	await restart.click();
	await page.getByTestId('Tabs.Search').click();
});

journey('A link that brings the app back after an update', async ({ page, picture }) => {
	await page.goto('/');
	await page.evaluate(() => device.settings.set({ scriptUpdate: 'available' }));
	await page.reload();
	const offer = page.getByRole('dialog', { name: 'New update available' });
	await offer.waitFor();
	await picture('offer');
	await offer.getByRole('button', { name: 'Close' }).click();
	await offer.waitFor({ state: 'detached' });

	// Counts from here on, so the two loads above are left out.
	let restarts = 0;
	page.on('load', () => restarts++);
	await page.evaluate(() => {
		device.settings.set({ appState: 'background' });
		// Moves the page's clock forward between leaving and returning, so that the app seems to
		// have been away for 30 seconds. The link follows in the same call, before a restart could
		// come in between.
		const present = Date.now;
		Date.now = () => present() + 30_000;
		device.settings.set({ appState: 'active' });
		device.events.linkOpened.emit('tarvolin://search/cars');
	});
	await page.getByText('Search Cars').waitFor();
	// An update waits for a second before it restarts the app.
	await page.waitForTimeout(2000);
	// The link's screen must survive the return; the restart comes only after the user has moved
	// on to another tab.
	assert.equal(restarts, 0);
	await page.getByTestId('Tabs.Home').click();
	await until(async () => restarts === 1);
});
