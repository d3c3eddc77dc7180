/*
 * Follows a new account through the rewards screens: sign-in from the offer, choice of a personal
 * link, statistics and bookings. The helpers share one page and build on each other, so their
 * order matters: each starts on the screen where the previous step ended. The address is new in
 * each run, so a link saved in an earlier run doesn't get in the way.
 */
import assert from 'node:assert/strict';
import { journey, type Walk } from './journey';
import { button, newAddress, restingPlace, typeInto, until } from './steps';

const tab = ({ page }: Walk, name: string) => page.getByRole('tab', { name }).click();

/**
 * Ends when the Summary tab is there, which is where `chooseLink` goes on.
 */
async function signInFromOffer(walk: Walk) {
	const { page, picture } = walk;
	await page.getByText('$10 FREE').first().waitFor();
	await picture('offer');
	await button(walk, 'Sign In').first().click();
	await button(walk, /^Already have an account/).click();
	await typeInto(page.getByTestId('SignIn.input.email'), newAddress());
	await typeInto(page.getByTestId('SignIn.input.password'), 'secret1');
	await page.getByTestId('SignIn.button.signIn').click();
	await page.getByRole('tab', { name: 'Summary' }).waitFor();
}

async function chooseLink(walk: Walk) {
	const { page, picture, journal } = walk;
	await page.getByText('$95.50').waitFor();
	await picture('summary');
	const name = page.getByPlaceholder('username');
	await typeInto(name, 'taken');
	// Submits the name by keyboard, while the accepted name below goes through the button.
	await name.press('Enter');
	await page.getByText('URL ALREADY TAKEN').waitFor();
	// The field still holds "taken"; `typeInto` selects it first, so the new name replaces it. The
	// space and the ampersand are there to test the encoding: "robin & co" has to be shared as
	// "robin%20%26%20co".
	await typeInto(name, 'robin & co');
	await button(walk, 'Save & Share').click();
	// The journal has no entry until the share sheet has been called, so `[0]` is undefined at
	// first and `until` asks again.
	const shared = await until(async () => (await journal('shareSheet'))[0]);
	assert.match(String(shared.args.message), /\/r\/robin%20%26%20co$/);
	await button(walk, 'Dismiss').click();
	await button(walk, 'Share').waitFor();
}

async function readStatistics(walk: Walk) {
	const { page, picture } = walk;
	const chart = page.getByRole('slider');
	await restingPlace(chart);
	// The Tab key skips the hidden tabs.
	await page.getByRole('tab', { name: 'Bookings' }).press('Tab');
	// Matches only if the button has the focus, which proves that a single Tab led from the last
	// tab straight into the visible screen.
	await button(walk, 'Income Chart').and(page.locator(':focus')).waitFor();
	await chart.press('ArrowRight');
	const day = await chart.getAttribute('aria-valuetext');
	// Accepts a day with an amount, such as "May 3: $12.50". A missing attribute becomes an empty
	// string and fails the match.
	assert.match(day ?? '', /^\w+ \d+: \$\d+\.\d\d$/);
	await picture('income');

	await button(walk, 'Income Chart').click();
	await button(walk, 'Number of Clicks').click();
	await page.getByRole('radio', { name: 'Monthly' }).click();
	await page.getByText('Loading…').waitFor({ state: 'detached' });
	// The mouse takes coordinates of the window, so the chart is measured again after the change
	// of period. If it rests at 20, 300, the press lands at 120, 350.
	const { x, y } = await restingPlace(chart);
	await page.mouse.move(x + 100, y + 50);
	// The total is shown while the button is held down, so the picture must be taken before the
	// release.
	await page.mouse.down();
	await page.getByText(/^Total Clicks: \d+$/).waitFor();
	await picture('clicks');
	await page.mouse.up();
	await page.getByText(/^Total Clicks: \d+$/).waitFor({ state: 'detached' });

	await button(walk, 'Number of Clicks').click();
	await button(walk, 'Shared Links').click();
	// The first tap leaves the arrow pointing down, and the second reverses it.
	await button(walk, 'Total Clicks ▼').click();
	await button(walk, 'Total Clicks ▼').click();
	await button(walk, 'Total Clicks ▲').waitFor();
	await picture('links');
}

journey('Rewards, from the offer to the bookings that earned them', async (walk) => {
	const { page, picture } = walk;
	await page.goto('/rewards/summary');
	await signInFromOffer(walk);
	await chooseLink(walk);
	await button(walk, 'More Information').click();
	await button(walk, 'Proceed to Summary').click();

	await tab(walk, 'Statistics');
	await readStatistics(walk);

	await tab(walk, 'Bookings');
	await restingPlace(page.getByText('Travel credit', { exact: true }));
	await picture('bookings');
	await page.getByText('See all of your bookings').click();
	// The hidden search tab may list a price alert for the same flight.
	await page.getByText('New York - Los Angeles').last().waitFor();
});
