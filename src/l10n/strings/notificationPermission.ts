/*
 * Supplies the notification permission prompt texts, resolved once at load. The nested color group
 * has its own title, accept and cancel, backed by separate keys, so changing a top-level entry
 * leaves its counterpart in color untouched. It also adds title and description pairs for
 * favorites, price updates and best deals.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const notificationPermission = {
	accept: t('notification_permission_accept'),
	accept2: t('notification_permission_accept2'),
	cancel: t('notification_permission_cancel'),
	openSettings: t('notification_permission_open_settings'),
	caption: t('notification_permission_caption'),
	title: t('notification_permission_title'),
	color: {
		title: t('notification_permission_color_title'),
		favoritesTitle: t('notification_permission_color_favorites_title'),
		favoritesDesc: t('notification_permission_color_favorites_desc'),
		priceUpdatesTitle: t('notification_permission_color_price_updates_title'),
		priceUpdatesDesc: t('notification_permission_color_price_updates_desc'),
		bestDealsTitle: t('notification_permission_color_best_deals_title'),
		bestDealsDesc: t('notification_permission_color_best_deals_desc'),
		accept: t('notification_permission_color_accept'),
		cancel: t('notification_permission_color_cancel'),
	},
};
