/*
 * Fetches the texts under the `travel_tuesday` keys while the module loads. Importing it is enough
 * to run the calls, and a later change of `i18n.locale` doesn't repeat them.
 */
import { Localization } from '../Localization';

/**
 * `t` is called without its object, so it can't rely on `this`.
 */
const { t } = Localization;

export const travelTuesday = {
	codeCopied: t('travel_tuesday_code_copied'),
	cta1: t('travel_tuesday_cta_1'),
	cta2: t('travel_tuesday_cta_2'),
	extraOff: t('travel_tuesday_extra_off'),
	tarvolinRates: t('travel_tuesday_tarvolin_rates'),
	subtitle: t('travel_tuesday_subtitle'),
	promo1: t('travel_tuesday_promo_1'),
	promo2: t('travel_tuesday_promo_2'),
	promo3: t('travel_tuesday_promo_3'),
	countdownPromo1: t('travel_tuesday_countdown_promo_1'),
	countdownPromo2: t('travel_tuesday_countdown_promo_2'),
	countdownTitle: t('travel_tuesday_countdown_title'),
	activeTitle: t('travel_tuesday_active_title'),
	bannerTimeframe1: t('travel_tuesday_banner_timeframe_1'),
	bannerTimeframe2: t('travel_tuesday_banner_timeframe_2'),
	lastChanceTitle: t('travel_tuesday_last_chance_title'),
};
