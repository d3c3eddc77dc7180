/**
 * Holds the English texts that ask for leave to send push notifications. There are two sets: the
 * plain keys, and those with `color`, which bring their own title, accept and cancel texts and
 * three pairs of title and description. A change to the wording of a button may therefore be
 * needed twice, since "Allow Notifications" stands under both `accept2` and `color_accept`.
 */
export const notificationPermission = {
	notification_permission_accept: 'Allow',
	notification_permission_accept2: 'Allow Notifications',
	notification_permission_cancel: 'Not Now',
	notification_permission_open_settings: 'Open Settings',
	notification_permission_caption:
		'Push notifications can be turned off in the settings section of the app.',
	notification_permission_title: 'Turn on push notifications for the best and latest deals!',
	notification_permission_color_title: 'Get Notified!',
	notification_permission_color_favorites_title: 'Favorites',
	notification_permission_color_favorites_desc:
		'Store your home airport and top destinations to always know when the best deals are available.',
	notification_permission_color_price_updates_title: 'Price updates',
	notification_permission_color_price_updates_desc:
		"Get notified immediately when a flight's price changes so you can book with confidence.",
	notification_permission_color_best_deals_title: 'Best deals',
	notification_permission_color_best_deals_desc:
		"Get the top deals and savings delivered straight to you. Wherever you fly from, to wherever you're going next.",
	notification_permission_color_accept: 'Allow Notifications',
	notification_permission_color_cancel: 'No thanks, another time!',
} as const;
