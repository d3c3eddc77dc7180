/**
 * Asks the user to update the app. There are two messages because the one with {{version}} would
 * show a marker for a missing value if no version were known.
 */
export const config = {
	config_needs_update_alert_title: 'Update Available',
	config_needs_update_alert_content:
		'A new version of Tarvolin is available. Please update to version {{version}} now.',
	config_needs_update_alert_content_no_version:
		'A new version of Tarvolin is available. Please update now.',
	config_needs_update_alert_button_title: 'Update',
} as const;
