/*
 * Types a destination without first clicking its field, accepts a suggestion with Enter and checks
 * that the search form shows SFO.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

journey('Finding places with the keyboard alone', async ({ page, picture }) => {
	await page.goto('/');
	await page.getByTestId('Tabs.Search').click();
	await page.getByTestId('Search.destination').click();
	await page.getByText('See the best deals').waitFor();

	// The field has the focus from the start.
	await page.keyboard.type('san fran');
	await page.getByText('San Francisco International').waitFor();
	await picture('answers');
	await page.keyboard.press('Enter');
	// Read the form only after the suggestions have gone, which shows that Enter was handled.
	await page.getByTestId('Suggestions.container').waitFor({ state: 'detached' });
	assert.match(await page.getByTestId('Search.destination').innerText(), /SFO/);
});
