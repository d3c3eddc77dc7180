import type { Locator, Page } from 'playwright-core';
import { PATIENCE, type Walk } from './journey';

/** "YYYY-MM-DD" */
export const inDays = (days: number) =>
	new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);

/** Returns a list to which every later request for this backend file is added. */
export function listenToRequests(page: Page, file: string): URLSearchParams[] {
	const asked: URLSearchParams[] = [];
	page.on('request', (request) => {
		const { pathname, searchParams } = new URL(request.url());
		if (pathname === `/api/${file}`) asked.push(searchParams);
	});
	return asked;
}

/** Repeats `ask` until it returns a result, for conditions that Playwright can't wait for. */
export async function until<Answer>(ask: () => Promise<Answer | undefined | false>) {
	const end = performance.now() + PATIENCE;
	while (performance.now() < end) {
		const answer = await ask();
		if (answer) return answer;
		await new Promise((resolve) => setTimeout(resolve, 50));
	}
	throw new Error(`There is still no answer to ${ask}`);
}

/**
 * The position of an element after all animations. Counts frames instead of time, since a busy
 * machine draws fewer.
 */
export const restingPlace = (part: Locator) =>
	part.evaluate(async (element) => {
		let place = element.getBoundingClientRect();
		for (let still = 0; still < 10; still++) {
			await new Promise(requestAnimationFrame);
			const now = element.getBoundingClientRect();
			if (now.x !== place.x || now.y !== place.y) still = 0;
			place = now;
		}
		return { x: place.x, y: place.y };
	});

/**
 * Waits before a tap near the one that opened the screen: within 400 ms, the app takes it for the
 * second tap of a double tap and ignores it.
 */
export const readScreen = ({ page }: Walk) => page.waitForTimeout(500);

/**
 * Clicks a button of an embedded page. Playwright waits until the button rests within that page, but
 * not until the page itself has slid in.
 */
export async function clickInFrame(frame: Locator, name: string) {
	const target = frame.contentFrame().getByRole('button', { name });
	await target.waitFor();
	await restingPlace(frame);
	await target.click();
}

/**
 * A new e-mail address for each run: accounts outlive a journey. The name decides what the account
 * contains.
 */
export const newAddress = (name = 'traveler') =>
	`${name}+${Date.now()}${Math.floor(Math.random() * 1000)}@example.com`;

export const button = ({ page }: Walk, name: string | RegExp) => page.getByRole('button', { name });

/** The last one: the screen below keeps its own button while this one slides in. */
export const back = ({ page }: Walk) => page.getByRole('button', { name: 'Back' }).last().click();

/**
 * Taps a field, then types key by key. Playwright's `fill` sets the text and the focus by itself, so
 * it also succeeds in fields that nobody can type into.
 */
export async function typeInto(field: Locator, text: string) {
	await field.click();
	if (await field.inputValue()) await field.press('ControlOrMeta+a');
	await field.page().keyboard.type(text);
}

type Point = [x: number, y: number];

export async function drag({ mouse }: Page, from: Point, to: Point) {
	await mouse.move(...from);
	await mouse.down();
	await mouse.move(...to, { steps: 10 });
	await mouse.up();
}

export async function pickPlace({ page }: Walk, typed: string, name: string) {
	await typeInto(page.getByTestId('Suggestions.navigation.textField.top'), typed);
	await page.getByTestId('Suggestions.location').filter({ hasText: name }).first().click();
}

/**
 * Picks the 10th to the 17th of the month after the visible one. Returns the dates as the forms
 * show them.
 */
export async function pickWeek({ page }: Walk) {
	const title = page.getByTestId('DatePicker.Calendar.MonthSelect.button.title');
	const first = await title.innerText();
	await page.getByTestId('DatePicker.Calendar.MonthSelect.button.next').click();
	await until(async () => (await title.innerText()) !== first);
	const month = (await title.innerText()).slice(0, 3);
	for (const day of ['10th', '17th']) {
		await page.getByRole('button', { name: `${month} ${day}` }).click();
	}
	// The second tap doesn't reach the screen below the closing picker.
	await page.getByTestId('DatePicker.searchButton').dblclick();
	return `${month} 10 - ${month} 17`;
}

/** Signs in to a demo account without the form. Only screens opened afterwards know the user. */
export async function signIn({ page, journal }: Walk, id: string) {
	await page.goto('/');
	// At its first start the app requests an anonymous session, and then sends its device data.
	await until(async () =>
		(await journal('http', 'POST')).some(({ args }) => /user_info/.test(`${args.url}`)),
	);
	const reply = await page.request.post('/api/login.php', { form: { id, password: 'secret' } });
	if (!reply.ok()) throw new Error(`Could not sign in as ${id}`);
}

/** Waits for the backend's sign-in options, since buttons move when they arrive. */
export async function openSignInForm({ page }: Walk) {
	await page.getByTestId('SignIn.button.tiktok').waitFor();
	await page.getByText('Already have an account?').click();
}

/** For buttons of popups and sheets, which slide in. */
async function clickAtRest(target: Locator) {
	await restingPlace(target);
	await target.click();
}

/** Taps the right button of an alert. */
export const agree = ({ page }: Walk) => clickAtRest(page.getByTestId('Alert.button.ok'));

/** In the sheet with rooms and guests. */
export const addRoom = (walk: Walk) => clickAtRest(button(walk, '+ Number of Rooms'));
