/*
 * Maps each locale tag to a function that imports its catalogue, so listing a language here costs
 * nothing until its function is called. The tests for the catalogues go through the same map, so a
 * language added here is checked without further work. A tag that isn't listed gives undefined.
 */
import type { MessageCatalog } from './MessageCatalog';

/**
 * Partial, because a catalogue such as the British one may leave out keys, which then fall back to
 * English.
 */
type LoadCatalogue = () => Promise<{ default: Partial<MessageCatalog> }>;

/** The languages of the app by locale tag. Each is loaded only when it is chosen. */
export const available_translations: Readonly<Record<string, LoadCatalogue>> = {
	// Localization also imports English directly, as the fallback for the other languages, so it
	// is in memory before this is called.
	en: () => import('./en'),
	'en-GB': () => import('./en-GB'),
	// The paths are written out one by one because a bundler can only find modules for import()
	// when the path is a literal. Except for British English, the key must equal the catalogue's
	// general_language, which selects the formats for numbers and capitals.
	es: () => import('./catalogues/es'),
	pl: () => import('./catalogues/pl'),
	pt: () => import('./catalogues/pt'),
	fr: () => import('./catalogues/fr'),
	zh: () => import('./catalogues/zh'),
	ja: () => import('./catalogues/ja'),
	vi: () => import('./catalogues/vi'),
	de: () => import('./catalogues/de'),
	it: () => import('./catalogues/it'),
	ko: () => import('./catalogues/ko'),
	tr: () => import('./catalogues/tr'),
	nl: () => import('./catalogues/nl'),
	id: () => import('./catalogues/id'),
	uk: () => import('./catalogues/uk'),
	fi: () => import('./catalogues/fi'),
	sv: () => import('./catalogues/sv'),
	da: () => import('./catalogues/da'),
	ro: () => import('./catalogues/ro'),
	sk: () => import('./catalogues/sk'),
	bg: () => import('./catalogues/bg'),
	el: () => import('./catalogues/el'),
	cs: () => import('./catalogues/cs'),
};
