/*
 * Supplies the titles of the four tabs, looked up once at load.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const tabbar = {
	home: t('tab_bar_home_title'),
	search: t('tab_bar_search_title'),
	trips: t('tab_bar_trips_title'),
	account: t('tab_bar_account_title'),
};
