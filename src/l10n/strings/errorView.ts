/*
 * Resolves an error view's title and button label at load.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const errorView = {
	title: t('error_view_title'),
	button: t('error_view_button'),
};
