export const favorites = {
	favorites_title: 'Favorites',
	favorites_no_results: 'Do a flight search and tap the heart\nto receive alerts.',
	favorites_no_results_button_title: 'Find flights',
	favorites_loading_price_alerts: 'Loading…',
	favorites_alert: 'TODO favorites alert',
	favorites_price_drop_title: 'TODO favorites price drop title',
	favorites_price_drop_content: 'TODO favorites price drop content {{from}} {{to}} {{price}}',
	favorites_tracked_searches_add_error: 'TODO favorites tracked searches add error',
	favorites_tracked_searches_delete_alert_title: 'Delete this alert?',
	favorites_tracked_searches_delete_alert_body:
		'Are you sure you want to delete this alert? It cannot be undone.',
	favorites_tracked_searches_delete_alert_confirm: 'Delete',
	favorites_tracked_searches_delete_alert_cancel: 'Cancel',
	favorites_header_tracking: 'Tracking',
	favorites_header_price: 'Price',
	favorites_header_change: 'Change',
} as const;
