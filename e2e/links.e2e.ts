/*
 * Drives the app with links and reads the screen that answers from the analytics journal, not from
 * the page. Two journeys emit links into a running app through the simulated phone, the second to
 * see that unusable ones change nothing. The third starts a new user's app at a deep path.
 */
import assert from 'node:assert/strict';
import { journey, type Walk } from './journey';
import { until } from './steps';

/** The route of the screen that the app last reported. */
const shown = async ({ journal }: Walk) => {
	const events = await journal('analytics', 'logEvent');
	const view = events.findLast(({ args }) => args.name === 'screen_view');
	// Before the first screen view, Object(undefined) gives an empty object, so the result is
	// undefined instead of an exception.
	return Object(view?.args.params).screen_class;
};

/**
 * When the wait fails, the assertion reads the screen once more, so that the failure names both
 * the actual and the expected screen.
 */
const waitFor = (walk: Walk, screen: string) =>
	until(async () => (await shown(walk)) === screen).catch(async () =>
		assert.equal(await shown(walk), screen),
	);

const open = ({ page }: Walk, link: string) =>
	page.evaluate((url) => device.events.linkOpened.emit(url), link);

journey('Links into the running app', async (walk) => {
	const { page, picture } = walk;
	await page.goto('/');
	await waitFor(walk, 'Dashboard');
	// Otherwise the flights would ask for the permission, over the screen of the next link.
	await page.evaluate(() => device.settings.set({ pushPermission: 'authorized' }));
	for (const [link, screen] of [
		['tarvolin://flights/NYC/LON', 'Search'],
		['tarvolin://flights/NYC/LON/2020-05-01/2020-05-08', 'Flights'],
		['tarvolin://about', 'About'],
		['tarvolin://me/bookings/past', 'TripsBookings'],
		['tarvolin://feedback', 'Feedback'],
		['tarvolin://home', 'Dashboard'],
	] as const) {
		await open(walk, link);
		await waitFor(walk, screen);
		await picture(screen);
	}
	// A second element would mean that the way home had added another set of tabs.
	assert.equal(await page.getByTestId('Tabs.Home').count(), 1);
});

journey('Links that lead nowhere', async (walk) => {
	const { page } = walk;
	await page.goto('/');
	await waitFor(walk, 'Dashboard');
	// The escape %E0%A4%A is cut short, so decodeURIComponent throws on it.
	for (const link of [
		'tarvolin://activate/123456',
		'tarvolin://nowhere',
		// A date in the past gives way to today, even if it never existed.
		`tarvolin://flights/NYC/LON/${new Date().getFullYear() + 1}-02-30`,
		'tarvolin://hotels/%E0%A4%A/x/2030-05-01/2030-05-02',
		'tarvolin://DevSettings',
		'tarvolin://',
		'javascript:alert(1)',
		'https://elsewhere.example/flights/NYC',
		'flights',
	]) {
		await open(walk, link);
		// An ignored link leaves no event to wait for, so a short pause gives a wrong screen time
		// to be reported.
		await page.waitForTimeout(100);
		assert.equal(await shown(walk), 'Dashboard', link);
	}
	await open(walk, 'tarvolin://login?onClose=1&repository=1&screen=DevSettings&state=1');
	await waitFor(walk, 'Auth');
});

journey(
	'A first start from a link',
	async (walk) => {
		const { page, picture } = walk;
		await page.goto('/flights/NYC/LON/2030-05-01?adults=2#trip=AA1');
		await waitFor(walk, 'Flights');
		await picture('results');
		// Storage has no onboarding flag here, yet the link must win over the introduction.
		assert.equal(await page.getByTestId('Onboarding.button.skip').count(), 0);
		await page.getByText('No thanks, another time!').click();
		await page.getByTestId('Tabs.Search').click();
		await waitFor(walk, 'Search');
	},
	{ isNewUser: true },
);
