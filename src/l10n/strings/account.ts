/*
 * Gathers the texts around the user's account, from signing in to favorites and promo codes, in
 * one object per topic. Plain texts are looked up while the module loads, so the chosen catalogue
 * must be there first, and they keep that language until the scripts restart. Texts that need a
 * value are functions, which look up their message at the call and pass the value on by name.
 */
import { Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

const { t } = Localization;

/**
 * `strings/accounts.ts` exports an object of the same name that reads the same keys, so a key
 * renamed in the catalogues has to change in both.
 */
export const accounts = {
	title: t('accounts_title'),
	balance: t('accounts_balance'),
	tiktokViews: t('accounts_tiktok_views'),
	// The property name in `{ name }` is what the placeholder is matched against. Renaming the
	// parameter alone would leave the placeholder without its value.
	greeting: (name: MessageValue) => t('accounts_greeting', { name }),
	greetingsTraveler: t('accounts_greetings_traveler'),
	shareText: t('accounts_share_text'),
	shareEmailSubject: t('accounts_share_email_subject'),
};

/**
 * Reads the same keys as `about` in `strings/about.ts`; keep the two in step.
 */
export const about = {
	title: t('about_title'),
	sectionHeader1: t('about_section_header_1'),
	sectionContent1: t('about_section_content_1'),
	section1ImageDiscount: t('about_section_1_image_discount'),
	section1FlightHeader: t('about_section_1_flight_header'),
	section1FlightOriginalTotal: t('about_section_1_original_total'),
	section1FlightTarvolinTotal: t('about_section_1_tarvolin_total'),
	sectionHeader2: t('about_section_header_2'),
	sectionContent2: t('about_section_content_2'),
	sectionHeader3: t('about_section_header_3'),
	sectionContent3: t('about_section_content_3'),
	sectionHeader4: t('about_section_header_4'),
	sectionContent4: t('about_section_content_4'),
};

/**
 * Some names differ from what is shown: in English, `feedback` reads "Support". `terms` is the
 * label of the item and `termsAndAgreements` that of the heading, so they aren't interchangeable.
 */
export const moreMenu = {
	about: t('more_menu_item_about'),
	app: t('more_menu_header_apps'),
	appVersion: t('more_menu_item_app_version'),
	currency: t('more_menu_header_currency'),
	sendLogs: t('more_menu_item_send_logs'),
	feedback: t('more_menu_item_feedback'),
	terms: t('more_menu_item_terms'),
	termsAndAgreements: t('more_menu_header_terms'),
	rate: t('more_menu_item_rate'),
	share: t('more_menu_item_share'),
};

/**
 * The labels of both fields come from keys that end in `placeholder`, so look for those when the
 * wording changes.
 */
export const feedback = {
	title: t('feedback_title'),
	emailTextFieldLabel: t('feedback_email_text_field_placeholder'),
	contentTextFieldLabel: t('feedback_content_text_field_placeholder'),
	sendButtonTitle: t('feedback_send_button_title'),
	messageSending: t('feedback_message_sending'),
	messageSentConfirmationTitle: t('feedback_message_sent_confirmation_title'),
	messageSentConfirmation: t('feedback_message_sent_confirmation'),
};

/**
 * Without values to insert, so these three are fixed once the module has loaded.
 */
export const homeAirport = {
	title: t('home_airport_title'),
	subtitle: t('home_airport_subtitle'),
	saving: t('home_airport_saving'),
};

/**
 * Fixed strings but for `priceDropContent`; `header` groups the column titles tracking, price and
 * change.
 */
export const favorites = {
	title: t('favorites_title'),
	noResults: t('favorites_no_results'),
	noResultButtonTitle: t('favorites_no_results_button_title'),
	loadingPriceAlerts: t('favorites_loading_price_alerts'),
	alert: t('favorites_alert'),
	priceDropTitle: t('favorites_price_drop_title'),
	// The three parameters share one type, so swapped airports or a price in the wrong place pass
	// the type check. They are inserted by name, which lets a translation put them in another
	// order.
	priceDropContent: (from: MessageValue, to: MessageValue, price: MessageValue) =>
		t('favorites_price_drop_content', { from, to, price }),
	trackedSearchesAddError: t('favorites_tracked_searches_add_error'),
	trackedSearchesDeleteAlertTitle: t('favorites_tracked_searches_delete_alert_title'),
	trackedSearchesDeleteAlertBody: t('favorites_tracked_searches_delete_alert_body'),
	trackedSearchesDeleteAlertConfirm: t('favorites_tracked_searches_delete_alert_confirm'),
	trackedSearchesDeleteAlertCancel: t('favorites_tracked_searches_delete_alert_cancel'),
	header: {
		tracking: t('favorites_header_tracking'),
		price: t('favorites_header_price'),
		change: t('favorites_header_change'),
	},
};

/**
 * The English texts for these keys are in `en/promotions.ts`.
 */
export const promotions = {
	title: t('promotions_title'),
	header1: t('promotions_header1'),
	header2: t('promotions_header2'),
	placeholder: t('promotions_placeholder'),
	add: t('promotions_add'),
	apply: t('promotions_apply'),
	// The value is inserted as `String` writes it, so format the date for the user's language
	// before the call.
	validUntil: (date: MessageValue) => t('promotions_valid_until', { date }),
	invalidCode: t('promotions_invalid_code'),
	claim: t('promotions_claim'),
	claimedMessage: t('promotions_claimed_message'),
};

/**
 * Texts for registering and signing in. Apart from `bannerHeader1`, they are read while the module
 * loads.
 */
export const auth = {
	register: t('auth_register'),
	signIn: t('auth_signin'),
	forgotPassword: t('auth_forgot_password'),
	continueWithEmail: t('auth_continue_with_email'),
	continueWithFacebook: t('auth_continue_with_facebook'),
	continueWithApple: t('auth_continue_with_apple'),
	continueWithGoogle: t('auth_continue_with_google'),
	continueWithTikTok: t('auth_continue_with_tiktok'),
	// Expects a price with its currency already written, since the value is inserted unchanged.
	bannerHeader1: (price: MessageValue) => t('auth_banner_header_1', { price }),
	bannerHeader2: t('auth_banner_header_2'),
	header1: t('auth_header_1'),
	header2: t('auth_header_2'),
	emailAddress: t('auth_email_address'),
	password: t('auth_password'),
	alreadyHaveAnAccount: t('auth_already_have_account'),
	dontHaveAnAccount: t('auth_dont_have_account'),
	invalidEmailOrPassword: t('auth_invalid_email_or_password'),
	problemWithCredentials: t('auth_credentials_problem'),
};

/**
 * The keys start with `rewards_activation_`, not with the object's name, and `codeResent` reads
 * the one that ends in `code_sent`.
 */
export const activation = {
	header: t('rewards_activation_header'),
	subheader: t('rewards_activation_subheader'),
	logout: t('rewards_activation_logout'),
	activate: t('rewards_activation_activate'),
	resendCode: t('rewards_activation_resend_code'),
	codeResent: t('rewards_activation_code_sent'),
	invalidMessage: t('rewards_activation_invalid_code'),
	error: t('rewards_activation_error'),
};

/**
 * Built like `activation`: `codeResent` reads `rewards_recovery_code_sent`, in English "Recovery
 * code sent".
 */
export const recovery = {
	header: t('rewards_recovery_header'),
	activate: t('rewards_recovery_activate'),
	codeResent: t('rewards_recovery_code_sent'),
};
