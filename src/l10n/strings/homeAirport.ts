/*
 * Holds the home airport messages, looked up once at load.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const homeAirport = {
	title: t('home_airport_title'),
	subtitle: t('home_airport_subtitle'),
	saving: t('home_airport_saving'),
};
