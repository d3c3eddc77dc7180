/*
 * Resolves general error messages and a retry label at load.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const errors = {
	offline: t('errors_no_internet_connection'),
	somethingWentWrong: t('errors_something_went_wrong'),
	retry: t('errors_retry'),
};
