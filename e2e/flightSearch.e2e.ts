/*
 * Drives the results of a JFK to LAX flight search in a browser, from the list of departures
 * through the returns to an itinerary. The helpers at the top read the rows that can be tapped at
 * that moment. The journeys compare such readings before and after a tap, a scroll or a reply to
 * see that the lists keep their order and place. Listeners and routes are set up before the page
 * opens, since the first search starts with it. Where a position or an index matters, a journey
 * first waits for the progress bar to go or for a row to rest.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey, type Walk } from './journey';
import { tablet } from './screenSizes';
import { inDays, listenToRequests, readScreen, restingPlace, until } from './steps';

/**
 * The dates count from the day of the run, so the search never lies in the past. The return is
 * seven days after the departure.
 */
const search = `/flights/JFK/LAX/${inDays(60)}/${inDays(67)}`;
// With the permission granted, the results don't ask for it first.
const address = `${search}?pushPermission=authorized`;

/** The trips that can be tapped: the returns cover all departures except the chosen one. */
const trips = (page: Page) => page.locator('[data-testid="Flights.cell"]:not([aria-hidden=true])');
const apply = (page: Page) => page.getByRole('button', { name: 'Done' }).click();
/**
 * Gives no yes or no: it waits for the title and rejects if it doesn't appear in time. The match
 * is exact, so a longer text that contains the title doesn't count.
 */
const isTitle = (page: Page, title: string) => page.getByText(title, { exact: true }).waitFor();

/** Sorted by position, since a list that scrolls puts recycled rows in order a moment later. */
const rows = (page: Page) =>
	trips(page).evaluateAll((all) =>
		all
			.map((row) => ({ top: row.getBoundingClientRect().top, text: row.textContent ?? '' }))
			.sort((one, other) => one.top - other.top),
	);

/** Rounded up to quarter hours: trips in the same quarter are sorted by price. */
async function durations(page: Page) {
	return (await rows(page)).map(({ text }) => {
		// The first duration in the row's text counts. "5h31m" becomes 5 * 4 + ceil(31 / 15) = 23
		// quarters. "5h" has no minutes, so the default of 0 applies and gives 20. A row without a
		// duration gives 0.
		const [, hours = 0, minutes = 0] = text.match(/(\d+)h(?:(\d+)m)?/) ?? [];
		return Number(hours) * 4 + Math.ceil(Number(minutes) / 15);
	});
}

/** Waits until the returns have slid in and the chosen departure is at the top. */
async function seeReturns(page: Page) {
	await isTitle(page, 'Choose returning flight');
	// The chosen departure is row 0 here, so the third row exists only once returns have been
	// added below it. Waiting for it to rest keeps later taps and measurements off a list that is
	// still sliding.
	await trips(page).nth(2).waitFor();
	await restingPlace(trips(page).nth(2));
}

