/*
 * Checks that long texts fit on a very narrow screen. The first journey combines German, whose
 * words are long, with a currency that has large amounts, and looks for spoilt texts on five
 * screens. The second measures whether long Vietnamese dates push the number of guests into the
 * map button. Both load a page before they change settings, because `device` exists only inside
 * the page.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './journey';
import { inDays, signIn } from './steps';

/** Texts that are cut off, and words that break across lines. */
const spoiltTexts = (page: Page) =>
	page.evaluate(() =>
		[...document.querySelectorAll('[dir=auto]')]
			.filter((text) => {
				// Skips texts that are hidden or fully transparent, such as those of screens in
				// the background.
				if (!text.checkVisibility({ opacityProperty: true })) return false;
				// Text wider than its box is cut off. Inline elements report a width of 0, so they
				// are left to the check of words.
				if (text.scrollWidth > text.clientWidth && text.clientWidth > 0) return true;
				// Looks at the first child only; an element that is empty or starts with another
				// element counts as fine here.
				const [letters] = text.childNodes;
				if (!(letters instanceof Text)) return false;
				// Dots and commas belong to a word, so "1.234.567" must stay on one line. A hyphen
				// ends a word, so a break after it is allowed.
				return [...letters.data.matchAll(/[\p{L}\d.,]+/gu)].some((word) => {
					const range = document.createRange();
					range.setStart(letters, word.index);
					range.setEnd(letters, word.index + word[0].length);
					// A word on one line has rectangles with a single top. Tops of 100 and 118
					// mean that it continues on a second line.
					return new Set([...range.getClientRects()].map(({ top }) => top)).size > 1;
				});
			})
			.map(({ textContent }) => textContent),
	);

const smallPhone = { width: 320, height: 568 };

journey(
	'Long words and amounts on a small phone',
	async (walk) => {
		const { page, picture } = walk;
		await signIn(walk, `traveler+${Date.now()}@example.com`);
		await page.evaluate(() =>
			device.settings.set({ locale: 'de-DE', pushPermission: 'authorized' }),
		);
		// Requests made this way share the cookies of the page, so the currency is saved for the
		// user who has just signed in.
		await page.request.post('/api/user_info.php', { form: { currency_code: 'IDR' } });
		for (const [address, text] of [
			['/home', 'Ursprünglicher Preis'],
			['/me/alerts', 'New York nach Los Angeles'],
			['/rewards/bookings', 'San Francisco - Tokyo'],
			[`/flights/JFK/LAX/${inDays(60)}/${inDays(67)}`, 'Economy'],
			[`/hotel/8000494800006/hotel/${inDays(60)}/${inDays(63)}`, 'Flughafenshuttle'],
		] as const) {
			await page.goto(address);
			await page.getByText(text).filter({ visible: true }).first().waitFor();
			// An amount such as "1.234 IDR" proves that both the currency and the German format
			// have arrived before the texts are measured.
			await page
				.getByText(/\d\.\d{3}\sIDR/)
				.filter({ visible: true })
				.first()
				.waitFor();
			await picture(text);
			assert.deepEqual(await spoiltTexts(page), [], address);
		}
	},
	{ viewport: smallPhone },
);

journey(
	'Long dates above the hotels on a small phone',
	async ({ page, picture }) => {
		await page.goto('/');
		await page.evaluate(() => device.settings.set({ locale: 'vi-VN' }));
		const [checkin, checkout] = [inDays(60), inDays(87)];
		await page.goto(`/hotels/800049480/new-york/${checkin}/${checkout}?rooms=3&adults=12`);
		const guests = await page.getByRole('img', { name: /^12/ }).boundingBox();
		const map = await page.getByTestId('Hotels.toggleViewType').boundingBox();
		// The right edge of the guests may touch the left edge of the map button, but not pass it.
		// `boundingBox` doesn't wait for visibility and returns null for an element that isn't
		// visible, which fails too.
		assert.ok(guests && map && guests.x + guests.width <= map.x);
		await picture('header');
	},
	{ viewport: smallPhone },
);
