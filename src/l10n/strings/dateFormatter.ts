/*
 * Exposes date patterns through the same t lookup as ordinary texts, so they can vary by language.
 * They are read once at load, and no date is formatted here: these entries are inputs for whatever
 * code does the formatting.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const dateFormatter = {
	dayShort: t('date.formats.day_short'),
	monthShort: t('date.formats.month_short'),
	monthShortDay: t('date.formats.month_short_day'),
	monthShortDayYear: t('date.formats.month_short_day_year'),
	monthShortDayWeekdayShort: t('date.formats.month_short_day_weekday_short'),
	monthShortDayWeekdayShortYear: t('date.formats.month_short_day_weekday_short_year'),
	monthNameYear: t('date.formats.month_name_year'),
	monthDayYear: t('date.formats.month_name_day_year'),
	monthNameDay: t('date.formats.month_name_day'),
	shortMonthDayYear: t('date.formats.short_weekday_month_day'),
	weekdayMonthDay: t('date.formats.weekday_month_day'),
	year: t('date.formats.year'),
	weekdayShort: t('date.formats.weekday_short'),
};
