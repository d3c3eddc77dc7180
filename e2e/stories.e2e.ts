/*
 * Goes through the stories by tap, drag and link, and through the newsletter articles, each time
 * as far as the flights or hotels they offer. `openHome` reduces the home tab to the stories, so
 * nothing else there can get in the way of the taps. The local `drag` works at half the height of
 * the window, and positions are read after the movement has ended, since neighbouring stories may
 * be in the document as well.
 */
import assert from 'node:assert/strict';
import { journey, type Walk } from './journey';
import { button, restingPlace, until } from './steps';

/** Opens a home tab that contains only stories. */
async function openHome({ page }: Walk, props: object = {}) {
	// The first load only provides `device`. The settings outlast the reload, which then starts
	// the app with them.
	await page.goto('/');
	// The value is a string of JSON, not an object.
	const dashboard = JSON.stringify([{ name: 'stories', props }]);
	await page.evaluate(
		(remoteValues) => device.settings.set({ remoteValues, pushPermission: 'authorized' }),
		{ dashboard },
	);
	await page.reload();
	await restingPlace(page.getByRole('button', { name: 'Denver' }));
}

/** Drags horizontally, halfway down the screen. */
async function drag({ page }: Walk, from: number, to: number) {
	// Without a fixed window size this is 0, the top edge.
	const middle = (page.viewportSize()?.height ?? 0) / 2;
	await page.mouse.move(from, middle);
	await page.mouse.down();
	await page.mouse.move(to, middle, { steps: 10 });
	await page.mouse.up();
}

journey('From the stories of a city to its flight', async (walk) => {
	const { page, picture } = walk;
	// Long enough for the story not to change during the test.
	await openHome(walk, { storyDuration: 600_000 });
	await picture('row');
	await button(walk, 'Lisbon').click();
	await page.getByText('Best flight deals to Lisbon').waitFor();
	await picture('flight');

	const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
	const middle = height / 2;
	// A tap near the right edge shows the next story of the same city, and one near the left edge
	// the previous one.
	await page.mouse.click(width - 20, middle);
	await page.getByText('Top hotels in Lisbon').waitFor();
	// Dragging to the left leads to the next city, here from Lisbon to Tokyo.
	await drag(walk, width - 20, 60);
	// A text to the left of the window has a negative x. `until` measures again as long as that is
	// so.
	await until(async () => (await restingPlace(page.getByText('Best flight deals to Tokyo'))).x > 0);
	// The way back leads to the Lisbon story that was left, not to the first one.
	await drag(walk, 60, width - 20);
	await until(async () => (await restingPlace(page.getByText('Top hotels in Lisbon'))).x > 0);
	// Returns to the flight story, whose price is read next and must reappear among the search
	// results.
	await page.mouse.click(20, middle);

	// The usual price precedes it.
	const price = await page
		.getByText(/^\$\d+$/)
		.nth(1)
		.innerText();
	await button(walk, 'Read more').first().click();
	await page.getByText('Choose departing flight').waitFor();
	await page.getByText(price, { exact: true }).first().waitFor();
	await picture('search');
});

journey('A link to the stories of a city', async (walk) => {
	const { page } = walk;
	await page.goto('/stories/BCN/old-town-on-foot');
	await page.getByText('Top things to do in Barcelona').waitFor();
	// The first story waits for a gesture; those of the next city advance by themselves.
	await drag(walk, 300, 20);
	await page.getByText('Top hotels in Lisbon').waitFor();
	// The app is already showing stories here, so the link has to replace them and start with the
	// city's first one.
	await page.evaluate(() => device.events.linkOpened.emit('tarvolin://stories/BCN'));
	const first = page.getByText('Best flight deals to Barcelona');
	await until(async () => (await restingPlace(first)).x > 0);
	await button(walk, 'Close').click();
	await page.getByTestId('Dashboard.list').waitFor();
	// An unknown city gives a message, and confirming it leads to the home tab instead of an empty
	// screen.
	await page.goto('/stories/XXX');
	await page.getByText("Couldn't find stories for XXX").waitFor();
	await button(walk, 'OK').click();
	await page.getByTestId('Dashboard.list').waitFor();
});

journey('From a newsletter article to its flight and hotels', async (walk) => {
	const { page, picture } = walk;
	await openHome(walk);
	await button(walk, 'Spotlight').click();
	await picture('list');
	await page.getByText('New York without a ticket').click();
	// Users who live at the destination get another flight.
	await page.getByText('New York to Chicago').waitFor();
	await button(walk, 'See all hotels').waitFor();
	await picture('article');
	await button(walk, 'Back').click();
	await page.getByText('Lisbon, one tram stop at a time').click();
	await button(walk, 'See all hotels').click();
	await page.getByText('Lisbon, Portugal').waitFor();

	await page.goto('/newsletters/pack-light');
	await button(walk, 'See this flight').click();
	await page.getByText('Choose flight').waitFor();
	// The flight was opened from an article, yet it has to belong to the search tab. A missing
	// attribute becomes an empty string and fails the match.
	assert.match((await page.getByTestId('Tabs.Search').getAttribute('aria-selected')) ?? '', /true/);
});
