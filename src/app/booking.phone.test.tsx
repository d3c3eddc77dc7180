/*
 * Follows one hotel booking through the phone app with the helpers that `startApp` returns. The
 * steps build on each other, so their order matters. Expecting exactly one `confirmPayment` makes
 * a repeated payment fail the test too.
 */
import { startApp } from '@test/phoneApp';
import { journal } from '@/platform/journal';

// May run for 300,000 ms, which is five minutes, before Jest gives up.
test('a room can be booked and paid on phones, from its page to the confirmation', async () => {
	const { open, find, press, fill, switchOn, close } = await startApp();
	// The two dates make a stay of seven nights.
	open('hotel/8000494800001/station-bridge-lodge/2030-05-01/2030-05-08');
	await press('Reserve');
	await fill({
		'First Name': 'Ada',
		'Last Name': 'Lovelace',
		'Email Address': 'ada@example.com',
		'Confirm Email Address': 'ada@example.com',
		'Phone Number': '+1 212 555 0100',
	});
	await press('Continue');
	await fill({
		'Name on Card': 'Ada Lovelace',
		'Card Number': '4012 8888 8888 1881',
		'Expiration Date MM': '12',
		'Expiration Date YY': '99',
		'Security Code': '123',
	});
	await press('Billing Address');
	await fill({ 'Search for Address': '10 Main St' });
	await press('10 Main St');
	await switchOn('I agree to the');
	await press('Book now for');
	await find('Thank you for booking with Tarvolin!');
	expect(journal.read('payments', 'confirmPayment')).toHaveLength(1);
	await close();
}, 300_000);
