/*
 * Plays the daily map game against the demo backend, once until the player has won and once until
 * the score is refused. The demo is told beforehand how the rounds should go, so this has to
 * happen before the page opens. Both journeys share the same run through the twelve levels and
 * differ in what follows the last answer.
 */
import assert from 'node:assert/strict';
import { journey, type Walk } from './journey';
import { button, until } from './steps';

const setRounds = ({ page }: Walk, settings: object) =>
	page.request.put('/demo/game', { data: settings });

/** Always answers with the eastern half. */
async function playToTheEnd(walk: Walk) {
	const { page } = walk;
	await button(walk, 'Play Now').last().click();
	await page.getByText('Tap on one side of the map').click();
	for (let level = 1; level <= 12; level++) {
		// Each answer brings up an alert that goes away by itself. Waiting for both keeps one tap
		// to one level: without the first wait, the second would pass before the alert had
		// appeared.
		await button(walk, 'Which side? →').click();
		await page.getByRole('alert').waitFor();
		if (level === 1) await walk.picture('answer');
		await page.getByRole('alert').waitFor({ state: 'detached' });
	}
}

journey('The daily game', async (walk) => {
	const { page, picture, journal } = walk;
	await setRounds(walk, { minutes: 60, playerWins: true, map: 'at once' });
	await page.goto('/');
	await button(walk, /Play EVERY DAY/).click();
	await button(walk, 'Play Now').last().waitFor();
	await picture('invitation');
	await playToTheEnd(walk);

	await page.getByText('Winner will be announced in').last().waitFor();
	await picture('wait');
	await button(walk, 'Share').click();
	const shared = await until(async () => (await journal('shareSheet'))[0]);
	assert.match(String(shared.args.message), /http/);
	await button(walk, 'Dismiss').click();

	// After the round, players who return to the app see who has won.
	await setRounds(walk, { endsIn: 1 });
	// Leaving and returning is simulated on the running page, without a reload.
	await page.evaluate(() => {
		device.settings.set({ appState: 'background' });
		device.settings.set({ appState: 'active' });
	});
	await page.getByText('YOU WON!').waitFor();
	await picture('win');
	await button(walk, 'Close').last().click();
	await button(walk, /^No thanks/).click();
	await page.getByText('You won $100!').waitFor();
});

journey('A score that the backend refuses', async (walk) => {
	const { page, setFaults } = walk;
	await setRounds(walk, { minutes: 60, map: 'at once' });
	await setFaults([
		{
			file: 'tarv_guesser.php',
			method: 'POST',
			// Replaces the whole reply: with `reply`, the demo would still count the game as played.
			text: JSON.stringify({ success: false, message: 'This game is over.' }),
		},
	]);
	await page.goto('/tarvguesser');
	await playToTheEnd(walk);
	await page.getByText('This game is over.').waitFor();
	await button(walk, 'OK').click();
	await page.getByText('This game is over.').waitFor({ state: 'detached' });
	// After the refusal the player is back at the invitation to play.
	await button(walk, /Play EVERY DAY/).waitFor();
});
