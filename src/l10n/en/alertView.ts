export const alertView = {
	alert_view_dismiss: 'TODO alert view dismiss',
} as const;
