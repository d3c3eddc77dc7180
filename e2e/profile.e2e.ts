/*
 * Edits what a signed-in user has saved and checks that the demo backend kept it. One journey
 * moves the account to another e-mail address, confirmed through the demo mailbox, and the other
 * renames a traveler and then deletes the entry. Each signs in with a new address of its own.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';
import { agree, button, newAddress, signIn, typeInto, until } from './steps';

journey('A profile with another e-mail address', async (walk) => {
	const { page, picture } = walk;
	const other = newAddress('moved');
	await signIn(walk, newAddress());
	await page.goto('/me');
	const email = page.getByLabel('Email', { exact: true });
	// Wait for the saved address to be filled in, or it could replace the one typed next.
	await until(async () => (await email.inputValue()) !== '');
	await typeInto(email, other);
	await button(walk, 'Verify').click();
	await page.getByText('We just sent you an email.').waitFor();
	await agree(walk);

	const mailbox = await page.request.get(`/demo/mailbox?to=${encodeURIComponent(other)}`);
	// The mail holds a form, and posting to its action confirms the address as its button would.
	const [, link = ''] = /action="([^"]+)"/.exec(await mailbox.text()) ?? [];
	await page.request.post(link);
	await picture('unverified');
	// The app notices the confirmation by itself.
	await button(walk, 'Save').click();
	await page.getByRole('button', { name: 'Save', disabled: true }).waitFor();
	// Discards what the page remembers, so the address shown next must have been saved.
	await page.reload();
	await until(async () => (await email.inputValue()) === other);
});

journey('Saved travelers', async (walk) => {
	const { page, picture } = walk;
	await signIn(walk, newAddress());
	await page.goto('/me/travelers');
	await picture('travelers');
	await button(walk, 'Change').first().click();
	await typeInto(page.getByLabel('First Name'), 'Zed');
	await picture('form');
	// With an open keyboard, browsers scroll to the field while somebody types.
	await page.setViewportSize({ width: 390, height: 420 });
	const number = page.getByLabel('Known Traveler #');
	await typeInto(number, 'TT7654321');
	assert.equal(await number.inputValue(), 'TT7654321');
	await button(walk, 'Save').click();
	const names = page.getByRole('heading', { name: /Traveler$/ });
	await until(async () => (await names.last().innerText()) === 'Zed Jamie Traveler');

	// The renamed traveler was first in the list and is now last, so the last button belongs to
	// that entry.
	await button(walk, 'Delete').last().click();
	await agree(walk);
	await page.getByText('Zed Jamie Traveler').waitFor({ state: 'detached' });
});
