/**
 * Holds the label for dismissing an alert.
 */
export const alertView = {
	alert_view_dismiss: 'Dismiss',
} as const;
