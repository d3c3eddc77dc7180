/*
 * Reads the texts of an address search once, after the catalogue has loaded.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const addressAutocomplete = {
	header: t('address_autocomplete_header'),
	placeholder: t('address_autocomplete_placeholder'),
	noResults: t('address_autocomplete_no_results'),
};
