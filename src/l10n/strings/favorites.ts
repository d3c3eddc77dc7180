/*
 * Holds the texts for favorites and price alerts, including the delete confirmation and list
 * headers. They are resolved at load, apart from the price drop message, which is built when
 * called.
 */
import { Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

const { t } = Localization;

export const favorites = {
	title: t('favorites_title'),
	noResults: t('favorites_no_results'),
	noResultButtonTitle: t('favorites_no_results_button_title'),
	loadingPriceAlerts: t('favorites_loading_price_alerts'),
	alert: t('favorites_alert'),
	priceDropTitle: t('favorites_price_drop_title'),
	// Three arguments of the same type make the order matter: origin, destination, then price. A
	// mix-up would compile and fill the wrong placeholders.
	priceDropContent: (from: MessageValue, to: MessageValue, price: MessageValue) =>
		t('favorites_price_drop_content', { from, to, price }),
	trackedSearchesAddError: t('favorites_tracked_searches_add_error'),
	trackedSearchesDeleteAlertTitle: t('favorites_tracked_searches_delete_alert_title'),
	trackedSearchesDeleteAlertBody: t('favorites_tracked_searches_delete_alert_body'),
	trackedSearchesDeleteAlertConfirm: t('favorites_tracked_searches_delete_alert_confirm'),
	trackedSearchesDeleteAlertCancel: t('favorites_tracked_searches_delete_alert_cancel'),
	header: {
		tracking: t('favorites_header_tracking'),
		price: t('favorites_header_price'),
		change: t('favorites_header_change'),
	},
};
