/*
 * Takes a promo code from the offer on the start page to the list of promotions, then opens two
 * more codes by link: one that can be claimed and one that is refused. The config reply has to be
 * in place before the reload, because the page that loads next should already find the unclaimed
 * code.
 */
import { journey } from './journey';
import { button, readScreen } from './steps';

journey('Promotions', async (walk) => {
	const { page, picture, setFaults } = walk;
	// The callback runs inside the page and can't see `link`, so the finished address goes in as
	// an argument.
	const open = (link: string) =>
		page.evaluate((url) => device.events.linkOpened.emit(url), `tarvolin://me/promotions${link}`);
	await page.goto('/');
	await page.evaluate(() =>
		device.settings.set({ remoteValues: { isPromotionsScreenEnabled: true } }),
	);

	await setFaults([
		{ file: 'config.php', reply: { features: { unclaimed_hotel_promo_code: 'KR27P9M' } } },
	]);
	await page.reload();
	await page.getByText('10% off of Tarvolin Rates').waitFor();
	await picture('offer');
	await button(walk, 'Claim Promo').click();
	await page.getByText('Your promo code was applied').waitFor();
	await picture('claimed');

	await open('');
	await page.getByText('Get 14% off with KR27P9M').waitFor();
	await open('/WQZU35');
	// Without this pause the app could ignore the tap on the claim button.
	await readScreen(walk);
	await button(walk, 'Claim Promo').click();
	await page.getByText('Get 16% off with WQZU35').waitFor();
	await button(walk, 'Claim Promo').waitFor({ state: 'detached' });
	await picture('list');

	await open('/NONE');
	await page.getByText('Provided code is invalid').waitFor();
	await picture('unknown');
});
