/*
 * Manages tracked searches and a booked flight, including a refused deletion and a cancellation.
 * Each journey signs in with a new address, because it changes the account: a second run with the
 * same one would find a switch already off or a flight already canceled. Screens are opened after
 * `signIn`, since those opened earlier don't know the user.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';
import { agree, back, button, clickInFrame, newAddress, signIn, until } from './steps';

journey('Tracked searches', async (walk) => {
	const { page, picture, setFaults, complaints } = walk;
	await signIn(walk, newAddress());
	await page.goto('/me/alerts');
	await button(walk, 'No thanks, another time!').click();
	const miami = page.getByRole('switch', { name: 'New York to Miami' });
	await miami.click();
	// `isChecked` answers at once, so it is asked again until the switch has turned.
	await until(async () => !(await miami.isChecked()));
	await picture('alerts');

	// Deleting is undone when the backend refuses it.
	await setFaults([{ file: 'price_alert.php', method: 'DELETE', status: 500, delay: 3000 }]);
	const london = button(walk, 'Delete New York to London');
	await london.click();
	await agree(walk);
	// The row disappears while the refusal is still held back for three seconds. Without that
	// delay it could be back before this line looks.
	await london.waitFor({ state: 'detached' });
	await page.getByText('Something went wrong.').waitFor();
	await agree(walk);
	await london.waitFor();
	// Takes the expected error out of the list and makes sure that it was the refusal.
	assert.match(complaints.splice(0).join(), /500/);

	await button(walk, /^New York to Los Angeles/)
		.last()
		.click();
	await page.getByTestId('Flights.navigation.label.toAirport').getByText('LAX').waitFor();
	await back(walk);
	await miami.waitFor();
	assert.equal(await miami.isChecked(), false, 'It stays off once the list has loaded again');
});

journey('A booked flight', async (walk) => {
	const { page, picture, setFaults } = walk;
	// Kept, because the tickets and the mailbox need the same address as the account.
	const id = newAddress();
	await page.goto('/me/bookings');
	await page.getByText('Sign in for a better experience.').waitFor();
	await signIn(walk, id);
	// Both tickets share locator and short name and differ only in `infoMain`. The list must show
	// both instead of taking them for one.
	const ticket = { type: 0, email: id, locator: 'SAME', tiny: 'same' };
	const tickets = ['Way there', 'Way back'].map((infoMain) => ({ ...ticket, infoMain }));
	await setFaults([{ file: 'bookings.php', reply: { bookings: tickets } }]);
	await page.goto('/me/bookings');
	for (const { infoMain } of tickets) await page.getByText(infoMain).waitFor();
	// Ends the made-up reply, so the visits below show the account's own bookings.
	await setFaults([]);

	await page.goto('/me/bookings/past');
	await page.getByText('Past bookings').waitFor();
	await picture('bookings');
	await page.goto('/me/bookings');
	// The home tab may contain the same search.
	await page.getByText('New York - Los Angeles').last().click();
	await page.getByText('Trip to Los Angeles').waitFor();
	await picture('confirmation');

	await page.getByTestId('FlightConfirmation.resend').click();
	await button(walk, 'Send').last().click();
	await clickInFrame(page.locator('iframe'), 'Solve');
	await page.getByText('Confirmation sent!').waitFor();
	await agree(walk);
	// The address contains a plus sign, which a query would turn into a space; encoded as "%2B" it
	// arrives intact.
	const mailbox = await page.request.get(`/demo/mailbox?to=${encodeURIComponent(id)}`);
	assert.match(await mailbox.text(), /Your flight to Los Angeles/);

	await page.getByTestId('FlightConfirmation.cancel').click();
	await button(walk, 'Yes').click();
	await page.getByText('Your request has been submitted.').waitFor();
	await agree(walk);
	await page.getByText('CANCELED').waitFor();
	// `count` doesn't wait, so the check comes after "CANCELED" has appeared: a canceled flight
	// can't be canceled again.
	assert.equal(await page.getByTestId('FlightConfirmation.cancel').count(), 0);
});
