/*
 * Supplies deal list texts, resolved at load except for the route label.
 */
import { Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

const { t } = Localization;

export const deals = {
	title: t('deals_title'),
	searchTextFieldPlaceholder: t('deals_search_text_field_placeholder'),
	// Origin comes first; both share one type, so swapped arguments would compile.
	fromToLabel: (from: MessageValue, to: MessageValue) => t('deals_from_to_label', { from, to }),
	tarvolinRate: t('deals_tarvolin_rate'),
	loadingDeals: t('deals_loading_deals'),
};
