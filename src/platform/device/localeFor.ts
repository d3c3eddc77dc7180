import { deviceFacts } from './deviceFacts';

/**
 * The language with the user's country, since countries format differently: Mexico's numbers aren't
 * Spain's.
 */
export const localeFor = (language: string) =>
	deviceFacts.locales.find(({ languageCode }) => languageCode === language.split('-')[0])
		?.languageTag ?? language;
