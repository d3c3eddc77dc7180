/*
 * Checks the language choice with a phone's locale list in place of the real one. `setAppLanguage`
 * writes its result to `i18n.locale`, which the test then reads.
 */
import { i18n } from '@/l10n/Localization';
import { setAppLanguage } from '@/l10n/language';

// Jest lifts this call above the imports, so modules that load `expo-localization` get the
// replacement from the start. The other exports stay real.
jest.mock('expo-localization', () => ({
	...jest.requireActual('expo-localization'),
	// `setAppLanguage` compares whole tags and doesn't shorten "id-ID". A match with "id"
	// therefore depends on what `deviceFacts` makes of the old code "in".
	getLocales: () => [{ languageCode: 'in', languageTag: 'id-ID' }],
}));

test('a phone with the old code for Indonesian gets the Indonesian texts', () => {
	setAppLanguage();
	expect(i18n.locale).toBe('id');
});
