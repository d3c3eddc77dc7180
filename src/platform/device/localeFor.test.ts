/*
 * The phone's tag wins only if its language matches. "en-US@posix" is invalid, so the bare
 * language remains.
 */
import { simulatedDevice } from '../browser/simulatedDevice';
import { localeFor } from './localeFor';

test.each([
	['es-MX', 'es', 'es-MX'],
	['es-MX', 'de', 'de'],
	['en-GB', 'en', 'en-GB'],
	['en-US@posix', 'en', 'en'],
])('a phone in %s with texts in "%s" formats like %s', (locale, language, expected) => {
	simulatedDevice.set({ locale });
	expect(localeFor(language)).toBe(expected);
});
