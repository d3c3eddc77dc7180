/*
 * Reads the titles, messages and buttons shared by alerts while the module loads, so that a change
 * of language shows after a restart. `strings/app.ts` reads the same keys.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const alerts = {
	error: t('alerts_error_title'),
	ok: t('alerts_ok_button_title'),
	showMe: t('alerts_show_me_button_title'),
	cancel: t('alerts_cancel_button_title'),
	warningTitle: t('alerts_warning_title'),
	successTitle: t('alerts_success_title'),
	serverError: t('alerts_server_error'),
	tryAgainMessage: t('alerts_try_again_message'),
	notAvailableMessage: t('alerts_not_available_message'),
	yes: t('alerts_yes'),
	no: t('alerts_no'),
};
