import { crashReporter } from '@/platform/crashReporter';
import { deviceFacts } from '@/platform/deviceFacts';
import { fastStore } from '@/platform/fastStore';
import { loadScript } from '@/platform/loadScript';
import { setPageLanguage } from '@/platform/page';
import { available_translations } from './availableTranslations';
import { i18n, Localization } from './Localization';

/**
 * Chooses the language and fetches its texts. The entry point awaits this before it imports the
 * app: modules read their texts while they load, and keep them. Phones want the root component
 * registered at once, so the wait belongs into a `lazy` root. It never fails: texts that can't be
 * fetched are shown in English.
 */
export async function loadChosenCatalogue() {
	updateLanguage(fastStore.get('LANGUAGE'));
	const tag = i18n.locale;
	const load = available_translations[tag];
	try {
		if (load) i18n.translations[tag] = (await loadScript(load)).default;
	} catch {
		crashReporter.log(`The texts for "${tag}" could not be loaded`);
	}
	setPageLanguage(Localization.t('general_language'));
}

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
