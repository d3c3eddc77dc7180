/*
 * Searches for a flight, a hotel and a car in one go, once on a phone and once on a tablet. Each
 * search builds on the one before: the flight's destination fills in the hotel form, and each
 * finished search has to appear among the recent ones after the way back. At the end the analytics
 * journal must contain one search of each kind, in this order.
 */
import assert from 'node:assert/strict';
import { journey, type Walk } from './journey';
import { phone, tablet } from './screenSizes';
import { addRoom, back, button, pickPlace, pickWeek } from './steps';

async function walkThroughSearches(walk: Walk, start: string) {
	const { page, picture, journal } = walk;
	await page.goto(start);
	await page.getByTestId('Tabs.Search').click();

	await page.getByTestId('Search.source').click();
	await pickPlace(walk, 'boston', 'BOS');
	await page.getByTestId('Search.destination').click();
	await pickPlace(walk, 'los ang', 'LAX');
	await button(walk, 'Select dates').click();
	// Kept to check below that the form still shows the same week after the travelers have
	// changed.
	const dates = await pickWeek(walk);
	// The second tap doesn't close the sheet that the first one opens.
	await button(walk, 'Travelers').dblclick();
	await button(walk, '+ Adult').click();
	await page.getByText('Class', { exact: true }).click();
	await page.getByText('Business').click();
	await button(walk, 'Done').click();
	await button(walk, `Select dates: ${dates}`).waitFor();
	await picture('flights');
	// Starts to listen before the click. If it began afterwards, the request could already be gone
	// and the wait would run out.
	const request = page.waitForRequest(/api\/search\.php/);
	await button(walk, 'Search Flights').click();
	const { searchParams } = new URL((await request).url());
	// One tap on "+ Adult" makes two adults, so the form starts with one. Parameters are strings,
	// and a missing one would be null and fail the comparison.
	assert.deepEqual(
		['from', 'to', 'counts[adults]', 'fare_class'].map((name) => searchParams.get(name)),
		['BOS', 'LAX', '2', 'business'],
	);
	await button(walk, 'No thanks, another time!').click();
	await back(walk);

	const recent = page.getByTestId('Suggestions.location').filter({ hasText: 'BOS - LAX' });
	await recent.waitFor();
	await picture('recent searches');
	// Repeats the flight search from the list, without the form.
	await recent.click();
	await page.getByText('Choose departing flight').waitFor();
	await back(walk);

	// Hotel and car follow the flight's destination.
	await button(walk, 'Hotels').click();
	await button(walk, 'To: Los Angeles').waitFor();
	await button(walk, '1 room 2 guests').click();
	await addRoom(walk);
	await button(walk, '+ Number of Children').click();
	await picture('rooms and guests');
	await button(walk, 'Done').click();
	// One more room and one child turn "1 room 2 guests" into "2 rooms 3 guests": the added room
	// brings no guest of its own.
	await button(walk, '2 rooms 3 guests').waitFor();
	await picture('hotels');
	await button(walk, 'Search Hotels').click();
	await page.getByTestId('Flights.navigation.label.date').waitFor();
	await back(walk);
	await page.getByTestId('Suggestions.location').filter({ hasText: 'Los Angeles' }).waitFor();

	await button(walk, 'Cars').click();
	// Shows the field for a separate drop-off location, which the next step fills in.
	await page.getByRole('switch').click();
	await button(walk, 'Drop-off Location').click();
	await pickPlace(walk, 'san diego', 'San Diego');
	await page.getByLabel('Pick-up Time').selectOption('09:30 am');
	await page.getByLabel(/^Driver's license/).selectOption('France');
	await picture('cars');
	await button(walk, 'Search Cars').click();
	await page.getByTestId('Cars.list').waitFor();
	await back(walk);
	await page.getByTestId('Suggestions.location').filter({ hasText: 'San Diego' }).waitFor();
	await picture('recent cars');

	// The comparison is exact, so the repeated search from the recent list must not count as a
	// second "flight". `Object` keeps an entry without parameters from throwing; its type is then
	// undefined.
	const taps = (await journal('analytics', 'logEvent'))
		.map(({ args }) => args)
		.filter(({ name }) => name === 'tb__search__in__search0')
		.map(({ params }) => Object(params).type);
	assert.deepEqual(taps, ['flight', 'hotel', 'car']);
}

journey('Searches on a phone', (walk) => walkThroughSearches(walk, '/'), { viewport: phone });
// The tablet layout is requested in the address as well as by the size of the window.
journey('Searches on a tablet', (walk) => walkThroughSearches(walk, '/?isTablet=true'), {
	viewport: tablet,
});
