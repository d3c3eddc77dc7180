/*
 * Tests which language is chosen, when English steps in, and how numbers, capitals and inserted
 * values come out. Most tests go through `startIn`, which replaces the stored choice, the device's
 * languages and the French catalogue, then loads the modules in the order of a real start: first
 * the catalogue, then the texts. What it returns belongs to that one start. The mocks it sets
 * outlive a test, until the next `startIn` replaces them.
 */
import { deviceFacts } from '@/platform/device/deviceFacts';
import { fastStore } from '@/platform/storage/fastStore';
import { Localization } from './Localization';

/**
 * Comes from the modules as first loaded, outside of `startIn`, so no language chosen there
 * affects it.
 */
const { t } = Localization;

/** Loads the modules anew, since they read their texts only once. */
async function startIn(chosen: string | undefined, deviceLanguages: string[] = []) {
	// Drops the loaded modules but keeps the registered mocks. Without it, a second start would
	// get the texts of the first one's language.
	jest.resetModules();
	// Unlike `jest.mock`, `doMock` isn't lifted to the top, so it can use `chosen`. `get` returns
	// that value whatever key it is asked for.
	jest.doMock('@/platform/storage/fastStore', () => ({
		fastStore: { ...fastStore, get: () => chosen },
	}));
	// The code is cut from the tag: "fr-CA" gives "fr". `setAppLanguage` tries both, the full tag
	// first.
	jest.doMock('@/platform/device/deviceFacts', () => ({
		deviceFacts: {
			...deviceFacts,
			locales: deviceLanguages.map((tag) => ({ languageTag: tag, languageCode: tag.slice(0, 2) })),
		},
	}));
	// A small French catalogue with known gaps: it has no text for the OK button and no plural
	// form for zero. `__esModule` makes `default` arrive as the default export, which
	// `loadChosenCatalogue` reads.
	jest.doMock('./catalogues/fr', () => ({
		default: {
			general_language: 'fr',
			alerts_cancel_button_title: '',
			hotel_number_of_rooms: { one: '1 chambre', other: '{{formatted_number}} chambres' },
		},
		__esModule: true,
	}));
	// Imported here and not at the top, since the mocks apply to modules loaded after them.
	const { loadChosenCatalogue } = await import('./language');
	// Has to finish before `LocalizedStrings` is imported, because the texts there are read while
	// the modules load.
	await loadChosenCatalogue();
	// The same instance that `loadChosenCatalogue` has just set, as no reset lies between.
	// `written` gathers the other exports, such as `formattedNumber` and `inCapitals`.
	const { i18n, ...written } = await import('./Localization');
	const { LocalizedStrings } = await import('./LocalizedStrings');
	return { tag: i18n.locale, texts: LocalizedStrings, ...written };
}

// Columns: name of the case, stored choice, device languages, expected tag. In the third row
// "nb-NO", "nb" and "fr-CA" find no catalogue, then "fr" does, before "en-US" gets its turn. In
// the fourth, "en-gb" matches "en-GB" regardless of case and comes before the plain "en".
test.each([
	['the stored choice', 'fr', ['de-DE'], 'fr'],
	['the device language when the choice is empty', '', ['de-DE'], 'de'],
	['the first device language with a catalogue', undefined, ['nb-NO', 'fr-CA', 'en-US'], 'fr'],
	['a full tag before its language', undefined, ['en-gb'], 'en-GB'],
	['English without any match', undefined, ['nb-NO'], 'en'],
])('chooses %s', async (_, chosen, deviceLanguages, tag) => {
	expect((await startIn(chosen, deviceLanguages)).tag).toBe(tag);
});

// The room count of 0 has no form of its own in the French catalogue. It must take the French
// `other` form, or a single English phrase would turn up among French ones.
test('uses English for missing texts, but never for single plural forms', async () => {
	const { texts } = await startIn('fr');
	expect(texts.alerts.ok).toBe('OK');
	expect(texts.alerts.cancel).toBe('');
	expect(texts.hotel.numberOfRooms(0)).toBe('0 chambres');
});

