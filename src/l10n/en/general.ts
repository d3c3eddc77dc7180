/**
 * Tells which language the texts are in; `loadChosenCatalogue` passes this text to
 * `setPageLanguage`.
 */
export const general = {
	general_language: 'en',
} as const;