journey('Flight results, from the search to an itinerary', async ({ page, picture }) => {
	// Must listen before the page opens, or the first search would be missing and the check of the
	// polls would be off by one.
	const searches = listenToRequests(page, 'search.php');
	await page.goto(address);
	await trips(page).first().waitFor();
	await isTitle(page, 'Choose departing flight');
	await picture('some departures');
	await page.getByRole('progressbar').first().waitFor({ state: 'detached' });
	// The first request starts the search and is exempt; at least two more must follow, and each
	// of them must be a poll.
	assert.ok(
		searches.length > 2 && searches.slice(1).every((one) => one.get('poll') === 'true'),
		'More departures were asked for until all were there',
	);
	await picture('all departures');

	await page.getByText('Sort: Cost').click();
	await page.getByText('Duration', { exact: true }).last().click();
	await apply(page);
	await page.getByText('Sort: Duration').waitFor();
	// Polled, because the rows are sorted again some time after the label has changed. Equal
	// neighbours pass: 20, 23, 23 is in order, while 23, 20 is not. Row 0 has nothing before it to
	// compare with.
	await until(async () => {
		const all = await durations(page);
		return all.every((one, row) => row === 0 || one >= Number(all[row - 1]));
	});

	await page.getByText('Stops', { exact: true }).click();
	await page.getByText('Nonstop', { exact: true }).click();
	await apply(page);
	await page.getByTestId('Flights.resetFiltersHeaderButton').waitFor();
	// Looks at the text of all rows at once. The lookahead rejects it if "1 stop" or "2 stops"
	// occurs anywhere, and the rest asks for at least one "nonstop", so an empty list doesn't
	// pass. The s flag lets the dots cross the line breaks within rows.
	await until(async () =>
		/^(?!.*\d stops?).*nonstop/s.test((await trips(page).allInnerTexts()).join()),
	);
	// The rows above could have been filtered in the app alone; this waits until the backend is
	// asked with the filter too. A request without filters gives undefined, which keeps the wait
	// going.
	await until(async () => searches.at(-1)?.get('filters')?.includes('"stops"'));
	await picture('nonstop');
	await page.getByTestId('Flights.resetFiltersHeaderButton').click();

	// A second tap doesn't undo the choice.
	await trips(page).nth(1).dblclick();
	await seeReturns(page);
	await picture('returns');
	await page.getByText('Change', { exact: true }).click();
	await isTitle(page, 'Choose departing flight');

	// Another departure than the first time, so the returns have to follow the new choice.
	await trips(page).nth(3).click();
	await seeReturns(page);
	// Measured after the returns have come to rest, as the same row is compared with this place
	// once the itinerary has been opened and closed.
	const departure = await restingPlace(trips(page).first());
	await trips(page).last().click();
	await page.getByTestId('FlightDetails.container').waitFor();
	await page.getByTestId('FlightDetails.button.back').click();
	await seeReturns(page);
	assert.deepEqual(await restingPlace(trips(page).first()), departure, 'The lists stay in place');
});

journey(
	'The price advice closes on a phone lying on its side',
	async ({ page }) => {
		await page.goto(address);
		const advice = page.getByRole('button', { name: /^Prediction/ });
		await advice.click();
		await page.getByRole('slider').waitFor();
		// The button can move while the panel opens. The second click, which closes the panel, has
		// to wait until the button stands still.
		await restingPlace(advice);
		await advice.click();
		await page.getByRole('slider').waitFor({ state: 'detached' });
	},
	{ viewport: { width: 740, height: 290 } },
);

journey('Going back from the returns keeps the chosen departure in view', async ({ page }) => {
	await page.goto(address);
	// Waits for five rows but not for the end of the search, so that a departure is chosen while
	// others are still to come.
	await trips(page).nth(4).waitFor();
	// The wheel scrolls whatever is under the pointer, so the pointer has to be over the list
	// first.
	await page.mouse.move(200, 600);
	await page.mouse.wheel(0, 2000);
	await restingPlace(trips(page).nth(6));
	await trips(page).nth(6).click();
	await seeReturns(page);
	// Keeps the row's text from its first clock time on. The departure is found again by this
	// text, since its index can change when more departures arrive.
	const [chosen] = (await trips(page).first().textContent())?.match(/\d+:\d\d.*/) ?? [];
	// More departures arrive now.
	await page.getByText('Change', { exact: true }).click();
	await page.getByRole('progressbar').first().waitFor({ state: 'detached' });
	const { y } = await restingPlace(trips(page).filter({ hasText: chosen }));
	// The bounds are distances from the top of the window: below 100 the row would be too far up,
	// and from 250 on it would no longer be the one at the top.
	assert.ok(y > 100 && y < 250, 'It stands at the top');
});

