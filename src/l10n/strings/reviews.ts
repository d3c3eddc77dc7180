/*
 * Supplies the title, message and two button labels of the reviews alert, looked up once at load.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const reviews = {
	alertTitle: t('reviews_alert_title'),
	alertMessage: t('reviews_alert_message'),
	alertOkButtonTitle: t('reviews_alert_ok_button_title'),
	alertDismissButtonTitle: t('reviews_alert_dismiss_button_title'),
};
