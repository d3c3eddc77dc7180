/**
 * Texts for browsing deals. Route labels name both places as values, so a translation can change
 * their order.
 */
export const deals = {
	deals_title: 'Deals',
	deals_search_text_field_placeholder: 'Where do you want to go?',
	deals_from_to_label: '{{from}} to {{to}}',
	deals_tarvolin_rate: 'Exclusive Rate',
	deals_loading_deals: 'Loading deals…',
} as const;
