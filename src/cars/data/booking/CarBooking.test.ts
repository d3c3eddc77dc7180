/*
 * Checks when the birthday of a saved traveller reaches the driver of a booking and when it goes
 * away again. The backend's reply is mocked, so the lookup that welcomeUser starts can only finish
 * after the synchronous steps of a test.
 */
import { Router } from '@/core/backend/Router';
import { CarBooking } from './CarBooking';

const user = { first_name: 'Ada', last_name: 'Lovelace' };
const saved = { name_first: 'Ada', name_last: 'Lovelace', birthday: '1980-12-10' };

/** Returns the birthday after the saved travellers have loaded. */
async function birthdayAfter(change: (booking: CarBooking) => void) {
	jest.spyOn(Router, 'requestJSON').mockImplementation(async () => ({ travelers: [saved] }));
	const booking = new CarBooking();
	booking.welcomeUser(user);
	// The lookup has started but its reply isn't handled yet, so this change competes with it.
	change(booking);
	// A timer runs after the waiting promise callbacks, so the lookup has ended by then.
	await new Promise((done) => setTimeout(done));
	return booking.state.bookPostInfo.driver.birthday;
}

test('the saved birthday is only filled in for the account’s own name', async () => {
	expect(await birthdayAfter(() => {})).toBe('1980-12-10');
	expect(await birthdayAfter((booking) => booking.changeDriver({ first_name: 'Bob' }))).toBe(
		undefined,
	);
	const typed = { birthday: '1990-01-01' };
	expect(await birthdayAfter((booking) => booking.changeDriver(typed))).toBe('1990-01-01');
	expect(await birthdayAfter((booking) => booking.stopAsking())).toBe(undefined);
});

test('the saved birthday goes with another driver', async () => {
	jest.spyOn(Router, 'requestJSON').mockImplementation(async () => ({ travelers: [saved] }));
	const booking = new CarBooking();
	booking.welcomeUser(user);
	await new Promise((done) => setTimeout(done));
	// Both changes hit the same booking without a pause: the birthday that Bob removes returns for
	// Ada from the remembered traveller.
	const birthdays = ['Bob', 'Ada'].map((first_name) => {
		booking.changeDriver({ first_name });
		return booking.state.bookPostInfo.driver.birthday;
	});
	expect(birthdays).toEqual([undefined, saved.birthday]);
});
