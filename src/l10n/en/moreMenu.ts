/**
 * Holds the English labels of a menu; `header` and `item` in the keys keep apart similar ones,
 * such as "Terms & Agreements" and "Terms".
 */
export const moreMenu = {
	more_menu_item_about: 'About',
	more_menu_header_apps: 'App',
	more_menu_item_app_version: 'App Version',
	more_menu_header_currency: 'Currency',
	more_menu_item_send_logs: 'Send Logs',
	more_menu_item_feedback: 'Support',
	more_menu_item_terms: 'Terms',
	more_menu_header_terms: 'Terms & Agreements',
	more_menu_item_rate: 'Rate',
	more_menu_item_share: 'Share',
} as const;
