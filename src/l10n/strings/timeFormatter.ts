/*
 * Calls `t` once for each text, when the module is first evaluated.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const timeFormatter = {
	hourMinute12: t('time.formats.hour_minute_12'),
	hourMinute24: t('time.formats.hour_minute_24'),
	hourMinuteDuration: t('time.formats.hour_minute_duration'),
};
