/*
 * Resolves the texts for an update notice and its install button once, when the module loads.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const codePush = {
	update: {
		updating: t('code_push_update_updating'),
		updateAvailable: t('code_push_update_update_available'),
		updateAvailableDescription: t('code_push_update_update_available_description'),
		installNow: t('code_push_update_install_now'),
	},
};
