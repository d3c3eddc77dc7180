/*
 * Reads the texts for activating an account once, while the module loads. Their keys start with
 * `rewards_activation_`, as in `strings/account.ts`.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const activation = {
	header: t('rewards_activation_header'),
	subheader: t('rewards_activation_subheader'),
	logout: t('rewards_activation_logout'),
	activate: t('rewards_activation_activate'),
	resendCode: t('rewards_activation_resend_code'),
	codeResent: t('rewards_activation_code_sent'),
	invalidMessage: t('rewards_activation_invalid_code'),
	error: t('rewards_activation_error'),
};
