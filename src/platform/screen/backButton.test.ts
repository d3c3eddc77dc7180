/** @jest-environment-options {"url": "https://site.example/flights/book/token?isTablet=true"} */
import { backButton } from './backButton';

/** Presses the browser's back button, and waits until the page has returned to its entry. */
function pressBack() {
	return new Promise<void>((resolve) => {
		addEventListener('popstate', () => setTimeout(resolve, 50), { once: true });
		history.back();
	});
}

beforeAll(() => {
	// Browsers skip history entries that were added before the first tap.
	expect(history.state).toBeNull();
	document.body.click();
});

test('an address that was left doesn’t return with the back button', async () => {
	const end = backButton.subscribe(() => true);
	backButton.leaveAddress();
	expect(location.href).toBe('https://site.example/?isTablet=true');
	await pressBack();
	expect(location.href).toBe('https://site.example/?isTablet=true');
	end();
});

test('the browser’s back button first closes the app’s screens, then leaves the app', async () => {
	let openScreens = 2;
	const end = backButton.subscribe(() => openScreens > 0 && openScreens-- > 0);
	const leave = jest.spyOn(history, 'back');
	const addEntry = jest.spyOn(history, 'pushState');
	await pressBack();
	await pressBack();
	expect(openScreens).toBe(0);
	expect(leave).toHaveBeenCalledTimes(2);
	// Safari would skip it, and leave the app at the next press.
	expect(addEntry).not.toHaveBeenCalled();
	await pressBack();
	expect(leave).toHaveBeenCalledTimes(4);
	// In a new tab the app stays, since there is no page before it.
	document.body.click();
	openScreens = 1;
	await pressBack();
	expect(openScreens).toBe(0);
	end();
});
