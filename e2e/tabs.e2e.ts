import assert from 'node:assert/strict';
import { journey } from './journey';
import { phone, tablet } from './screenSizes';

for (const [name, viewport] of Object.entries({ phone, tablet })) {
	journey(
		`The four tabs on a ${name}`,
		async ({ page, picture }) => {
			await page.goto('/');
			for (const tab of ['Home', 'Search', 'Trips', 'Account']) {
				await page.getByTestId(`Tabs.${tab}`).click();
				await picture(tab);
			}
			const reply = await page.evaluate(async () => (await fetch('/api/config.php')).json());
			assert.equal(reply.success, true);
		},
		{ viewport },
	);
}
