/** @jest-environment-options {"url": "https://site.example/flights/book/token?isTablet=true"} */
import { backButton } from './backButton';

/** What the browser does when its back button is pressed. */
function pressBack() {
	return new Promise<void>((resolve) => {
		addEventListener('popstate', () => resolve(), { once: true });
		history.back();
	});
}

beforeAll(() => {
	// Browsers would pass over an entry that was laid before the first touch.
	expect(history.state).toBeNull();
	document.body.click();
});

test('an address that was left stays forgotten on the way back', async () => {
	const end = backButton.subscribe(() => true);
	backButton.leaveAddress();
	expect(location.href).toBe('https://site.example/?isTablet=true');
	await pressBack();
	expect(location.href).toBe('https://site.example/?isTablet=true');
	end();
});

test("the browser's back button goes back in the app, again and again, and then leaves it", async () => {
	let openScreens = 2;
	const end = backButton.subscribe(() => openScreens > 0 && openScreens-- > 0);
	const leave = jest.spyOn(history, 'back');
	await pressBack();
	await pressBack();
	expect(openScreens).toBe(0);
	expect(leave).toHaveBeenCalledTimes(2);
	await pressBack();
	expect(leave).toHaveBeenCalledTimes(4);
	end();
});
