import { deviceFacts } from './deviceFacts';

/** A language as it is written where the person lives: Mexico's numbers aren't those of Spain. */
export const localeFor = (language: string) =>
	deviceFacts.locales.find(({ languageCode }) => languageCode === language.split('-')[0])
		?.languageTag ?? language;
