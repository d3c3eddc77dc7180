/*
 * Supplies the labels of the more menu, both items and section headers, as a flat object whose t
 * lookups run once at load.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const moreMenu = {
	about: t('more_menu_item_about'),
	app: t('more_menu_header_apps'),
	appVersion: t('more_menu_item_app_version'),
	currency: t('more_menu_header_currency'),
	sendLogs: t('more_menu_item_send_logs'),
	feedback: t('more_menu_item_feedback'),
	terms: t('more_menu_item_terms'),
	termsAndAgreements: t('more_menu_header_terms'),
	rate: t('more_menu_item_rate'),
	share: t('more_menu_item_share'),
};
