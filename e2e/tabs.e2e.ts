/*
 * Opens each of the four tabs on both window sizes and takes a picture of it. At the end it asks
 * the backend for its configuration from within the page, so the request takes the same way as one
 * made by a script there.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';
import { phone, tablet } from './screenSizes';
import { button } from './steps';

for (const [name, viewport] of Object.entries({ phone, tablet })) {
	journey(
		`The four tabs on a ${name}`,
		async (walk) => {
			const { page, picture } = walk;
			await page.goto('/');
			for (const tab of ['Home', 'Search', 'Trips', 'Account']) {
				await page.getByTestId(`Tabs.${tab}`).click();
				// Users with tracked prices are asked for notifications.
				if (tab === 'Trips') await button(walk, 'No thanks, another time!').click();
				await picture(tab);
			}
			const reply = await page.evaluate(async () => (await fetch('/api/config.php')).json());
			assert.equal(reply.success, true);
		},
		{ viewport },
	);
}
