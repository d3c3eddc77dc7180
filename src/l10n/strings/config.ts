/*
 * Supplies the required-update alert texts, with the body in two forms: one inserts a version when
 * called, the other needs none.
 */
import { Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

const { t } = Localization;

export const config = {
	needsUpdate: {
		alertTitle: t('config_needs_update_alert_title'),
		alertContent: (version: MessageValue) => t('config_needs_update_alert_content', { version }),
		alertContentNoVersion: t('config_needs_update_alert_content_no_version'),
		alertButtonTitle: t('config_needs_update_alert_button_title'),
	},
};