journey('Going back from a flight keeps the place of a list that was moving', async (walk) => {
	const { page } = walk;
	// Without a return date this is a one-way search, so a tap on a trip leads straight to the
	// flight's details.
	await page.goto(`/flights/JFK/LAX/${inDays(60)}?pushPermission=authorized`);
	await trips(page).first().waitFor();
	await page.getByRole('progressbar').first().waitFor({ state: 'detached' });
	// Taps the last row at the first scroll event, while the list is still moving. Scroll events
	// of an element don't bubble, so the window hears them only in the capture phase. With `once`,
	// later events don't tap again.
	await trips(page)
		.last()
		.evaluate((trip: HTMLElement) =>
			addEventListener('scroll', () => trip.click(), { capture: true, once: true }),
		);
	await page.mouse.move(200, 600);
	await page.mouse.wheel(0, 1500);
	await page.getByTestId('FlightDetails.container').waitFor();
	await readScreen(walk);
	await page.getByTestId('FlightDetails.button.back').click();
	// At least one row has to be within the window, as a list could have the right offset and
	// still show nothing there.
	await until(async () => (await rows(page)).some(({ top }) => top > 200 && top < 700));
	const list = page.getByTestId('Flights.list').first();
	// The whole distance of the wheel, although the tap came at the start of the movement.
	assert.equal(await list.evaluate(({ scrollTop }) => scrollTop), 1500);
});

journey(
	'Going back scrolls to the top if the filters exclude the chosen departure',
	async ({ page }) => {
		await page.goto(address);
		await page.getByRole('progressbar').first().waitFor({ state: 'detached' });
		await page.mouse.move(200, 600);
		await page.mouse.wheel(0, 1000);
		await restingPlace(trips(page).first());
		// A departure with one stop is what the "Nonstop" filter excludes below. It has to be on
		// screen, because the list has been scrolled.
		await trips(page).filter({ hasText: '1 stop' }).filter({ visible: true }).last().click();
		await seeReturns(page);
		await page.getByText('Stops', { exact: true }).click();
		await page.getByText('Nonstop', { exact: true }).click();
		await apply(page);
		await page.getByText('Change', { exact: true }).click();
		await isTitle(page, 'Choose departing flight');
		// A first row more than 200 points down means that the list is at its start. Without rows
		// the value is NaN, which fails the comparison, so the wait goes on.
		await until(async () => Number((await rows(page))[0]?.top) > 200);
	},
);

journey('Cheaper flights that arrive later appear at the top', async ({ page }) => {
	// Changes the backend's replies on their way to the page. While a search is incomplete, only
	// the last twenty departures get through, so the others arrive with the final reply.
	await page.route('**/search.php*', async (route) => {
		const reply = await (await route.fetch()).json();
		const { outbound } = reply.itineraries;
		const dearest = outbound.slice(-20);
		if (reply.incomplete) reply.itineraries.outbound = dearest;
		// Applies from the first request with filters on. `slice` copies the array but not the
		// flights in it, so the new price also shows in the reply. The 100 appears in the list as
		// "$1".
		if (route.request().url().includes('filters=')) {
			for (const flight of dearest.slice(-3)) flight.min_round_trip_price = 100;
		}
		await route.fulfill({ json: reply });
	});
	await page.goto(address);
	await trips(page).first().waitFor();
	await page.getByRole('progressbar').first().waitFor({ state: 'detached' });
	await restingPlace(trips(page).first());
	const [first] = await rows(page);
	// The flights added by the final reply must not push the list away from its start.
	assert.ok(first && first.top > 200, 'The list still stands at its top');

	await page.mouse.move(200, 600);
	await page.mouse.wheel(0, 250);
	// The first row has to be above the window's edge, or the check at the end would prove
	// nothing.
	await until(async () => Number((await rows(page))[0]?.top) < 0);
	await page.getByText('Travel Hacks', { exact: true }).click();
	await page.getByText('Tarvolining', { exact: true }).last().click();
	await apply(page);
	// The end of the text is part of the pattern, so "$1" matches but "$182" doesn't.
	const cheapest = trips(page).filter({ hasText: /\$1$/ });
	await cheapest.first().waitFor();
	assert.ok((await restingPlace(cheapest.first())).y > 200, 'It stands at its top again');
});

