/*
 * Holds the rewards recovery messages, whose keys start with rewards_recovery.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const recovery = {
	header: t('rewards_recovery_header'),
	activate: t('rewards_recovery_activate'),
	codeResent: t('rewards_recovery_code_sent'),
};
