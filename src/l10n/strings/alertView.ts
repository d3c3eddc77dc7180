/*
 * Reads the label that dismisses an alert, once, at import.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const alertView = {
	dismiss: t('alert_view_dismiss'),
};
