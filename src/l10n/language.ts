import { deviceFacts } from '@/platform/device/deviceFacts';
import { loadScript } from '@/platform/network/loadScript';
import { setPageLanguage } from '@/platform/page';
import { crashReporter } from '@/platform/services/crashReporter';
import { fastStore } from '@/platform/storage/fastStore';
import { available_translations } from './availableTranslations';
import { i18n, Localization } from './Localization';

/**
 * Chooses the language and loads its texts. The entry point awaits this before it imports the app,
 * since modules read their texts while they load. Phones need the root component registered at
 * once, so there a `lazy` root has to wait. Never rejects: if the texts can't be loaded, English is
 * shown.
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

/** The first of the user's languages that the app has. Canadian French becomes French. */
export function setAppLanguage() {
	const wanted = deviceFacts.locales.flatMap((locale) => [locale.languageTag, locale.languageCode]);
	const tags = new Map(Object.keys(available_translations).map((tag) => [tag.toLowerCase(), tag]));
	const match = wanted.find((tag) => tags.has(tag.toLowerCase()));
	i18n.locale = (match && tags.get(match.toLowerCase())) ?? 'en';
}

/**
 * Modules keep the texts that they have read, so a change only shows after a restart of the
 * scripts.
 */
export function updateLanguage(tag?: string) {
	if (tag) i18n.locale = tag;
	else setAppLanguage();
}