// Columns: language, device languages, then the results for 12,345.4, for 1999 and for the
// capitals. The device speaks another language on purpose. 1999 is cut to 19 tenths of a thousand,
// hence 1.9k and not 2k. Turkish turns "i" into "İ" where the others write "I", and Greek drops
// the accent of "Ά".
test.each([
	['en', ['nb-NO'], '12,345', '1.9k', 'IIG ΆΝΟΙΞΗ'],
	['de', ['en-US'], '12.345', '1,9k', 'IIG ΆΝΟΙΞΗ'],
	['tr', ['en-US'], '12.345', '1,9k', 'IİG ΆΝΟΙΞΗ'],
	['el', ['en-US'], '12.345', '1,9k', 'IIG ΑΝΟΙΞΗ'],
])(
	'%s has its own numbers and capitals, regardless of the device’s language',
	async (tag, device, ...expected) => {
		const { formattedNumber, shortFormToNumber, inCapitals } = await startIn(tag, device);
		const { formatted_number } = formattedNumber(12_345.4);
		expect([formatted_number, shortFormToNumber(1999), inCapitals('ıig Άνοιξη')]).toEqual(expected);
		// The page's language comes from the catalogue's own `general_language`, so this also
		// checks that text.
		expect(document.documentElement.lang).toBe(tag);
	},
);

// These run on the real catalogues. The languages place count and noun differently, as in "침대 1개"
// and "1张床", so a left-out type could leave its space at the start, in the middle or at the end.
test.each([
	['en', '1 Bed'],
	['de', '1 Bett'],
	['bg', '1 легло'],
	['ko', '침대 1개'],
	['uk', 'Ліжко: 1'],
	['zh', '1张床'],
])('a bed without a type leaves no gap in %s', async (tag, text) => {
	expect((await startIn(tag)).texts.hotel.roomBeds(1, '')).toBe(text);
});

test('a language whose script fails to load is fetched again', async () => {
	// Fails on the first call and succeeds afterwards. `loadChosenCatalogue` hands over the
	// function itself, not its promise, so that `loadScript` can call it again. Without a second
	// call the text would stay "Cancel".
	const load = jest.fn().mockRejectedValueOnce(new Error('No connection'));
	load.mockResolvedValue({ default: { alerts_cancel_button_title: 'Abbrechen' } });
	// Stays registered through the reset in `startIn`, so `language.ts` sees a list with German
	// alone.
	jest.doMock('./availableTranslations', () => ({ available_translations: { de: load } }));
	expect((await startIn('de')).texts.alerts.cancel).toBe('Abbrechen');
	// Gives the following tests the real list again, as a reset of the modules wouldn't remove
	// this mock.
	jest.dontMock('./availableTranslations');
});

// The British catalogue needs just the texts that differ. The rewards text is its own and shows
// pounds, while the onboarding text comes from English and keeps its dollars. `general.language`
// stays "en" although the chosen tag is "en-GB".
test('British English shows pounds where it has its own texts', async () => {
	const { texts } = await startIn('en-GB');
	expect(texts.rewards.landingHowToTopDesc1).toBe('Earn up to £20 per booking');
	expect(texts.onboarding.compact.bottomText2).toBe('Sign up now and earn $10 free.');
	expect(texts.general.language).toBe('en');
});

// A stored tag is taken over without a look at the list. "xx" has no loader there, so nothing is
// fetched and the lookup falls back to English.
test('an unknown language shows English', async () => {
	expect((await startIn('xx')).texts.alerts.cancel).toBe('Cancel');
});

// In a replacement string, `$1` and `$&` would stand for parts of the match. `interpolate` passes
// a function instead, whose result is inserted as it is, and goes over the message once, so the
// `{{to}}` inside the price isn't filled with "Rome".
test('inserts values unchanged', () => {
	const price = '$1 $& {{to}}';
	expect(t('deals_from_to_label', { from: price, to: 'Rome' })).toBe(`${price} to Rome`);
});
