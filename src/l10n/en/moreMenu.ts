export const moreMenu = {
	more_menu_item_about: 'About',
	more_menu_header_apps: 'App',
	more_menu_item_app_version: 'App Version',
	more_menu_header_currency: 'TODO more menu header currency',
	more_menu_item_send_logs: 'TODO more menu item send logs',
	more_menu_item_feedback: 'Support',
	more_menu_item_terms: 'Terms',
	more_menu_header_terms: 'Terms & Agreements',
	more_menu_item_rate: 'Rate',
	more_menu_item_share: 'Share',
} as const;
