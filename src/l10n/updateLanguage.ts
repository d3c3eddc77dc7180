import { deviceFacts } from '@/platform/deviceFacts';
import { available_translations } from './availableTranslations';
import { i18n } from './i18n';

/** The first of the person's languages that the app speaks: Canadian French is shown in French. */
export function setAppLanguage() {
	const wanted = deviceFacts.locales.flatMap((locale) => [locale.languageTag, locale.languageCode]);
	const tags = new Map(Object.keys(available_translations).map((tag) => [tag.toLowerCase(), tag]));
	const match = wanted.find((tag) => tags.has(tag.toLowerCase()));
	i18n.locale = (match && tags.get(match.toLowerCase())) ?? 'en';
}

/**
 * Texts that were read before keep their language, so a change shows after the app's scripts have
 * started again.
 */
export function updateLanguage(tag?: string) {
	if (tag) i18n.locale = tag;
	else setAppLanguage();
}
