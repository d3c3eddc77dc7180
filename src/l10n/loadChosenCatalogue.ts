import { crashReporter } from '@/platform/crashReporter';
import { fastStore } from '@/platform/fastStore';
import { available_translations } from './availableTranslations';
import { i18n } from './i18n';
import { updateLanguage } from './updateLanguage';

/**
 * Chooses the language and fetches its texts. The entry point awaits this before it imports the
 * app: modules read their texts while they load, and keep them. Phones want the root component
 * registered at once, so the wait belongs into a `lazy` root. It never fails: texts that can't be
 * fetched are shown in English.
 */
export async function loadChosenCatalogue() {
	updateLanguage(fastStore.get('LANGUAGE'));
	const tag = i18n.locale;
	try {
		const catalogue = await available_translations[tag]?.();
		if (catalogue) i18n.translations[tag] = catalogue.default;
	} catch {
		crashReporter.log(`The texts for "${tag}" could not be loaded`);
	}
}