journey('The Tab key leads from flight to flight, down and up again', async ({ page }) => {
	await page.goto(address);
	await trips(page).first().waitFor();
	await page.getByRole('progressbar').first().waitFor({ state: 'detached' });
	await restingPlace(trips(page).first());
	await trips(page).first().focus();
	const list = page.getByTestId('Flights.list').first();
	/** Where the control with the focus stands in the list. */
	const placeOfFocus = () =>
		list.evaluate(async (element) => {
			// The list adds flights while it scrolls.
			for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame);
			// Adding the scroll offset gives a place within the content that scrolling doesn't
			// change: offset 300 and top 250 make 550, and so do 400 and 150.
			return element.scrollTop + Number(document.activeElement?.getBoundingClientRect().top);
		});
	let place = await placeOfFocus();
	// The second key starts from where the first one ended, so the focus goes thirty steps down
	// and then thirty up.
	for (const [key, direction] of [['Tab', 1] as const, ['Shift+Tab', -1] as const]) {
		for (let presses = 0; presses < 30; presses++) {
			await page.keyboard.press(key);
			const next = await placeOfFocus();
			// The direction turns steps upwards into positive numbers: from 650 to 550 with
			// Shift+Tab is 100. A jump of 200 fails, as does a step the wrong way.
			const way = (next - place) * direction;
			assert.ok(way >= 0 && way <= 110, `${key} leads to the flight beside, not ${way} points on`);
			place = next;
		}
	}
});

journey('A search continues when the connection returns', async ({ page }) => {
	await page.goto(`${address}&connection=offline`);
	await page.getByRole('button', { name: 'Retry' }).waitFor();
	await page.locator('[data-testid="Flights.topFilters"][aria-disabled=true]').waitFor();
	// Nothing is reloaded and "Retry" isn't tapped, so the trips can come only from the app
	// noticing the connection.
	await page.evaluate(() => device.settings.set({ connection: 'online' }));
	await trips(page).first().waitFor();
});

/** Shares what is on show, and opens the link. */
async function openShared({ page, journal }: Walk) {
	await page.getByRole('button', { name: 'Share' }).last().click();
	// The entry is written some time after the tap, so this polls until there is one and returns
	// it.
	const shared = await until(async () => (await journal('shareSheet'))[0]);
	// Searches the whole entry as text, whichever field holds the link. The link ends at the
	// closing quote or at a space.
	const [link = ''] = JSON.stringify(shared).match(/http[^"\s]+/) ?? [];
	// The shared link replaces the address that granted the permission, so it is granted here,
	// before the link opens.
	await page.evaluate(() => device.settings.set({ pushPermission: 'authorized' }));
	await page.goto(link);
}

journey('A shared departure opens on its returns', async (walk) => {
	const { page } = walk;
	await page.goto(address);
	await trips(page).first().click();
	await isTitle(page, 'Choose returning flight');
	// On the returns, the first row is the chosen departure. The opened link has to show the same
	// text there.
	const chosen = await trips(page).first().innerText();
	await openShared(walk);
	await isTitle(page, 'Choose returning flight');
	assert.equal(await trips(page).first().innerText(), chosen);
});

journey('A shared round trip opens at the same price', async (walk) => {
	const { page } = walk;
	await page.goto(address);
	// Self-transfers and separate tickets have a badge behind the row, and aren't sold together.
	const ordinary = trips(page)
		.and(page.locator(':last-child'))
		.filter({ hasNotText: 'tarvolining' });
	await ordinary.first().click();
	await seeReturns(page);
	// The first row is the departure.
	await ordinary.nth(1).click();
	const itinerary = page.getByTestId('FlightDetails.container');
	// The button shows that the itinerary has loaded; only then is the price read from it.
	await itinerary.getByText('Book Now').waitFor();
	const [price = ''] = (await itinerary.innerText()).match(/\$\d+/) ?? [];
	await openShared(walk);
	await itinerary.getByText('Book Now').waitFor();
	await itinerary.getByText(price).first().waitFor();
});

journey(
	'Flight results on a tablet',
	async ({ page, picture }) => {
		await page.goto(`${address}&isTablet=true`);
		await trips(page).first().click();
		await isTitle(page, 'Choose returning flight');
		await trips(page).nth(2).click();
		await page.getByTestId('FlightDetails.container').waitFor();
		await picture('with an itinerary beside the returns');
		// The returns can still be tapped beside the open itinerary, and a second tap on the same
		// one closes it.
		await trips(page).nth(2).click();
		await page.getByTestId('FlightDetails.container').waitFor({ state: 'detached' });
	},
	{ viewport: tablet },
);
