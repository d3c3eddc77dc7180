/*
 * Gathers the texts that belong to the app as a whole, such as tabs, alerts, errors and updates,
 * along with the patterns for dates and times. They are looked up while the module loads, which
 * requires the chosen catalogue to be in place by then. The one exception is the update notice
 * that names a version, a function that looks up its text when called.
 */
import { Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

const { t } = Localization;

/**
 * A language tag such as "en", not a text for the user. It names the language of the catalogue
 * that supplied it, which for "en-GB" is "en".
 */
export const general = {
	language: t('general_language'),
};

export const tabbar = {
	home: t('tab_bar_home_title'),
	search: t('tab_bar_search_title'),
	trips: t('tab_bar_trips_title'),
	account: t('tab_bar_account_title'),
};

/**
 * Reads the same keys as `alerts` in `strings/alerts.ts`, so a renamed key concerns both.
 */
export const alerts = {
	error: t('alerts_error_title'),
	ok: t('alerts_ok_button_title'),
	showMe: t('alerts_show_me_button_title'),
	cancel: t('alerts_cancel_button_title'),
	warningTitle: t('alerts_warning_title'),
	successTitle: t('alerts_success_title'),
	serverError: t('alerts_server_error'),
	tryAgainMessage: t('alerts_try_again_message'),
	notAvailableMessage: t('alerts_not_available_message'),
	yes: t('alerts_yes'),
	no: t('alerts_no'),
};

export const alertView = {
	dismiss: t('alert_view_dismiss'),
};

export const errors = {
	offline: t('errors_no_internet_connection'),
	somethingWentWrong: t('errors_something_went_wrong'),
	retry: t('errors_retry'),
};

export const errorView = {
	title: t('error_view_title'),
	button: t('error_view_button'),
};

/**
 * The content comes in two wordings, because a text with a gap for the version would show a marker
 * for the missing value if none is known.
 */
export const config = {
	needsUpdate: {
		alertTitle: t('config_needs_update_alert_title'),
		// `version` is both the parameter and the name of the placeholder it fills.
		alertContent: (version: MessageValue) => t('config_needs_update_alert_content', { version }),
		alertContentNoVersion: t('config_needs_update_alert_content_no_version'),
		alertButtonTitle: t('config_needs_update_alert_button_title'),
	},
};

export const codePush = {
	update: {
		updating: t('code_push_update_updating'),
		updateAvailable: t('code_push_update_update_available'),
		updateAvailableDescription: t('code_push_update_update_available_description'),
		installNow: t('code_push_update_install_now'),
	},
};

export const progress = {
	bookingFlights: t('progress_booking_flights'),
};

export const quickActions = {
	feedbackTitle: t('quick_actions_feedback_title'),
	feedbackSubtitle: t('quick_actions_feedback_subtitle'),
};

export const reviews = {
	alertTitle: t('reviews_alert_title'),
	alertMessage: t('reviews_alert_message'),
	alertOkButtonTitle: t('reviews_alert_ok_button_title'),
	alertDismissButtonTitle: t('reviews_alert_dismiss_button_title'),
};

/**
 * Patterns for writing dates, not finished texts. The dots in the keys lead into nested groups of
 * the catalogue, unlike the flat keys above. Keeping the patterns there lets a language set its
 * own order of day and month. The names don't fully follow the keys: `monthDayYear` reads
 * `month_name_day_year`.
 */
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

/**
 * Separate patterns for the 12-hour and the 24-hour clock, so the caller has to pick one; the
 * third is for a length of time, not a time of day.
 */
export const timeFormatter = {
	hourMinute12: t('time.formats.hour_minute_12'),
	hourMinute24: t('time.formats.hour_minute_24'),
	hourMinuteDuration: t('time.formats.hour_minute_duration'),
};
