/*
 * Leads a creator from the account tab to a linked TikTok account, once by name and a code, once
 * by signing in there. Both journeys open the programme first and then the dashboard, which asks
 * for a sign-in on the way. The first one replaces the backend's settings to get the way by name.
 * Each has an attempt turned down before one succeeds, to show that the screen stays usable.
 */
import assert from 'node:assert/strict';
import { journey, type Walk } from './journey';
import { button, newAddress, readScreen, restingPlace, typeInto } from './steps';

async function openProgramme(walk: Walk) {
	const { page } = walk;
	await page.goto('/');
	// The backend's settings decide whether there is a creator programme.
	await page.waitForResponse(/config\.php/);
	await page.getByTestId('Tabs.Account').click();
	await button(walk, 'TikTok').click();
	await page.getByText('Ready to earn? Start here.').waitFor();
	await readScreen(walk);
}

/** From the programme's page to the creator's dashboard, through the sign-in. */
async function openDashboard(walk: Walk) {
	const { page } = walk;
	// Nobody is signed in yet, so the button leads to an account form first, and from there to the
	// sign-in.
	await button(walk, 'View Dashboard').first().click();
	await page.getByText('Already have an account?').click();
	await typeInto(page.getByTestId('SignIn.input.email'), newAddress());
	await typeInto(page.getByTestId('SignIn.input.password'), 'secret1');
	await page.getByTestId('SignIn.button.signIn').click();
	await page.getByText('Post your first video').waitFor();
}

journey('A creator links an account by its name and verifies it', async (walk) => {
	const { page, picture, setFaults } = walk;
	const features = { requires_captcha: false, tiktok: true, tiktok_fallback: true };
	// Set before the app is opened, because the settings are requested while it starts.
	await setFaults([{ file: 'config.php', reply: { features } }]);
	await openProgramme(walk);
	const slider = page.getByRole('slider');
	await slider.press('ArrowRight');
	await page.getByText('Current Simulated Views: 1,000,000').waitFor();
	// The box is null for a slider that isn't visible. assert.fail never returns, so the three
	// numbers are certain afterwards.
	const { x, y, height } = (await slider.boundingBox()) ?? assert.fail();
	// Three pixels from the left edge and at half the height, this lands at the low end of the
	// slider, where the credit is $25.
	await page.mouse.click(x + 3, y + height / 2);
	await page.getByText('Potential Travel Credit: $25').waitFor();
	await picture('programme');

	await openDashboard(walk);
	await button(walk, 'Connect TikTok').click();
	const name = page.getByLabel('Enter your TikTok username');
	await typeInto(name, 'taken');
	await button(walk, 'Proceed').click();
	await page.getByText('taken is linked already.').waitFor();
	await button(walk, 'OK').click();
	await typeInto(name, 'robin.travels');
	// The first name was sent with the button, this one with the Enter key: both have to work.
	await name.press('Enter');
	await page.getByText('Locked until Verified').waitFor();
	await picture('locked');

	await button(walk, 'Verify').click();
	await button(walk, 'Copy Code').click();
	await picture('code');
	// The button that opened this step has the same name and comes earlier in the document.
	await button(walk, 'Verify').last().click();
	// Without exact, the text "Locked until Verified" would match as well.
	await page.getByText('Verified', { exact: true }).waitFor();
	await page.getByRole('tab', { name: 'Videos' }).click();
	await restingPlace(page.getByText('Status: Pending'));
	await picture('videos');
	await button(walk, 'Close').click();
	await button(walk, /^TikTok.*30\.4K/).waitFor();
});

journey('A creator links an account by signing in', async (walk) => {
	const { page, picture, setFaults } = walk;
	await openProgramme(walk);
	await openDashboard(walk);
	const connect = button(walk, 'Connect TikTok');
	// After each unfinished sign-in the button has to work again, which the next click on it
	// proves.
	for (const answer of ['Never answer', 'Cancel']) {
		await connect.click();
		await page.getByRole('button', { name: answer, exact: true }).click();
	}
	// Only one request is turned down, so the same steps succeed when they are repeated below.
	await setFaults([
		{ file: 'tiktok.php', reply: { success: false, reason: 'Not now.' }, times: 1 },
	]);
	await connect.click();
	await page.getByRole('button', { name: 'Continue', exact: true }).click();
	await page.getByText('Not now.').waitFor();
	await button(walk, 'OK').click();
	await connect.click();
	await page.getByRole('button', { name: 'Continue', exact: true }).click();
	await page.getByText("You've reached Tier 10K views!").waitFor();
	await picture('summary');

	await page.getByText('More information here').click();
	// This time the summary has to open without another sign-in.
	await button(walk, 'View Dashboard').first().click();
	await page.getByTestId('TikTokSummary.Plane').waitFor();
});
