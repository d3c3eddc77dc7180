/**
 * Texts for saved searches and their price alerts. The keys speak of favorites and tracked
 * searches, but the user reads "alert" for both. The message about a price drop needs the two
 * places and a price that is already formatted. Deleting asks for confirmation first, with its own
 * title, body and two buttons, because it can't be undone.
 */
export const favorites = {
	favorites_title: 'Favorites',
	favorites_no_results: 'Do a flight search and tap the heart\nto receive alerts.',
	favorites_no_results_button_title: 'Find flights',
	favorites_loading_price_alerts: 'Loading…',
	favorites_alert: 'Alert',
	favorites_price_drop_title: 'The price dropped!',
	favorites_price_drop_content: '{{from}} to {{to}} is now {{price}}',
	favorites_tracked_searches_add_error: 'We could not add this alert. Please try again later.',
	favorites_tracked_searches_delete_alert_title: 'Delete this alert?',
	favorites_tracked_searches_delete_alert_body:
		'Are you sure you want to delete this alert? It cannot be undone.',
	favorites_tracked_searches_delete_alert_confirm: 'Delete',
	favorites_tracked_searches_delete_alert_cancel: 'Cancel',
	favorites_header_tracking: 'Tracking',
	favorites_header_price: 'Price',
	favorites_header_change: 'Change',
} as const;
