/**
 * Texts for offering an update inside the app and for the time while it is being installed.
 */
export const codePush = {
	code_push_update_updating: 'Updating…',
	code_push_update_update_available: 'New update available',
	code_push_update_update_available_description:
		'Get the latest version for bug fixes, performance boosts, and fresh features.',
	code_push_update_install_now: 'Install Now',
} as const;
