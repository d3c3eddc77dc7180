/*
 * Holds the general language message, looked up once at load.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const general = {
	language: t('general_language'),
};
