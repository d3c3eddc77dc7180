/*
 * Follows two offers through the app: the page of the booking guarantee and the yearly promotion
 * with its code. The first journey puts a card in the dashboard's news and then reaches the page
 * by taps and by links. The second controls the browser's clock, so that countdown, code and last
 * chance all pass within one run.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';
import { button, restingPlace, until } from './steps';

/** Shows a single card in the dashboard's news. */
const newsOf = (card: string) => ({
	dashboard: JSON.stringify([{ name: 'banner_news', props: { data: [card] } }]),
});

journey('The booking guarantee', async (walk) => {
	const { page, picture } = walk;
	await page.goto('/');
	// `device` exists only in a loaded page, so the values are set there first. The reload lets
	// the dashboard start with them.
	await page.evaluate((remoteValues) => device.settings.set({ remoteValues }), newsOf('guarantee'));
	await page.reload();
	await button(walk, 'Learn More').click();
	const heading = (name: string) => page.getByRole('heading', { name });
	const top = heading('Introducing the Tarvolin Guarantee');
	await top.waitFor();
	await picture('page');

	await button(walk, 'See full coverage').click();
	const { y } = await restingPlace(heading('Understand your coverage'));
	assert.ok(y < 200, `The coverage stands ${y} points down`);
	await button(walk, 'How do I apply for reimbursement?').click();
	await picture('question');
	await button(walk, 'Start a Claim').click();
	await page.frameLocator('iframe').getByText('Claim the guarantee').waitFor();
	await button(walk, 'Close page').click();

	// Hands the link to the running app, as when the phone opens it, without loading the page
	// anew.
	const open = (link: string) =>
		page.evaluate((url) => device.events.linkOpened.emit(url), `tarvolin://${link}`);
	await open('guarantee');
	await until(async () => (await restingPlace(top)).y > 0);
	await open('guarantee#faq');
	// With the fragment, the page scrolls down to the questions, which moves its top heading above
	// the window. Without it, the heading is in view at a positive place.
	await until(async () => (await restingPlace(top)).y < 0);
	await button(walk, 'Search Flights').last().click();
	await page.getByTestId('Search.source').waitFor();
	await top.waitFor({ state: 'detached' });
	await picture('search');
});

journey(
	'The yearly offer',
	async (walk) => {
		const { page, picture, journal } = walk;
		// The offer uses the phone's clock, which starts one minute before the promotion.
		await page.clock.install({ time: new Date('2027-11-29T23:59:00-05:00') });
		await page.goto('/');
		const offer = page.getByRole('dialog');
		await offer.getByText('Promo code will be revealed in').waitFor();
		await picture('countdown');

		// 61 seconds after 23:59:00 it is 00:00:01, just past the start of the promotion.
		await page.clock.fastForward('01:01');
		await offer.getByRole('button', { name: 'SAVEMR27' }).waitFor();
		await picture('code');
		await button(walk, 'Book Your Stay').click();
		await offer.waitFor({ state: 'detached' });
		await picture('hotels');
		// Compares the whole list, so the code must have been copied exactly once.
		assert.deepEqual(
			(await journal('clipboard')).map(({ args }) => args.text),
			['SAVEMR27'],
		);

		// The offer opens once a day, and a new day has begun.
		await page.getByTestId('Tabs.Home').click();
		await offer.getByRole('button', { name: 'Close' }).click();
		await offer.waitFor({ state: 'detached' });
		await page.getByTestId('Tabs.Search').click();
		await page.getByTestId('Tabs.Home').click();
		const card = page.getByTestId('TravelTuesday.Promo.Dashboard');
		await card.getByText('Travel Tuesday').waitFor();
		// The card above proves that the dashboard is back. Counting earlier could miss an offer
		// that was about to open.
		assert.equal(await offer.count(), 0);
		// Changes the date without running any timers, which is why the clock is also moved
		// forward below.
		await page.clock.setSystemTime(new Date('2027-12-05T12:00:00-05:00'));
		await card.getByText('Last Chance!').waitFor();
		// The news scroll to this card by themselves.
		await page.clock.fastForward('00:05');
		await until(async () => (await restingPlace(card)).x < 100);
		await picture('last chance');
	},
	{ hasYearlyOffer: true },
);
